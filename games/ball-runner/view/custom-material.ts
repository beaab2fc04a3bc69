import { Color, type Material, ShaderMaterial, type Texture, Vector2, Vector3 } from 'three';

/** What all materials of one scene have in common. Changing a value here changes them all. */
export class Surroundings {
  /** How far the world is drawn aside at a distance of 100, in half screens. */
  readonly bend = { value: new Vector2() };
  readonly light = { value: new Vector3(0, 20, 0) };
  readonly fogColour = { value: new Color() };
}

export interface Look {
  readonly texture?: Texture;
  /** Shines by itself, whatever the colour and the light. */
  readonly glow?: Texture;
  readonly colour?: Color;
  readonly lit?: boolean;
  /** 0 for none. */
  readonly fogDensity?: number;
  /** Another colour than that of the surroundings. */
  readonly fogColour?: Color;
  readonly transparent?: boolean;
  readonly opacity?: number;
  /** Parts of the texture that are less opaque than this are left out. */
  readonly alphaTest?: number;
}

const FOG_DENSITY = 0.03;

const vertex = /* glsl */ `
  uniform vec2 bend;
  uniform vec3 light;
  uniform vec3 tint;
  varying vec2 at;
  varying vec3 colour;
  varying vec4 eye;

  void main() {
    vec4 place = vec4(position, 1.0);
    vec3 facing = normal;
    colour = tint;
    #ifdef USE_INSTANCING
      place = instanceMatrix * place;
      facing = mat3(instanceMatrix) * facing;
    #endif
    #ifdef USE_INSTANCING_COLOR
      colour *= instanceColor;
    #endif
    vec4 world = modelMatrix * place;
    #ifdef LIT
      vec3 shine = normalize(light - world.xyz);
      colour *= 0.15 + 0.5 + 0.5 * dot(normalize(mat3(modelMatrix) * facing), shine);
    #endif
    at = uv;
    eye = viewMatrix * world;
    gl_Position = projectionMatrix * eye;
    gl_Position.xy += bend * gl_Position.z * gl_Position.z * 1e-4;
  }
`;

const fragment = /* glsl */ `
  uniform sampler2D picture;
  uniform sampler2D glow;
  uniform vec3 fogColour;
  uniform float fogDensity;
  uniform float opacity;
  varying vec2 at;
  varying vec3 colour;
  varying vec4 eye;

  void main() {
    vec4 seen = vec4(colour, opacity);
    #ifdef PICTURE
      vec4 painted = texture2D(picture, at);
      #ifdef ALPHA_TEST
        if (painted.a < ALPHA_TEST) discard;
      #endif
      seen *= painted;
    #endif
    #ifdef GLOW
      seen.rgb += texture2D(glow, at).rgb;
    #endif
    float far = eye.z * fogDensity;
    seen.rgb = mix(fogColour, seen.rgb, exp(-far * far));
    #ifdef OPAQUE
      seen.a = 1.0;
    #endif
    gl_FragColor = seen;
  }
`;

/** Draws every solid thing of the game: a tinted picture in half light, fading into the fog of a world that bends. */
export class CustomMaterial extends ShaderMaterial {
  constructor(surroundings: Surroundings, look: Look = {}) {
    const { texture, glow, colour = new Color(1, 1, 1), lit = true, transparent = false, alphaTest } = look;
    super({
      vertexShader: vertex,
      fragmentShader: fragment,
      transparent,
      uniforms: {
        bend: surroundings.bend,
        light: surroundings.light,
        fogColour: look.fogColour ? { value: look.fogColour } : surroundings.fogColour,
        fogDensity: { value: look.fogDensity ?? FOG_DENSITY },
        picture: { value: texture ?? null },
        glow: { value: glow ?? null },
        tint: { value: colour },
        opacity: { value: look.opacity ?? 1 },
      },
      defines: {
        ...(texture && { PICTURE: '' }),
        ...(glow && { GLOW: '' }),
        ...(lit && { LIT: '' }),
        ...(alphaTest && { ALPHA_TEST: alphaTest.toFixed(2) }),
      },
    });
  }

  set picture(texture: Texture) {
    this.uniforms.picture!.value = texture;
  }
}

/** Drawn over the road, however closely it lies on it. */
export function liesOnRoad(material: Material): void {
  material.polygonOffset = true;
  material.polygonOffsetFactor = material.polygonOffsetUnits = -4;
  material.depthWrite = false;
}
