import { fileToBase64 } from "../common/files";

/** The largest résumé file that the backend reads. */
export const CE_MAX_UPLOAD = 8 * 1_048_576;

export const ceFileToBase64 = (file: Blob): Promise<string> => fileToBase64(file, "The file couldn't be opened.");
