/*
 * Two shader materials for three.js that bend the world away with distance: one for solid things
 * with light and fog, one for ribbons that fade with age. Numbers, colours and pictures travel as
 * uniforms and can change between frames at little cost. Switches are defines that cut branches in
 * or out of the shader source, so changing one needs a new program, which needsUpdate asks for.
 * The names in the shaders and the keys in the constructors have to agree.
 */
import { FrontSide, LessDepth, ShaderMaterial, type Texture, Vector3, Vector4 } from 'three';

/**
 * The bend is added after projection and grows with the square of depth: with bendDistance 100, a
 * point at depth 50 moves by a quarter of bend and one at 200 by four times bend. Without LAMBERT
 * the light is halved and raised, so a side at right angles to it still gets 0.5 and only one
 * turned fully away gets 0. Lighting changes the colour but leaves the alpha of the tint.
 */
const vertex = /* glsl */ `
  uniform vec4 bend, tint, specular;
  uniform vec3 light, lightColour, ambient;
  uniform float bendDistance, gloss;
  varying vec2 at;
  varying vec4 colour, eye;

  void main() {
    vec4 world = modelMatrix * vec4(position, 1.0);
    at = uv;
    eye = viewMatrix * world;
    gl_Position = projectionMatrix * eye;
    float away = gl_Position.z / bendDistance;
    gl_Position += bend * away * away;
    colour = tint;
    #ifdef LIGHT
      vec3 side = normalize(mat3(modelMatrix) * normal);
      vec3 towards = normalize(light - world.xyz);
      #ifdef LAMBERT
        float lit = max(0.0, dot(side, towards));
      #else
        float lit = 0.5 * dot(side, towards) + 0.5;
      #endif
      colour.rgb = lit * lightColour * tint.rgb + ambient * tint.rgb;
      #ifdef SPECULAR
        vec3 half_ = normalize(normalize(cameraPosition - world.xyz) + towards);
        colour.rgb += lightColour * specular.rgb * pow(max(dot(side, half_), 0.0), gloss);
      #endif
    #endif
  }
`;

/**
 * The alpha test looks at the picture alone, before the tint, so a faint tint discards nothing.
 * Fog comes last and mixes alpha as well as colour. Kind 1 grows evenly from fogStart to fogEnd,
 * so 0 to 80 gives a quarter at 20; the other two near full fog without reaching it.
 */
const fragment = /* glsl */ `
  uniform sampler2D picture;
  uniform vec4 fogColour;
  uniform float density, gradient, fogStart, fogEnd, least;
  varying vec2 at;
  varying vec4 colour, eye;

  void main() {
    vec4 painted = texture2D(picture, at);
    #ifdef ALPHATEST
      if (painted.a < least) discard;
    #endif
    vec4 seen = colour * painted;
    #ifdef FOG
      float away = abs(eye.z / eye.w);
      #if FOG == 1
        float fog = clamp((away - fogStart) / (fogEnd - fogStart), 0.0, 1.0);
      #elif FOG == 2
        float fog = 1.0 - exp(-away * density);
      #else
        float fog = 1.0 - exp(-pow(away * density, gradient));
      #endif
      seen = mix(seen, fogColour, fog);
    #endif
    gl_FragColor = seen;
  }
`;

/**
 * A function, so that each uniform gets a vector of its own and changing one in place leaves the
 * others white.
 */
const white = (): Vector4 => new Vector4(1, 1, 1, 1);

/** The whole material of a bent world, of which the race needs a part: shine, three kinds of fog, any switch. */
export class CurvedMaterial extends ShaderMaterial {
  /**
   * These numbers go into the FOG define, where the fragment shader compares them with 1 and 2 and
   * takes anything else as the third kind.
   */
  static readonly FOGTYPE_LINEAR = 1;
  static readonly FOGTYPE_EX = 2;
  static readonly FOGTYPE_EXP = 3;
  /**
   * Remembers the kind while fog is off, so that setHasFog(true) brings back the same one. It has
   * to match the FOG value the constructor starts with.
   */
  private fogType = CurvedMaterial.FOGTYPE_EXP;

