export const CommonImage = { toolBarBack: { uri: 'data:,' } };
