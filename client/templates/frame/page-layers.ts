/** One page document of a frame. The one shown stays until the next has laid itself out. */
export interface Layer {
  number: number;
  html: string;
  isReady: boolean;
}

export type Layers = readonly [Layer, ...Layer[]];

export const firstLayer = (html: string): Layers => [{ number: 0, html, isReady: false }];

/** The layer on show: the newest that is laid out. */
export const liveLayer = (layers: Layers): Layer => layers.findLast(({ isReady }) => isReady) ?? layers[0];

/** A new page document behind the one on show; one that was still being laid out gives way to it. */
export function withPage(layers: Layers, html: string): Layers {
  const newest = layers.at(-1) ?? layers[0];
  if (newest.html === html) return layers;
  return [liveLayer(layers), { number: newest.number + 1, html, isReady: false }];
}

/** A page that is laid out takes the place of all older ones. */
export function withReady(layers: Layers, number: number): Layers {
  const [first, ...later] = layers.filter((layer) => layer.number >= number);
  return first?.number === number && !first.isReady ? [{ ...first, isReady: true }, ...later] : layers;
}
