import { together } from '#kit/dormant/together';

/** Several parts under the one name by which others know them. */
export function single(...parts: readonly object[]) {
  const Inst = parts.length === 1 ? parts[0] : together(...parts);
  return { Inst, inst: Inst };
}
