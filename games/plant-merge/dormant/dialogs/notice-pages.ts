/*
 * Builds the small panels that show an icon, a few words and at most one further button. The
 * subclasses turn their dialog into a Notice, and NoticePage fills the common layout with it. What
 * a button does is left to the dialog.
 */
import type { Engine } from '#engine/engine';
import { DialogPage } from '../../pages/dialog-page';
import { above, close, main, page, panel, print } from '../../pages/pieces';
import type { Dialog } from '../../rules/dialogs/dialog';
import type * as notices from './notices';
import type { SubscribeSkillDialog } from './subscribe-skill-dialog';

/**
 * A function and not a fixed layout, because the title is part of the panel when it is laid out.
 * Icon and text are filled in later, through the built parts.
 */
const note = (title: string) =>
  page([
    above(170, [
      panel({ title, guest: 'tur_10302', height: 330 }, [
        { k: 'img', id: 'icon', whole: 'middle', box: { cx: 0, t: 62, w: 110, h: 110 } },
        { k: 'txt', id: 'text', size: 30, wrap: true, ...print, box: { l: 40, r: 40, t: 180, b: 40 } },
      ]),
    ]),
    main('okBtn', 'green', ''),
    close('closeBtn'),
  ]);

interface Notice {
  readonly title: string;
  readonly icon: string;
  readonly text: string;
  /** What can be done besides closing. */
  readonly next?: { readonly label: string; act(): void };
}

/** A few words on a small panel. */
class NoticePage<D extends Dialog> extends DialogPage<D, ReturnType<typeof note>> {
  constructor(engine: Engine, dialog: D, { icon, next, text, title }: Notice) {
    super(engine, dialog, note(title));
    const { parts } = this;
    parts['panel/icon'].src = icon;
    parts['panel/text'].text = text;
    // The button is part of each layout and is only hidden where there is nothing further to do.
    // Its label is then empty and its tap does nothing.
    parts.okBtn.visible = next !== undefined;
    parts.okBtn.text = next?.label ?? '';
    parts.okBtn.onTap(() => next?.act());
  }
}

export class TianFuAlertPage extends NoticePage<notices.TianFuAlertDialog> {
  constructor(engine: Engine, dialog: notices.TianFuAlertDialog) {
    // Read from the parameter, since `this` can't be used before super. The value brings its own
    // sign and percent mark: 30 becomes "+30%". Without a talent the description is left out and
    // the value is "0%".
    const { talent, value } = dialog;
    super(engine, dialog, { title: '获得天赋', icon: `main/${talent?.icon}`, text: `${talent?.des ?? ''} ${value}` });
  }
}

export class ShareFailPage extends NoticePage<notices.ShareFailDialog> {
  constructor(engine: Engine, dialog: notices.ShareFailDialog) {
    // Closing with '1' marks another try, so the dialog doesn't tell its handler that sharing
    // failed. Closing in other ways does tell it.
    const next = { label: '再试一次', act: () => dialog.close('1') };
    super(engine, dialog, { title: '分享失败', icon: 'icon/friends', text: dialog.message, next });
  }
}

export class AddMiniProgramPage extends NoticePage<notices.AddMiniProgramDialog> {
  constructor(engine: Engine, dialog: notices.AddMiniProgramDialog) {
    super(engine, dialog, { title: '收藏游戏', icon: 'icon/gift', text: '收藏这个页面，下次一点就能回到花园' });
  }
}

export class AddProgramAlertPage extends NoticePage<notices.AddProgramAlertDialog> {
  constructor(engine: Engine, dialog: notices.AddProgramAlertDialog) {
    // Only announces the uses. They are added when the dialog closes, so this number is a promise
    // until then.
    super(engine, dialog, { title: '获得技能', icon: 'main/vupra_icon_4', text: `所有技能 +${dialog.rewardCount}` });
  }
}

export class SubscribeSkillPage extends NoticePage<SubscribeSkillDialog> {
  constructor(engine: Engine, dialog: SubscribeSkillDialog) {
    // The tap doesn't close the page. The dialog closes itself once the subscription is accepted,
    // and stays open for another try otherwise.
    const next = { label: '订阅', act: () => dialog.onBtnClick() };
    super(engine, dialog, { title: '订阅有礼', icon: 'icon/gift', text: '订阅后所有技能 +2', next });
  }
}
