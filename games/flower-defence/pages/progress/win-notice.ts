/*
 * Lists the notices, a paragraph to a row, next to a gem reward that can be taken here. Show()
 * reads game.news afresh: whether the reward is still open picks the page and the words after the
 * amount, and the notices are measured before the list asks for their heights.
 */
import { Label } from '#engine/controls/label';
import { fui_render_notice, fui_winnotice } from '../components/notice';
import { paragraph } from '../pieces';
import { type Around, WindowBase } from '../window-base';

/** Above and below each paragraph. */
const AIR = 8;

/** What the operators have to say. */
export class WinNotice extends WindowBase<undefined, typeof fui_winnotice> {
  constructor(around: Around) {
    super(around, fui_winnotice);
    const { game } = this;
    const { btn_close, btn_get, btn_sure } = this.parts;
    btn_close.onTap(() => this.Hide());
    btn_sure.onTap(() => this.Hide());
    btn_get.onTap(() => {
      if (game.news.hasReward) game.news.getReward();
      else game.notice.show('重复领取');
      this.Hide();
    });
  }

  override Show(): void {
    super.Show(undefined);
    const { hasReward, notices, reward } = this.game.news;
    const { c1, label_gem, list } = this.parts;
    c1.page = Number(!hasReward);
    label_gem.text = `X${reward}${hasReward ? '' : ' （已领取）'}`;
    const heights = notices.map((text) => this.heightOf(text));
    list.show(
      fui_render_notice,
      notices.length,
      ({ parts }, index) => {
        parts.label_text.text = notices[index]!;
      },
      (index) => heights[index]!,
    );
  }

  /**
   * Lays the text out in a throwaway label as wide as the list and reads its height: a text 100
   * high makes a row of 116. The label serves for measuring alone, so it is destroyed before
   * returning.
   */
  private heightOf(text: string): number {
    const label = new Label(paragraph, text);
    label.fit(this.parts.list.wide, 0);
    const height = label.textHeight + 2 * AIR;
    label.destroy({ children: true });
    return height;
  }
}
