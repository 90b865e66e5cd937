interface TemplatePdfRequest {
  id: string;
  title: string;
  bytesOnly: true;
}

declare module "../common/surface" {
  interface Surface {
    /** Has the backend print a saved résumé in its design. */
    ceTemplatePdf: (request: TemplatePdfRequest) => Promise<{ bytes: Uint8Array<ArrayBuffer> }>;
  }
}

export {};