  constructor() {
    const values = {
      picture: null,
      bend: new Vector4(0, 0, 0, 0),
      bendDistance: 100,
      tint: white(),
      specular: white(),
      gloss: 10,
      fogColour: white(),
      density: 0.03,
      gradient: 2,
      fogStart: 0,
      fogEnd: 80,
      least: 0,
      light: new Vector3(0, 20, 0),
      lightColour: new Vector3(1, 1, 1),
      ambient: new Vector3(),
    };
    // Wraps the plain values in the { value } objects that three.js expects of uniforms.
    const uniforms = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));
    // Light and fog are on from the start; LAMBERT, SPECULAR and ALPHATEST are absent and
    // therefore off.
    const defines = { LIGHT: '', FOG: 3 };
    super({ name: 'CustomShader', vertexShader: vertex, fragmentShader: fragment, uniforms, defines });
  }

  setTransparent(): void {
    Object.assign(this, { transparent: true, depthWrite: true, side: FrontSide });
    this.setAlphaTestValue(0.1);
  }

  /**
   * These are arrow functions held by the instance, so they keep this even when they are passed
   * around on their own.
   */
  setDiffuseTexture = (texture: Texture): void => this.set('picture', texture);
  getDiffuseTexture = (): Texture | null => this.uniforms.picture!.value;
  /**
   * The vector is kept, not copied: changing it afterwards changes the bend as well.
   */
  setBendOffset = (offset: Vector4): void => this.set('bend', offset);
  getBendOffset = (): Vector4 => this.uniforms.bend!.value;
  setBendDistance = (distance: number): void => this.set('bendDistance', distance);
  setColor = (colour: Vector4): void => this.set('tint', colour);
  setFogColor = (colour: Vector4): void => this.set('fogColour', colour);
  setSpecularColor = (colour: Vector4): void => this.set('specular', colour);
  setSpecularGloss = (gloss: number): void => this.set('gloss', gloss);
  setFogDensity = (density: number): void => this.set('density', density);
  setFogGradient = (gradient: number): void => this.set('gradient', gradient);
  setFogStart = (away: number): void => this.set('fogStart', away);
  setFogEnd = (away: number): void => this.set('fogEnd', away);
  /**
   * The limit counts only while ALPHATEST is on; the comparison is not in the shader otherwise.
   */
  setAlphaTestValue = (least: number): void => this.set('least', least);
  setHasLight = (on: boolean): void => this.switch('LIGHT', on);
  setHasLambert = (on: boolean): void => this.switch('LAMBERT', on);
  setHasSpecular = (on: boolean): void => this.switch('SPECULAR', on);
  setHasAlphaTest = (on: boolean): void => this.switch('ALPHATEST', on);
  setHasFog = (on: boolean): void => this.switch('FOG', on, this.fogType);

  /**
   * Other numbers are ignored and the old kind stays. While fog is off the choice is only
   * remembered; while it is on, the define is written again and the program rebuilt.
   */
  setFogType(type: number): void {
    if (type !== 1 && type !== 2 && type !== 3) return;
    this.fogType = type;
    if ('FOG' in this.defines) this.setHasFog(true);
  }

  /**
   * Works for the names listed in the constructor; an unknown one throws, as there is no uniform
   * to write to.
   */
  private set(name: string, value: unknown): void {
    this.uniforms[name]!.value = value;
  }

  private switch(name: string, on: boolean, value: string | number = ''): void {
    // The shader asks with #ifdef whether a name exists, so an empty value counts as on, and
    // switching off means deleting the key.
    if (on) this.defines[name] = value;
    else delete this.defines[name];
    this.needsUpdate = true;
  }
}

/**
 * Alpha falls evenly with age: born at 2 with a lifetime of 1, a point has three quarters left at
 * time 2.25 and none from 3 on. Here the bend is added in front of the camera, before projection,
 * so the projection acts on it too.
 */
const trailVertex = /* glsl */ `
  uniform vec4 mainColor, qOffset;
  uniform float dist, time, lifetime;
  attribute float born;
  varying vec2 at;
  varying vec4 colour;

  void main() {
    vec4 eye = viewMatrix * modelMatrix * vec4(position, 1.0);
    at = uv;
    colour = mainColor;
    colour.a *= 1.0 - clamp((time - born) / lifetime, 0.0, 1.0);
    float away = eye.z / dist;
    gl_Position = projectionMatrix * (eye + qOffset * away * away);
  }
`;

const trailFragment = /* glsl */ `
  uniform sampler2D mainTexture;
  varying vec2 at;
  varying vec4 colour;

  void main() {
    gl_FragColor = colour;
    #ifdef MAINMAP
      gl_FragColor *= texture2D(mainTexture, at);
    #endif
  }
`;

/** For ribbons whose points know when they were made, in the attribute `born`: they fade as they grow old. */
export class CurvedGlitterMaterial extends ShaderMaterial {
  static readonly RENDERMODE_OPAQUE = 0;
  static readonly RENDEMODE_TRANSPARENT = 1;
  /**
   * Only declared, so no field is made on the instance; a real field would hide the accessors that
   * the loop at the end puts on the prototype.
   */
  declare mainColor: Vector4;
  declare qOffset: Vector4;
  declare dist: number;

  constructor() {
    super({
      name: 'CURVEDGLITTER',
      // Where two ribbons lie in one place, the first one drawn is seen.
      depthFunc: LessDepth,
      vertexShader: trailVertex,
      fragmentShader: trailFragment,
      uniforms: {
        mainTexture: { value: null },
        mainColor: { value: white() },
        qOffset: { value: new Vector4(0, 0, 0, 1) },
        dist: { value: 10 },
        time: { value: 0 },
        lifetime: { value: 1 },
      },
    });
    this.renderMode = CurvedGlitterMaterial.RENDERMODE_OPAQUE;
  }

  get mainTexture(): Texture | null {
    return this.uniforms.mainTexture!.value;
  }

  /**
   * Giving or removing a picture changes the defines, so the program is rebuilt. With null the
   * ribbon shows its plain colour.
   */
  set mainTexture(texture: Texture | null) {
    this.uniforms.mainTexture!.value = texture;
    this.defines = texture ? { MAINMAP: '' } : {};
    this.needsUpdate = true;
  }

  set renderMode(mode: number) {
    this.transparent = this.depthWrite = mode === CurvedGlitterMaterial.RENDEMODE_TRANSPARENT;
  }
}

// Gives the three declared names their accessors once, on the prototype. Each reads and writes the
// uniform of the instance it is used on, so trail.dist = 5 reaches the shader without a rebuild.
for (const name of ['mainColor', 'qOffset', 'dist']) {
  Object.defineProperty(CurvedGlitterMaterial.prototype, name, {
    get(this: ShaderMaterial) {
      return this.uniforms[name]!.value;
    },
    set(this: ShaderMaterial, value: unknown) {
      this.uniforms[name]!.value = value;
    },
  });
}
