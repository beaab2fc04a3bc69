import { component } from '#engine/layout/component';
import { pictures, texts } from './nodes';

// Loading screen

export class fui_loadingscene extends component({
  size: [100, 100],
  root: [
    ...pictures('n16', 'n14', 'n18', 'n19', 'n20', 'n21', 'n22'),
    ...texts('txt_loading'),
    ...pictures('n23', 'n15'),
    ...texts('t_d'),
  ],
}) {}
