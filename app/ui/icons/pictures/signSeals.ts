import { seal } from '../marks/stamps';

export const signed = seal('已签约', '#FF9A3D');
export const unsigned = seal('未签约', '#B4BCC8');
