import { routes as chat } from './chat/routes';
import { routes as chatSearch } from './chat-search/routes';
import { routes as documents } from './documents/routes';
import { routes as groups } from './groups/routes';
import { routes as notices } from './notices/routes';
import { routes as scanner } from './scanner/routes';

export const routes = [chat, chatSearch, documents, groups, notices, scanner];
