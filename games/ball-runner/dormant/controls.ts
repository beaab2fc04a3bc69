// What each screen does, by the name of its class.
export { CongratulationsControl } from '../pages/congratulations-control';
export { DiamondResultControl } from '../pages/diamond-result-control';
export { FakerControl } from '../pages/faker-control';
export { GameViewControl } from '../pages/game-view-control';
export { IndexControl } from '../pages/index-control';
export { MatchControl } from '../pages/match-control';
export { ReliveControl } from '../pages/relive-control';
export { ResultControl } from '../pages/result-control';
export { SettingControl } from '../pages/setting-control';
export { ShowBallControl } from '../pages/show-ball-control';
export { SignControl } from '../pages/sign-control';
export { SkinBallTabConrol } from '../pages/skin-ball-tab-conrol';
export { SkinControl } from '../pages/skin-control';
export { TicketControl } from '../pages/ticket-control';
