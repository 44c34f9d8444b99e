export { AvatarView } from './AvatarView';
export { Badge } from './Badge';
export { LGButton } from './LGButton';
export { SearchBarView } from './SearchBarView';
