/** What was said before the sandbox started, the newest chat last. */
export interface ChatScript {
  /** Their places in the list of people. The first one has created the chat. */
  people: number[];
  /** A chat with a name, or of more than two people, is a group. */
  name?: string;
  /** Minutes between the last line and the start. */
  minutesAgo: number;
  /** How many of the last lines only their writers have read. */
  unread?: number;
  /** Who writes what, and how many hours after the line before. */
  lines: [speaker: number, text: string, hours?: number][];
}

export const chats: ChatScript[] = [
  {
    people: [4, 5, 6, 7, 8, 9, 3],
    name: '朝阳校区教学部',
    minutesAgo: 26 * 60,
    lines: [
      [3, '各位老师，下周一开始期中复习，请把各自的复习计划发到群里。'],
      [4, '收到'],
      [7, '英语组的计划今天晚上整理好。', 1],
      [9, '物理这边先按章节过一遍，再做两套综合卷。'],
      [3, '好的，辛苦大家！/{good}', 20],
      [5, '张老师，三班的教室投影仪坏了，复习课能换到205吗？'],
      [3, '可以，205下周空着，我让前台改一下。'],
    ],
  },
  {
    people: [1, 25],
    minutesAgo: 3 * 24 * 60,
    lines: [
      [1, '唐主任，联合艺术节的场地定了吗？'],
      [25, '定了，下个月第二个周六，我们的音乐厅。'],
      [1, '太好了，我这边安排三十个孩子参加。'],
      [25, '没问题，节目单我整理好发给您。'],
    ],
  },
  {
    people: [2, 14],
    minutesAgo: 5 * 60,
    lines: [
      [2, '今天到访的家长登记了吗？'],
      [14, '登记了，上午四位，下午两位。'],
      [2, '好，资料发给咨询部。'],
    ],
  },
  {
    people: [1, 2, 3, 10],
    minutesAgo: 95,
    unread: 2,
    lines: [
      [1, '周五下午三点开月度例会，大家准备一下各自的数据。'],
      [10, '咨询部的数据已经好了。', 2],
      [2, '考勤和行政的明天给您。'],
      [3, '教学部的续班率这个月是86%，比上个月高4个点。', 3],
      [1, '很好，会上详细说说。'],
      [10, '会议室订的是大会议室。'],
      [2, '收到，我准备投影和茶水。'],
    ],
  },
  {
    people: [1, 2],
    minutesAgo: 40,
    lines: [
      [2, '王校长，新学期的排班表我发您邮箱了。', 0],
      [1, '看到了，海淀校区周末前台只有一个人，再加一个吧。', 1],
      [2, '好的，我跟梁伟商量一下。'],
      [2, '定了，周末由两位同事轮班。', 18],
      [1, '辛苦了'],
      [2, '应该的'],
    ],
  },
  {
    people: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24],
    name: '塔弗罗教育全体员工',
    minutesAgo: 25,
    unread: 3,
    lines: [
      [2, '本周六上午九点消防演练，请各校区负责人通知到每位老师。'],
      [16, '海淀校区收到。'],
      [3, '朝阳校区收到。'],
      [23, '提醒大家：报销单请在25号之前交到财务，过期顺延到下个月。', 22],
      [13, '收到，谢谢！'],
      [22, '海淀前台有一把黑色雨伞，哪位老师落下的？'],
      [18, '是我的，下班去拿。'],
    ],
  },
  {
    people: [3, 1],
    minutesAgo: 12,
    unread: 2,
    lines: [
      [3, '校长，下午有空吗？想跟您说一下新老师试讲的情况。'],
      [1, '四点以后可以。', 1],
      [3, '好的，那我四点过来。'],
      [3, '试讲的评分表我先放在您桌上了。'],
    ],
  },
];
