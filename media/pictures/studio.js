// Shows a scene as a photograph or as an ink drawing.
import * as THREE from "three";
import { daylight, glazingBars, reflections } from "./light.js";
import { spread } from "./numbers.js";
import { DEVELOPED, INKED, MIXED, SHAPES } from "./shaders.js";

/** The colour a picture ends in at its edges: dialogs continue it below the picture. */
const GROUND = new THREE.Color().setStyle("#ebe7e0", THREE.LinearSRGBColorSpace);
/** Lens and window differ at every pass: shadows, blur and edges come out soft. */
const PASSES = 144;

/** Half a picture's height that a subject may fill, and how far it may shrink or grow for that. */
const FILLED = 0.88;
const [SMALLEST, LARGEST] = [0.78, 1.12];

const film = (fragmentShader, uniforms) =>
  new THREE.ShaderMaterial({
    uniforms: Object.fromEntries(Object.entries(uniforms).map(([name, value]) => [name, { value }])),
    depthTest: false,
    depthWrite: false,
    vertexShader: "varying vec2 at; void main() { at = uv; gl_Position = vec4(position.xy, 0., 1.); }",
    fragmentShader,
  });

const meshesOf = (object) => {
  const meshes = [];
  object.traverse((part) => part.isMesh && meshes.push(part));
  return meshes;
};

/** Shows all meshes in other materials while `work` runs. */
function dressed(meshes, materialFor, work) {
  const own = meshes.map(({ material }) => material);
  for (const mesh of meshes) mesh.material = materialFor(mesh);
  work();
  for (const [at, mesh] of meshes.entries()) mesh.material = own[at];
}

export class Studio {
  constructor(canvas) {
    this.renderer = new THREE.WebGLRenderer({
      canvas,
      alpha: true,
      premultipliedAlpha: false,
      preserveDrawingBuffer: true,
    });
    this.renderer.shadowMap.enabled = true;
    this.renderer.shadowMap.type = THREE.BasicShadowMap;
    this.renderer.setClearColor(0, 0);
    this.reflections = reflections(this.renderer);
    this.sheet = new THREE.Mesh(new THREE.PlaneGeometry(2, 2));
    this.sheet.frustumCulled = false;
  }

  /** `view`: width, height and, where they differ from the usual, the eye, what it looks at, its angle and opening,
   * and what stands before the window. */
  photograph(subject, view) {
    const light = this.#expose(subject, view, view.aperture ?? 0.2);
    this.#show(film(DEVELOPED, { light, ground: GROUND, opaque: view.cutOut ? 0 : 1 }));
    light.dispose();
  }

  drawInInk(subject, view) {
    const meshes = meshesOf(subject);
    for (const mesh of meshes) if (mesh.material.transparent) mesh.visible = false;
    const chalk = new THREE.MeshLambertMaterial({ color: "#ffffff", side: THREE.DoubleSide });
    let shade;
    dressed(
      meshes,
      () => chalk,
      () => {
        shade = this.#expose(subject, { ...view, passes: 36 }, 0);
      },
    );

    const [width, height] = [view.width * 2, view.height * 2];
    const { camera } = this.#camera(view);
    const target = () => new THREE.WebGLRenderTarget(width, height, { type: THREE.FloatType });
    const [colors, shapes] = [target(), target()];
    const scene = new THREE.Scene().add(subject);
    const flat = ({ material: { color, map, side } }) => new THREE.MeshBasicMaterial({ color, map, side });
    dressed(meshes, flat, () => this.#render(scene, camera, colors));
    // Parts that belong together, as the sides of a sheet, have one outline.
    const number = new Map();
    const outlineOf = (mesh) => {
      const whole = mesh.userData.outline ?? mesh.uuid;
      if (!number.has(whole)) number.set(whole, number.size + 1);
      return new THREE.ShaderMaterial({
        ...SHAPES,
        uniforms: { id: { value: number.get(whole) } },
        side: THREE.DoubleSide,
      });
    };
    dressed(meshes, outlineOf, () => this.#render(scene, camera, shapes));

    this.#show(
      film(INKED, {
        colors: colors.texture,
        shapes: shapes.texture,
        shade,
        ground: GROUND,
        size: new THREE.Vector2(view.width, view.height),
        line: view.width * (view.line ?? 0.0034),
        hand: (view.width / 960) * (view.waver ?? 1),
        opaque: view.cutOut ? 0 : 1,
      }),
    );
    for (const used of [colors, shapes, shade]) used.dispose();
  }

  /** Moves a subject into the middle square of the picture, which every place shows, and lets it fill that square. */
  fit(subject, view) {
    const { camera, target } = this.#camera(view);
    const halfHeight = Math.tan((camera.fov * Math.PI) / 360) * camera.position.distanceTo(target);
    const slope = (camera.position.y - target.y) / camera.position.distanceTo(target);
    const fitted = new THREE.Group().add(subject);
    const point = new THREE.Vector3();
    // Moving changes the perspective a little, so the second look corrects the first.
    for (let look = 0; look < 2; look++) {
      const seen = new THREE.Box2();
      fitted.updateMatrixWorld(true);
      for (const { geometry, matrixWorld } of meshesOf(fitted)) {
        const { position } = geometry.attributes;
        for (let at = 0; at < position.count; at += 3) {
          point.fromBufferAttribute(position, at).applyMatrix4(matrixWorld).project(camera);
          seen.expandByPoint(new THREE.Vector2(point.x * camera.aspect, point.y));
        }
      }
      const [size, middle] = [seen.getSize(new THREE.Vector2()), seen.getCenter(new THREE.Vector2())];
      const wanted = fitted.scale.x * ((2 * FILLED) / Math.max(size.x, size.y));
      const scale = THREE.MathUtils.clamp(wanted, SMALLEST, LARGEST);
      const grown = scale / fitted.scale.x;
      fitted.scale.setScalar(scale);
      fitted.position.x = (fitted.position.x - middle.x * halfHeight) * grown;
      fitted.position.z = (fitted.position.z + (middle.y * halfHeight) / slope) * grown;
    }
    return fitted;
  }

  #camera({ width, height, from = [0, 21, 15.2], towards = [0, 0.5, 0.1], angle = 19.5 }) {
    const camera = new THREE.PerspectiveCamera(angle, width / height, 1, 120);
    const target = new THREE.Vector3(...towards);
    camera.position.set(...from);
    camera.lookAt(target);
    camera.updateMatrixWorld();
    return { camera, target };
  }

