export * from './CountLine';
export * from './iterators';
export * from './ListPage';
export * from './ListStore';
export * from './ListTabsStore';
export * from './PagedListStore';
export * from './PlainListStore';
export { RefreshLargeList } from './RefreshLargeList';
export * from './Selection';
