export * from './allMenus';
export * from './page';
export * from './playlist';
export * from './playlistType';
