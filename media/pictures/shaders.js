// What happens to the pixels between the scene and the picture.

/** Adds one more picture to the mean. */
export const MIXED = `varying vec2 at; uniform sampler2D sum, frame; uniform float share;
void main() { gl_FragColor = mix(texture2D(sum, at), texture2D(frame, at), share); }`;

/** A photograph: soft in the lights, in the screen's colours, running out into the ground. */
export const DEVELOPED = `varying vec2 at; uniform sampler2D light; uniform vec3 ground; uniform float opaque;
vec3 screen(vec3 c) { return mix(c * 12.92, 1.055 * pow(c, vec3(1. / 2.4)) - .055, step(.0031308, c)); }
vec3 shoulder(vec3 c) { vec3 over = max(c - .75, 0.); return min(c, .75) + .25 * (1. - exp(-over / .25)); }
float grain(vec2 p) { return fract(sin(dot(p, vec2(12.9898, 78.233))) * 43758.5453) - .5; }
void main() {
  vec4 sum = texture2D(light, at);
  vec3 color = screen(shoulder(sum.rgb / max(sum.a, .001)));
  vec2 out2 = abs(at - .5) * 2.;
  float edge = max(smoothstep(.16, 0., at.y), .5 * smoothstep(.85, 1.1, length(out2 * vec2(.84, .9))));
  color = mix(color, ground, edge * opaque) + grain(gl_FragCoord.xy) * .01;
  gl_FragColor = vec4(color, mix(sum.a, 1., opaque));
}`;

/** Writes which thing is seen and how its surface lies: x and y of the normal, the thing's number, the distance. */
export const SHAPES = {
  vertexShader: `varying vec3 n; varying float far;
void main() { vec4 p = modelViewMatrix * vec4(position, 1.); n = normalMatrix * normal; far = -p.z; gl_Position = projectionMatrix * p; }`,
  fragmentShader: `varying vec3 n; varying float far; uniform float id;
void main() { vec3 m = normalize(n) * (gl_FrontFacing ? 1. : -1.); gl_FragColor = vec4(m.xy, id, far); }`,
};

/**
 * An ink drawing: lines where one thing ends, thinner ones where a surface folds, hatching in the shade, colour laid a
 * little beside the lines. Everything wavers as a hand does.
 */
export const INKED = `varying vec2 at;
uniform sampler2D colors, shapes, shade; uniform vec3 ground; uniform vec2 size; uniform float line, hand, opaque;
const vec3 INK = vec3(.11, .106, .098), CORAL = vec3(.91, .33, .247);
float random(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p); f = f * f * (3. - 2. * f);
  return mix(mix(random(i), random(i + vec2(1, 0)), f.x), mix(random(i + vec2(0, 1)), random(i + 1.), f.x), f.y) - .5;
}
vec2 waver(vec2 at, float seed) { vec2 p = at / hand; return hand * ( vec2(noise(p / 55. + seed), noise(p / 55. + seed + 40.)) * 5. + vec2(noise(p / 9. + seed), noise(p / 9. - seed)) * .9); }
bool dark(vec2 p) { return texture2D(shapes, p / size).z > .5 && dot(texture2D(colors, p / size).rgb, vec3(1.)) < .12; }
/** 0 without a line, 1 for ink, 2 for a line between dark things, which is left white. */
float lineAt(vec2 p, float wide) {
  vec4 here = texture2D(shapes, p / size);
  bool inDark = dark(p);
  float found = 0.;
  for (int i = 0; i < 12; i++) {
    float turn = float(i) * .5236;
    vec2 way = vec2(cos(turn), sin(turn)) * wide;
    vec4 there = texture2D(shapes, (p + way) / size), near = texture2D(shapes, (p + way * .55) / size);
    bool fold = abs(near.z - here.z) < .5 && distance(near.xy, here.xy) > .55;
    if (abs(there.z - here.z) < .5 && !fold) continue;
    if (!inDark || !dark(p + way * 1.6)) return 1.;
    found = 2.;
  }
  return found;
}
vec3 washed(vec3 c) {
  float gray = dot(c, vec3(.3, .59, .11));
  if (c.r - c.g > .3) return mix(CORAL, CORAL * .82, step(gray, .3));
  if (gray < .3) return INK;
  if (c.r - c.g > .08 && c.r > .85) return vec3(.98, .85, .81);
  return gray > .9 ? vec3(1., .998, .99) : mix(vec3(.81, .775, .73), vec3(.925, .9, .865), smoothstep(.65, .9, gray));
}
vec3 screen(vec3 c) { return mix(c * 12.92, 1.055 * pow(c, vec3(1. / 2.4)) - .055, step(.0031308, c)); }
void main() {
  vec4 total = vec4(0.);
  for (int s = 0; s < 9; s++) {
    vec2 p = at * size + (vec2(mod(float(s), 3.), floor(float(s) / 3.)) - 1.) / 3.;
    vec2 q = p + waver(p, 3.) + vec2(-1.6, 1.4) * line * .5;
    vec4 wash = texture2D(colors, q / size);
    bool thing = texture2D(shapes, q / size).z > .5;
    vec3 color = thing ? washed(screen(clamp(wash.rgb, 0., 1.))) : ground;
    float cover = thing ? 1. : opaque;
    vec2 r = p + waver(p, 11.);
    float dark = 1. - clamp(dot(texture2D(shade, r / size).rgb, vec3(.333)) / .86, 0., 1.);
    float stripe = abs(fract((r.x + r.y * .62 + noise(r / 30. / hand) * 5. * hand) / (line * 3.6)) - .5) * 2.;
    if (opaque > .5 && stripe < smoothstep(.26, .8, dark) * .62) color = mix(color, INK, .9);
    float drawn = lineAt(r, line * (1. + noise(p / 28. / hand) * .8));
    if (drawn > .5) { color = drawn > 1.5 ? vec3(.86, .84, .8) : INK; cover = 1.; }
    total += vec4(color * cover, cover);
  }
  gl_FragColor = vec4(total.rgb / max(total.a, .001), total.a / 9.);
}`;
