import { Toast } from '@ant-design/react-native';
import { type PickedMedia, pickFormPictures, takeFormPhoto } from '../native/pickMedia';
import { notice } from '../services/notices/notice';
import { currentLogin } from '../services/session/login';
import { offer } from '../ui/dialogs/offer';
import { run } from '../ui/loading/attempt';
import { showLoading } from '../ui/loading/loading';
import { mayTakePhoto } from '../ui/pictures/mayTakePhoto';
import { picked } from '../ui/pictures/picked';
import type { EngineServices } from './contract';

const LARGEST = 20 * 1024 * 1024;
const FORMATS = ['jpg', 'jpeg', 'png'];

function faultOf({ size, type, name }: PickedMedia) {
  if (size > LARGEST) return '图片大小不能超过20M';
  const format = type.split('/').pop() || name.split('.').pop()!;
  if (!FORMATS.includes(format.toLowerCase())) return '格式不正确，仅允许上传jpg、jpeg、png的图片';
}

/** If one picture is not acceptable, none of them is taken. */
async function pickFromAlbum(most: number) {
  const pictures = (await picked(() => pickFormPictures(most))) ?? [];
  const fault = pictures.map(faultOf).find(Boolean);
  if (fault) notice.text(fault);
  return fault ? [] : pictures;
}

const photograph = async () => ((await mayTakePhoto()) ? picked(takeFormPhoto) : []);

/** Asks for pictures of the album or a new photo, and hands over what was chosen. */
export function choosePictures(most: number, onChosen: (pictures: PickedMedia[]) => void, onlyCamera?: boolean) {
  const take = async (choice: Promise<PickedMedia[] | undefined>) => {
    const pictures = await choice;
    if (pictures?.length) onChosen(pictures);
  };
  if (onlyCamera) return void take(photograph());
  offer(['相册', '拍照'], (index) => void take(index ? photograph() : pickFromAlbum(most)));
}

/** Resolves with the addresses in the order of the pictures; with nothing unless all of them were stored. */
export async function uploadPictures(pictures: PickedMedia[], upload: EngineServices['upload']) {
  const login = currentLogin();
  let addresses: string[] = [];
  // On a weak line one of nine gets lost easily, and would cost the others.
  const storeOne = ({ uri }: PickedMedia) => upload!(uri).catch((error) => (login.isOver ? Promise.reject(error) : upload!(uri)));
  const store = async () => {
    addresses = await Promise.all(pictures.map(storeOne));
    if (!addresses.every(Boolean)) throw new Error('A picture was stored without an address');
  };
  const areStored = await run(store, showLoading('上传中···'), (error) => console.log('[forms]', error));
  if (login.isOver) return undefined;
  if (!areStored) return void notice.fail('上传失败');
  Toast.success('上传成功', 1, undefined, false);
  return addresses;
}
