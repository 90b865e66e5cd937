/*
 * Stacks a picture, its overlay and a caption in one figure, all taken from a single scene. It
 * holds no state: `play` and `small` become class names, and the camera's move goes out as
 * `data-move` and `--focus-point`.
 */
import { classNames } from "../../../common/class-names";
import { type Scene, zmegImg } from "../guide";
import { ZmegOverlay } from "./ZmegOverlay";

interface Props {
  scene: Scene;
  /** The camera moves. */
  play?: boolean;
  /**
   * Changes `sizes` and the fallback `src`; both widths stay in `srcSet`, so the browser still
   * picks.
   */
  small?: boolean;
  caption?: boolean;
  /** Loads its picture at once instead of when it comes near. */
  eager?: boolean;
}

/** A picture with what is written over it. */
export function ZmegScene({ scene, play, small, caption = true, eager }: Props) {
  const { image, animation, overlay, message } = scene;
  // Percent of the frame: [38, 46] becomes `38% 46%`.
  const [x, y] = animation.focus;
  return (
    <figure className={classNames("zmeg-scene", play && "playing", small && "small")}>
      <img
        loading={eager ? "eager" : "lazy"}
        decoding="async"
        sizes={small ? "(max-width: 700px) 92vw, 420px" : "(max-width: 900px) 92vw, 760px"}
        srcSet={`${zmegImg(image, true)} 720w, ${zmegImg(image)} 1280w`}
        src={zmegImg(image, small)}
        alt=""
        data-move={animation.kind}
        style={{ "--focus-point": `${x}% ${y}%` }}
      />
      <ZmegOverlay overlay={overlay} />
      {caption && (
        <figcaption>
          <span>{message}</span>
        </figcaption>
      )}
    </figure>
  );
}
