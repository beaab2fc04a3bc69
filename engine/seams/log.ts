/** Notes for developers who open the console. Players never read them. */
export interface Log {
  note(text: string): void;
  error(text: string, cause?: unknown): void;
}

export const consoleLog: Log = {
  note: (text) => console.info(text),
  error: (text, cause) => console.error(text, cause ?? ''),
};

/** Runs a caller's callback. What it throws is logged and stops nothing else. */
export function guarded(log: Log, what: string, run: () => void): void {
  try {
    run();
  } catch (error) {
    log.error(`${what} failed`, error);
  }
}
