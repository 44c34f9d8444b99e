export { JSONParse, PropEq } from './data';
export { NumberConverter } from './NumberConverter';
export { RegExp } from './RegExp';
export { Time } from './Time';
export { Qiniu, UploadFile } from './uploads';
