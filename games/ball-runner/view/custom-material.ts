import { Color, type Material, ShaderMaterial, type Texture, Vector2, Vector3 } from 'three';
import { Painting } from './pictures/paint';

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
  /** Polished like a toy: with a highlight, and a dark line around it. */
  readonly glossy?: boolean;
  /** 0 for none. */
  readonly fogDensity?: number;
  /** Dissolves in the fog instead of taking its colour: what lies behind it is seen. */
  readonly vanishing?: boolean;
  /** Clears up before the viewer's nose, where it would hide what comes. Needs `transparent`. */
  readonly clearing?: boolean;
  /** The picture only tells how light the colour is. Darker at the viewer's feet, so that the eye stays with the ball. */
  readonly ground?: boolean;
  /** Another colour than that of the surroundings. */
  readonly fogColour?: Color;
  readonly transparent?: boolean;
  readonly opacity?: number;
}

const FOG_DENSITY = 0.03;

const vertex = /* glsl */ `
  uniform vec2 bend;
  uniform vec3 light;
  uniform vec3 tint;
  varying vec2 at;
  varying vec3 colour;
  varying vec4 eye;
  varying vec3 side;
  #ifdef GROUND
    varying vec3 shade;
    varying vec3 paint;
  #endif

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
    #ifdef GROUND
      shade = colour * vec3(0.26, 0.2, 0.48);
      paint = sqrt(sqrt(colour));
    #endif
    side = mat3(viewMatrix) * mat3(modelMatrix) * facing;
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
  varying vec3 side;
  #ifdef GROUND
    varying vec3 shade;
    varying vec3 paint;
  #endif

  void main() {
    vec4 seen = vec4(colour, opacity);
    #ifdef PICTURE
      vec4 painted = texture2D(picture, at);
      #ifdef GROUND
        float light = 2.0 * painted.r;
        seen.rgb = light < 1.0 ? mix(shade, colour, light) : mix(colour, paint, light - 1.0);
        seen.rgb *= mix(vec3(0.74, 0.66, 0.88), vec3(1.0), smoothstep(1.2, 5.0, -eye.z));
      #else
        seen *= painted;
      #endif
    #endif
    #ifdef GLOW
      seen.rgb += texture2D(glow, at).rgb;
    #endif
    #ifdef GLOSSY
      vec3 normal = normalize(side);
      float facing = dot(normal, normalize(-eye.xyz));
      seen.rgb += vec3(0.30, 0.26, 0.42) * smoothstep(0.62, 0.3, facing) * max(0.0, -normal.y);
      seen.rgb += 0.22 * smoothstep(0.5, 1.0, dot(normal, vec3(-0.45, 0.66, 0.6)));
      seen.rgb = mix(seen.rgb, vec3(1.0), 0.9 * smoothstep(0.955, 0.98, dot(normal, vec3(-0.45, 0.66, 0.6))));
      seen.rgb = mix(vec3(0.13, 0.05, 0.16), seen.rgb, smoothstep(0.2, 0.32, facing));
    #endif
    float far = eye.z * fogDensity;
    #ifdef VANISHING
      // It still covers the moon when it has lost its colour.
      seen.rgb = mix(fogColour, seen.rgb, exp(-0.75 * far * far));
      seen.a *= exp(-0.25 * far * far);
    #else
      seen.rgb = mix(fogColour, seen.rgb, exp(-far * far));
    #endif
    #ifdef CLEARING
      seen.a *= mix(0.12, 1.0, smoothstep(1.6, 2.7, -eye.z));
    #endif
    #ifdef OPAQUE
      seen.a = 1.0;
    #endif
    gl_FragColor = seen;
  }
`;

/** Draws every solid thing of the game: a tinted picture in half light, fading into the fog of a world that bends. */
export class CustomMaterial extends ShaderMaterial {
  constructor(surroundings: Surroundings, look: Look = {}) {
    const { texture, glow, lit = true, transparent = false, vanishing = false } = look;
    super({
      vertexShader: vertex,
      fragmentShader: fragment,
      transparent: transparent || vanishing,
      uniforms: {
        bend: surroundings.bend,
        light: surroundings.light,
        fogColour: look.fogColour ? { value: look.fogColour } : surroundings.fogColour,
        fogDensity: { value: look.fogDensity ?? FOG_DENSITY },
        picture: { value: texture ?? null },
        glow: { value: glow ?? null },
        tint: { value: look.colour ?? new Color(1, 1, 1) },
        opacity: { value: look.opacity ?? 1 },
      },
      defines: {
        ...(texture && { PICTURE: '' }),
        ...(glow && { GLOW: '' }),
        ...(lit && { LIT: '' }),
        ...(look.glossy && { GLOSSY: '' }),
        ...(vanishing && { VANISHING: '' }),
        ...(look.ground && { GROUND: '' }),
        ...(look.clearing && { CLEARING: '' }),
      },
    });
  }

  /** How much of what lies behind it hides. Needs `transparent`. */
  set cover(share: number) {
    this.uniforms.opacity!.value = share;
  }

  /** The picture before stays until the next one can be seen. */
  set picture(texture: Texture) {
    if (!(texture instanceof Painting && texture.isBlank)) this.uniforms.picture!.value = texture;
  }
}

/** Drawn over the road, however closely it lies on it. */
export function liesOnRoad(material: Material): void {
  material.polygonOffset = true;
  material.polygonOffsetFactor = material.polygonOffsetUnits = -4;
  material.depthWrite = false;
}
