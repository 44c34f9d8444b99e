import { showLayer } from '../../../ui/views/AnchoredLayer';
import { NamePrompt } from '../../../ui/views/NamePrompt';

/** What no file name may contain. */
export const fileNameReg = /[/\\|<>":*?]/;

function check(name: string) {
  if (!name.trim()) return '文件名称不能为空';
  return fileNameReg.test(name) ? '非法文件名称' : undefined;
}

export const askFileName = (name: string, onConfirm: (name: string) => Promise<boolean>) =>
  showLayer((close) => (
    <NamePrompt title="重命名" placeholder="请输入文件夹名称" name={name} check={check} onClose={close} onConfirm={onConfirm} />
  ));
