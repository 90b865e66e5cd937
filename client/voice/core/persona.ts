/** Changes with the films, so that no browser shows an old take. */
export const ZMV_TAKE = "20260920-desk";

/** The address of one of Odalie's films or pictures. */
export const zmvMedia = (path: string) => `${path}?v=${ZMV_TAKE}`;

/** Read to screen readers while the microphone is muted. */
export const ZMV_MUTED_HINT = "Your microphone is off. She is still there.";
