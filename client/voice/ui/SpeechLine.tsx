import "./speech-line.css";

/** Both voices as bars that the engine moves through the page's style variables, without a render. */
export const SpeechLine = () => (
  <div className="zmv-line" aria-hidden="true">
    <i />
    <i />
  </div>
);
