export * from './iterators';
export * from './PagedListStore';
export * from './RefreshLargeList';
