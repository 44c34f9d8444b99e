/** How parents come to visit. One is not offered any more; old visits still name it. */
export const visitChannels = ['朋友介绍', '校门口咨询', '线上广告', '电话来访', '地推传单'].map((name, index) => ({
  id: `channel${index + 1}`,
  name,
  isVisible: name !== '地推传单',
}));
