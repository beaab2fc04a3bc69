/** Pictures that the rules know by fixed numbers. */
const numbered: Readonly<Record<string, string>> = {
  'ui://5jhcbbv1n3ho44': 'title_mission',
  'ui://5jhcbbv1n3ho45': 'title_daily',
  'ui://5jhcbbv1n3ho3g': 'ui/well',
  'ui://5jhcbbv1n3ho3h': 'ui/well-1',
  'ui://5jhcbbv1n3ho3i': 'ui/well-2',
  'ui://5jhcbbv1n3ho3j': 'ui/well-3',
  'ui://5jhcbbv1n3ho3k': 'ui/well-4',
};

/** The picture at an address such as "ui://game/icon2". */
export const pictureAt = (address: string): string =>
  numbered[address] ?? address.replace(/^ui:\/\/(game|garden)\//, '');
