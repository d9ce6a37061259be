/** How far a listing story was viewed; stored as its number. */
export enum SeenState {
  NotViewed,
  PartiallyViewed,
  CompletelyViewed,
}
