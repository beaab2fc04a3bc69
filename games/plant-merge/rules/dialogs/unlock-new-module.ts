import { Dialog } from './dialog';

/** Skills can be used from now on. */
export class UnlockNewModule extends Dialog {}
