/** Pictures that exist twice, as a drawing and, in a folder "v2" beside it, in the second style. */
const MANAGED = /(?:^|\/)(?:img\/icons\/(?:v2\/)?zm-[a-z0-9-]+-(?:64|128)|art\/(?:v2\/)?[a-zA-Z0-9-]+)\.webp(?:\?.*)?$/;

export function isManagedArt(address: string): boolean {
  return MANAGED.test(address);
}

export function drawingAddress(address: string): string {
  return address.replace(/(^|\/)(img\/icons|art)\/v2\//, "$1$2/");
}

export function photoAddress(drawing: string): string {
  return drawing.replace(/(^|\/)(img\/icons|art)\//, "$1$2/v2/");
}
