/** What the tabs of a browser that show the same app must agree on. */
export interface Tabs {
  /** Runs the work once no other tab is at work under the same name. */
  oneAtATime<Result>(name: string, work: () => Promise<Result>): Promise<Result>
  /** Starts this tab afresh, at the place where it is. */
  startAfresh(): void
}
