import { component } from '#engine/layout/component';
import { pictures, texts } from '../../pages/components/nodes';

// Plant-card face, shared by the mystery window, the card windows and the garden scene

export class fui_winCard extends component({
  size: [100, 100],
  root: [...pictures('bg', 'n48', 'card_icon'), ...texts('card_name'), ...pictures('star_list', 'n42', 'type_icon')],
  pages: { c1: [] },
}) {}
