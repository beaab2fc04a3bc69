/*
 * Connects the host to the stage and the views. The constructor builds one of each view around a
 * shared stage, then listens for messages and runs the command that each one names. Views are kept
 * between commands, and 'close' takes what they have put on the stage away, while the stage goes
 * on drawing frames.
 */
import { Def } from './def';
import { Stage } from './engine/stage';
import type { OpenDataHost, OpenDataMessage } from './host';
import { Utils } from './utils';
import { Beyond } from './view/beyond';
import { InviteFriends } from './view/friend/invite-friends';
import { FriendRank } from './view/rank/friend-rank';
import { GroupRank } from './view/rank/group-rank';
import { RecordsRank } from './view/records/records-rank';
import { settledRank } from './view/settled/settled-rank';

type Command = (message: OpenDataMessage) => void;

/** Draws what the game asks for. */
export class Main {
  readonly stage: Stage;
  private readonly commands: ReadonlyMap<string, Command>;

  constructor(host: OpenDataHost) {
    const def = new Def(host);
    // The stage draws its first frame at once, still empty.
    this.stage = new Stage(host.sharedCanvas, host);
    const around = { def, stage: this.stage, utils: new Utils(def) };
    const friends = new FriendRank(around);
    const group = new GroupRank(around);
    const beyond = new Beyond(around);
    const invitations = new InviteFriends(around);
    const settled = new settledRank(around);
    const records = new RecordsRank(around);
    this.commands = new Map<string, Command>([
      ['openrank', ({ top = 0 }) => friends.show(top)],
      ['showGroupRank', ({ top = 0 }) => group.show(top)],
      ['beyond', ({ value = 0, top = 0 }) => beyond.show(value, top)],
      ['guessWechatFriend', ({ top = 0 }) => invitations.show(top)],
      ['settledRank', ({ top = 0 }) => settled.show(top)],
      ['recordRank', ({ top = 0 }) => records.show(top)],
      ['close', () => this.stage.destroy()],
    ]);
    // The stage takes the canvas's present size before the command runs. A command that isn't in
    // the map does nothing more.
    host.onMessage((message) => {
      this.stage.fit();
      this.commands.get(message.command)?.(message);
    });
    host.getUserInfo({
      openIdList: ['selfOpenId'],
      lang: 'zh_CN',
      // The answer may come after the first command. Without an entry in it, myUserInfo stays as
      // it was.
      success: ({ data }) => {
        if (data?.[0]) def.myUserInfo = data[0];
      },
    });
  }
}
