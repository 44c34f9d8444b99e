import { FriendApi } from './FriendApi';
import { meetMember, memberOf } from './people';

test('whoever changes their name has the new one as soon as a conversation says so, but only as the platform knows it', async () => {
  globalThis.userInfo = { userId: 'u1' } as typeof userInfo;
  const platform = jest.spyOn(FriendApi, 'searchUser');
  const meetAs = async (claimed: string, name: string) => {
    platform.mockResolvedValue({ id: 'u2', name, friend: true });
    const conversation = { memberInfo: [{ id: 'u2', name: claimed }] };
    await meetMember(conversation, 'u2');
    return memberOf(conversation, 'u2').name;
  };
  expect(await meetAs('李明', '李明')).toBe('李明');
  expect(await meetAs('李明华', '李明华')).toBe('李明华');
  expect(await meetAs('王静', '李明华')).toBe('李明华');
  expect(platform).toHaveBeenCalledTimes(3);
});

test('whom the platform no longer finds, or names without a name, keeps the name that the conversation has', async () => {
  const platform = jest.spyOn(FriendApi, 'searchUser');
  for (const [id, found] of Object.entries({ u3: null, u4: { id: 'u4', name: '', friend: false } })) {
    platform.mockResolvedValue(found);
    const conversation = { memberInfo: [{ id, name: '王静' }] };
    await meetMember(conversation, id);
    expect(memberOf(conversation, id).name).toBe('王静');
  }
});
