/*
 * Keeps one activity and lets its wheel stand in front of the daily one: whether it is open is
 * asked at the moment of a Show, not once at the start. A timer waits for a quiet moment to open
 * the wheel unasked, then removes itself.
 */
import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import { around } from '#kit/dormant/hear';
import { GUIDE_DATANAME } from '../../pages/guide/guide-stage';
import type { TankMerge } from '../../tank-merge';
import { Activity } from './activity';
import { UILuckyWheel_51Activity } from './ui-lucky-wheel-51-activity';

/** While there is an activity, its wheel takes the place of the daily one, and opens by itself once. */
export function openActivity(
  engine: Engine,
  { game, Screens: screens }: { readonly game: TankMerge; readonly Screens: Screens },
  login: ConstructorParameters<typeof Activity>[1],
): Activity {
  const activity = new Activity(game, login);
  const show = (): void => new UILuckyWheel_51Activity({ engine, game, screens }, activity).AddUI();
  around(game.ui.UILuckyWheel, 'Show', (go) => (activity.isOpen ? show() : go()));
  engine.timers.everySteps(activity, 1, () => {
    // An unmet condition merely puts the opening off to a later step, as the timer stays.
    if (!activity.isOpen || game.data.GetCustomData(GUIDE_DATANAME) <= 1 || screens.in('dialog').length > 0) return;
    engine.timers.clear(activity);
    show();
  });
  return activity;
}
