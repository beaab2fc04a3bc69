/** The screens by the ids under which they are opened and closed. */
export const UIID = {
  IndexView: 'IndexView',
  GameView: 'GameView',
  SettingDialog: 'SettingDialog',
  SkinDialog: 'SkinDialog',
  MatchDialog: 'MatchDialog',
  Sign: 'Sign',
  Congratulations: 'Congratulations',
  Relive: 'Relive',
  Result: 'Result',
  Ticket: 'ticket',
  DiamondResult: 'DiamondResult',
  ShowBall: 'showBall',
  Faker: 'Faker',
} as const;

export type UIID = (typeof UIID)[keyof typeof UIID];

/** Opens and closes the screens. */
export interface UICenter {
  isOpen(id: UIID): boolean;
  openUI(id: UIID): void;
  closeUI(id: UIID): void;
}
