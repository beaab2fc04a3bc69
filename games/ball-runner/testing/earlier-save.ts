/** What a player's storage held before the shared kit kept records and debts. Some winnings were on their way. */
export const earlierSave = {
  now: 1767586546571,
  texts: {
    ballRunnerOwed: '{"record":45,"exceed":45,"diamonds":12,"awards":100,"runs":1}',
    packData:
      '{"diamond":2283,"playCount":40,"signCount":6,"IsNewData":"x","record":41,"skinUnlocks":[0,1,3,31,36,35,7],"videoNums":[0,0,0,0,0,1,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,1,0,1,0,0,0],"skinIndex":7,"showSkinIndex":6,"isMusicOn":true,"isSoundOn":true,"isVibrateOn":true,"bgSkinIndex":0,"rank":0,"signLastTimes":"2026015","loginTime":1767585600000,"loginId":3,"diamondTickets":0,"lastTicketTime":1767585600000,"ticketVideos":0,"lastTicketVideso":1767585600000,"trailIndex":8,"trailSkinUnlocks":[0,12,8],"trailVideoNums":[0,0,0,0,0,0,0,0,3,2,0,0,0,0,0,0,0,0],"sceneIndex":0,"sceneUnlocks":[0,4],"reLiveCount":30,"genre":10,"fakerTime":"2026015","fakerCount":5,"miniProgram":0}',
    version: '121',
    IsNewData: '1',
  },
};