  /** The mean of many pictures, each lit from one point of the window and seen through one point of the lens. */
  #expose(subject, view, aperture) {
    const { width, height, passes = PASSES, cutOut = false, reach = 11 } = view;
    this.renderer.setSize(width, height, false);
    const { camera, target } = this.#camera(view);
    const eye = camera.position.clone();
    const [right, up] = [0, 1].map((axis) => new THREE.Vector3().setFromMatrixColumn(camera.matrixWorld, axis));
    const pixelsPerUnit = height / 2 / Math.tan((camera.fov * Math.PI) / 360) / eye.distanceTo(target);

    for (const { material } of meshesOf(subject))
      if (material.userData.mirrors)
        Object.assign(material, { envMap: this.reflections, envMapIntensity: material.userData.mirrors });
    const { lights, shine } = daylight(target, reach);
    const scene = new THREE.Scene().add(subject, lights);
    if (!cutOut) scene.add(table(), view.shadows ?? glazingBars());

    const frame = new THREE.WebGLRenderTarget(width, height, { type: THREE.HalfFloatType });
    const [sum, next] = [0, 1].map(() => new THREE.WebGLRenderTarget(width, height, { type: THREE.FloatType }));
    let sums = [sum, next];
    const mixed = film(MIXED, { sum: null, frame: frame.texture, share: 1 });
    const [lens, pixel, pane, dome] = [1, 2, 3, 4].map((seed) => spread(passes, seed));
    for (let pass = 0; pass < passes; pass++) {
      const turn = lens[pass][0] * 2 * Math.PI;
      const [x, y] = [Math.cos(turn), Math.sin(turn)].map((side) => side * Math.sqrt(lens[pass][1]) * aperture);
      camera.position.copy(eye).addScaledVector(right, x).addScaledVector(up, y);
      // The view moves against the lens, so that what lies at the focus stands still.
      const [left, top] = [pixel[pass][0] - 0.5 - x * pixelsPerUnit, pixel[pass][1] - 0.5 + y * pixelsPerUnit];
      camera.setViewOffset(width, height, left, top, width, height);
      shine(pane[pass], dome[pass]);
      this.#render(scene, camera, frame);
      mixed.uniforms.sum.value = sums[0].texture;
      mixed.uniforms.share.value = 1 / (pass + 1);
      this.#show(mixed, sums[1]);
      sums = sums.reverse();
    }
    frame.dispose();
    sums[1].dispose();
    return sums[0].texture;
  }

  #render(scene, camera, target) {
    this.renderer.setRenderTarget(target);
    this.renderer.clear();
    this.renderer.render(scene, camera);
  }

  #show(material, target = null) {
    this.sheet.material = material;
    this.#render(this.sheet, new THREE.Camera(), target);
  }
}

function table() {
  const material = new THREE.MeshLambertMaterial({ color: "#e7e0d6" });
  const top = new THREE.Mesh(new THREE.PlaneGeometry(120, 120).rotateX(-Math.PI / 2), material);
  top.receiveShadow = true;
  return top;
}
