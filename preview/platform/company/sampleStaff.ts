import { sampleUser } from '../../host/sampleUser';

/** The people of the signed-in user's garage, the user first. */
export const sampleStaff = [
  { userId: sampleUser.userId ?? '', userName: sampleUser.userName ?? '' },
  { userId: 'U1002', userName: '李美玲' },
  { userId: 'U1003', userName: '王建国' },
  { userId: 'U1004', userName: '阿强 & 徒弟' },
];

/** Where a garage's work comes from. */
export const sampleChannels = [
  { channelId: 'CH01', displayName: '平安产险' },
  { channelId: 'CH02', displayName: '人保 & 太保联合定损' },
  { channelId: 'CH03', displayName: '门店自修' },
];
