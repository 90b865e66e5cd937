/** Stands in for her films and stills where none can be shown. */
export function DrawnOdalie() {
  // Shapes are painted in the order they are written, so the backdrop comes first, the long hair
  // before the neck and face, and the fringe after the face it covers. The slice setting fills the
  // place without distortion and cuts off what overhangs: in a square place, 80 of the 400 units
  // go at the top and 80 at the bottom.
  return (
    <svg viewBox="0 0 240 400" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
      <path fill="#ece2d4" d="M0 0h240v400H0z" />
      <circle cx="120" cy="168" r="104" fill="#e3d5c2" />
      <path fill="#3a2a22" d="M62 176c-6-66 22-98 58-98s64 32 58 98c-3 38 8 62 12 84H50c4-22 15-46 12-84Z" />
      <path fill="#d9a384" d="M104 204h32v44c0 10-32 10-32 0Z" />
      <path fill="#e8b797" d="M82 156c0-34 16-50 38-50s38 16 38 50c0 38-18 62-38 62s-38-24-38-62Z" />
      <path fill="#3a2a22" d="M80 160c2-30 20-44 48-50 16 6 30 20 32 50 8-46-10-72-40-72s-48 26-40 72Z" />
      <path fill="#1c1b19" d="M28 400c2-90 34-134 74-146 4 22 32 22 36 0 40 12 72 56 74 146Z" />
      <path fill="#e8543f" d="M102 254c4 22 32 22 36 0l12 5c-8 36-52 36-60 0Z" />
      <g fill="none" stroke="#3a2a22" strokeWidth="3" strokeLinecap="round">
        <path d="M98 146q6-4 12 0M130 146q6-4 12 0M108 190q12 9 24 0" />
      </g>
      <g fill="#3a2a22">
        <circle cx="104" cy="158" r="3.4" />
        <circle cx="136" cy="158" r="3.4" />
      </g>
    </svg>
  );
}
