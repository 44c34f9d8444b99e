import type { FunctionGroup, Post } from '../functions';

/** Whether somebody runs an organisation, or works at the front desk, where goods arrive and are handed out. */
export const keepsWarehouse = ({ isAdmin, titles }: Post) => isAdmin || titles.some((title) => /总经理|前台/.test(title));

export const warehouseFunctions: FunctionGroup = {
  name: '仓库',
  functions: [
    { id: 'Warehouse', name: '仓库', isGranted: keepsWarehouse },
    { id: 'RegionalInventory', name: '区域库存', isGranted: keepsWarehouse },
  ],
};
