/** What Node brings along and its types leave to those of a page. */
declare namespace WebAssembly {
  interface Module {
    readonly [Symbol.toStringTag]: string;
  }
  function compile(program: Uint8Array): Promise<Module>;
  function instantiate(program: Module, imports: object): Promise<object>;
}
