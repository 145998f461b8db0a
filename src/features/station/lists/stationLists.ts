/** The station's lists. Each is cached as the short list of a tab and, page by page, as the full list. */
export type StationListName =
  | 'StationReceiveLike'
  | 'StationReceiveRating'
  | 'StationSendLike'
  | 'StationSendRating'
  | 'StationProfileView';

export type StationMoreListName = `${StationListName}More`;
