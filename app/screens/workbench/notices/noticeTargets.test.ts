import { FunctionIds } from './FunctionIds';
import { checkFunctionParams, initRouterConfigs } from './noticeTargets';

const org = { id: 'o1', name: '朝阳校区' };

test.each([
  ['of an unknown kind', 'somethingNew', {}, '类型somethingNew，暂未定义'],
  ['without a kind', undefined, {}, '类型，暂未定义'],
  ['for computers', FunctionIds.SCHEDULE_CHANGED, {}, '手机端不支持显示，请前往电脑端查看'],
  ['that leaves something out', FunctionIds.ORDER_PAID_TO_PARENTS_OWNER, { orderId: '7', type: 0 }, 'type参数错误'],
])('a notice %s opens nothing and says why', (_, functionId, functionParam, message) => {
  const prepare = () => checkFunctionParams(initRouterConfigs(functionId, org).functionParamKeys, functionParam);
  expect(prepare).toThrow(new Error(message));
});
