import type { ProfileTeam } from '../../src/features/auth/data/profile';

const NAMES = [
  'Anıttepe Spor',
  'Boğaz Yıldızı',
  'Kordon Gücü',
  'Uludağ Kartalları',
  'Karadeniz Fırtınası',
  'Takım tutmuyorum',
];

export const TEAMS: ProfileTeam[] = NAMES.map((name, index) => ({ teamId: index + 1, name }));
