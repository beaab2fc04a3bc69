/**
 * Runs in a page before its own scripts: takes away what browsers have learnt since Safari 15.4, so that a page which
 * uses it fails here, too. The compiler knows the language's own functions; this is for those of the browser, and for
 * libraries.
 */
export function forgetWhatIsNew(): void {
  const arrays = [Array.prototype, Object.getPrototypeOf(Uint8Array.prototype)];
  const later: readonly (readonly [owners: readonly object[], names: string])[] = [
    [arrays, 'findLast findLastIndex toReversed toSorted toSpliced with'],
    [[Array, Object, Map, Promise], 'fromAsync groupBy withResolvers try'],
    [[Set.prototype], 'union intersection difference isSubsetOf isSupersetOf isDisjointFrom symmetricDifference'],
    [[CanvasRenderingContext2D.prototype], 'roundRect reset createConicGradient filter letterSpacing'],
    [[URL, AbortSignal], 'canParse parse any timeout'],
    [[Element.prototype], 'checkVisibility setHTMLUnsafe'],
    [[window], 'OffscreenCanvas CompressionStream DecompressionStream requestIdleCallback scheduler navigation'],
  ];
  for (const [owners, names] of later) {
    for (const owner of owners) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
  }
}
