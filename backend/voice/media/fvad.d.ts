declare module "@echogarden/fvad-wasm" {
  interface VoiceDetector {
    HEAP16: Int16Array;
    _malloc(bytes: number): number;
    _fvad_new(): number;
    _fvad_free(detector: number): void;
    /** 0 (lets much pass for speech) to 3. */
    _fvad_set_mode(detector: number, mode: number): number;
    _fvad_set_sample_rate(detector: number, rate: number): number;
    /** 1: speech, 0: none, -1: not 10, 20 or 30 ms. */
    _fvad_process(detector: number, sound: number, samples: number): number;
  }
  export default function load(): Promise<VoiceDetector>;
}
