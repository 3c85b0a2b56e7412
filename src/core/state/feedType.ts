/** The kinds of the community's feed, as the service names them. */
export enum FeedType {
  Featured = 'featured',
  All = 'all',
  Subscribed = 'subscribed',
}
