// jsdom brings no types of its own; this is the little of it that the scripts use.
declare module "jsdom" {
  export class JSDOM {
    constructor(html: string, options?: { includeNodeLocations?: boolean });
    static fragment(html: string): DocumentFragment;
    readonly window: Window;
    serialize(): string;
    nodeLocation(node: Node): { startLine: number } | null | undefined;
  }
}
