/** What no player of the box reaches is a module of its own. The one call that fetches it stands here. */
export const fetchModule = () => import('../dormant');

type RoomsModule = Awaited<ReturnType<typeof fetchModule>>;
export type RoomsPage = InstanceType<RoomsModule['RoomsPage']>;
export type RoomsHost = ConstructorParameters<RoomsModule['RoomsPage']>[3];
