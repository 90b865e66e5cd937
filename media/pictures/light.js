// The light of every picture: a window at the upper left, the sky behind it, the warm room.
import * as THREE from "three";

const TOWARDS_WINDOW = new THREE.Vector3(-5.4, 8.6, -2.6).normalize();
const WINDOW = { color: "#fff0dc", strength: 2.3, width: 0.2, height: 0.32 };
const SKY = { color: "#ecf1ff", strength: 1.75, lowest: 0.06 };
const ROOM = { above: "#fff8ee", below: "#eadbcd", strength: 0.55 };
const DISTANCE = 30;

function lamp(color, reach) {
  const light = new THREE.DirectionalLight(color, 1);
  light.castShadow = true;
  light.shadow.mapSize.set(1024, 1024);
  light.shadow.bias = -0.0006;
  light.shadow.normalBias = 0.012;
  Object.assign(light.shadow.camera, { left: -reach, right: reach, top: reach, bottom: -reach, near: 1, far: 60 });
  return light;
}

/** `shine` lights the scene from one point of the window and one of the sky, each given by a pair from 0 to 1. */
export function daylight(middle, reach) {
  const sun = lamp(WINDOW.color, reach);
  const sky = lamp(SKY.color, reach);
  sun.intensity = WINDOW.strength;
  for (const light of [sun, sky]) light.target.position.copy(middle);
  const shine = ([across, up], [rise, around]) => {
    sun.position.copy(TOWARDS_WINDOW);
    sun.position.x += (across - 0.5) * WINDOW.width;
    sun.position.z += (up - 0.5) * WINDOW.height;
    sun.position.normalize().multiplyScalar(DISTANCE).add(middle);

    const y = SKY.lowest + rise * (1 - SKY.lowest);
    const flat = Math.sqrt(1 - y * y);
    const turn = around * 2 * Math.PI;
    sky.position.set(Math.cos(turn) * flat, y, Math.sin(turn) * flat);
    // The side of the window is brighter than the room behind the camera.
    sky.intensity = SKY.strength * (1 + 0.6 * sky.position.dot(TOWARDS_WINDOW));
    sky.position.multiplyScalar(DISTANCE).add(middle);
  };
  const room = new THREE.HemisphereLight(ROOM.above, ROOM.below, ROOM.strength);
  return { lights: new THREE.Group().add(sun, sky, sun.target, sky.target, room), shine };
}

/** Something outside, before the window: nobody sees it, but its shadow falls on the table. */
export function outside(geometry, place = [0, 0], turn = 0) {
  const mesh = new THREE.Mesh(geometry, new THREE.MeshBasicMaterial({ colorWrite: false, depthWrite: false }));
  mesh.position.set(...place, 0);
  mesh.rotation.z = turn;
  mesh.castShadow = true;
  mesh.frustumCulled = false;
  return mesh;
}

/** The nearer things are to the table, the sharper is their shadow. */
export function beforeTheWindow(things, distance) {
  const group = new THREE.Group().add(...things);
  group.position.copy(TOWARDS_WINDOW).multiplyScalar(distance);
  group.lookAt(0, 0, 0);
  return group;
}

export const glazingBars = () =>
  beforeTheWindow(
    [
      outside(new THREE.BoxGeometry(0.9, 60, 0.1), [-6.6, 0]),
      outside(new THREE.BoxGeometry(0.9, 60, 0.1), [7.4, 0]),
      outside(new THREE.BoxGeometry(60, 0.9, 0.1), [0, 6.2]),
    ],
    14,
  );

/** What metal and lacquer mirror: a bright window in a warm room. */
export function reflections(renderer) {
  const room = new THREE.Scene();
  const panel = (color, strength, [width, height], place) => {
    const material = new THREE.MeshBasicMaterial({ color, side: THREE.DoubleSide });
    material.color.multiplyScalar(strength);
    const mesh = new THREE.Mesh(new THREE.PlaneGeometry(width, height), material);
    mesh.position.set(...place);
    mesh.lookAt(0, 0, 0);
    room.add(mesh);
  };
  room.background = new THREE.Color("#a39686");
  panel("#ffffff", 7, [5, 7], [-7, 7, -4]);
  panel("#fff4e6", 2.2, [12, 3], [3, 10, 5]);
  panel("#3a332b", 1, [20, 6], [0, -1, 12]);
  panel("#e9dfd2", 1, [30, 30], [0, -6, 0]);
  const generator = new THREE.PMREMGenerator(renderer);
  const { texture } = generator.fromScene(room, 0.02);
  generator.dispose();
  return texture;
}
