/** One page document of a frame. The one shown stays until the next is painted. */
interface Layer {
  number: number;
  html: string;
  isPainted: boolean;
}

type Layers = readonly [Layer, ...Layer[]];

export const firstLayer = (html: string): Layers => [{ number: 0, html, isPainted: false }];

/** The layer on show: the newest that is painted. */
export const liveLayer = (layers: Layers): Layer => layers.findLast(({ isPainted }) => isPainted) ?? layers[0];

/** A new page document behind the one on show; one that was still being laid out gives way to it. */
export function withPage(layers: Layers, html: string): Layers {
  const newest = layers.at(-1) ?? layers[0];
  if (newest.html === html) return layers;
  return [liveLayer(layers), { number: newest.number + 1, html, isPainted: false }];
}

/** A page that is painted takes the place of all older ones. */
export function withPainted(layers: Layers, number: number): Layers {
  const [first, ...later] = layers.filter((layer) => layer.number >= number);
  return first?.number === number && !first.isPainted ? [{ ...first, isPainted: true }, ...later] : layers;
}
