/** Document ids of the CMS: the menus name the pages by them. */
export const PAGE_IDS = {
  homeMobile: 'pgHomeMob8Rk2Vx5Tq1L',
  homeWeb: 'pgHomeWeb4Nz7Wc3Yf9D',
  recordingsMobile: 'pgRecsMob6Jb1Hs8Gp2K',
  recordingsWeb: 'pgRecsWeb3Xm5Qd7Lt4R',
  moviesAndSeries: 'pgFilmsSr9Vw2Bn6Zk8C',
  documentaries: 'pgDocument1Fy4Tj7Px3M',
  freeSport: 'pgFreeSprt5Lc8Rg2Kv6N',
  settings: 'pgSettings7Qh3Wz9Db1S',
  watchTvTablet: 'pgWatchTab2Mk6Xf4Jr8T',
  watchTvWeb: 'pgWatchWeb8Gn1Cp5Vt3L',
  voyo: 'pgPartVoyo4Zs7Hq2Ny9B',
  canalPlus: 'pgPartCanP6Dw3Kx8Fm1J',
} as const;
