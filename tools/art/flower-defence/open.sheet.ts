import { fitted } from '../kit/render';
import { centred, type Piece, type Sheet } from '../kit/sheet';
import { button } from '../kit/ui/buttons';
import { icon } from '../kit/ui/icon';
import { label } from '../kit/ui/letters';
import { garden } from './cover';
import { row, sign, well } from './interface/panels';

const medal = (place: '1st' | '2nd' | '3rd'): Piece =>
  centred(fitted(icon(`${place}-place-medal`, 74), 52, 72), 52, 74);

/** What the ranking of friends draws. It runs on its own, without the game's atlases, and at the size of its canvas. */
export default {
  apart: true,
  pictures: {
    'open/assets/1.png': medal('1st'),
    'open/assets/2.png': medal('2nd'),
    'open/assets/3.png': medal('3rd'),
    // Rows: the player, a friend, and a friend to invite.
    'open/assets/bg.png': row(626, 132, 'ready'),
    'open/assets/bg1.png': row(626, 132),
    'open/assets/bg2.png': row(626, 164),
    'open/assets/btn1.png': button(136, 70, '#5fc93a'),
    'open/assets/btn2.png': centred(label(0, 0, '邀请', 29), 70, 34),
    'open/assets/headIcon.png': well('#ffd9e4', 162, 162),
    'open/assets/namebg.png': sign(220, 52),
    'open/assets/recordsIcon.png': centred(fitted(icon('trophy', 60), 60, 54), 64, 58),
    // Friends get it with their invitation.
    'open/assets/invitation.jpg': { svg: garden(500, 400, 1.2), w: 500, h: 400 },
  },
} satisfies Sheet;
