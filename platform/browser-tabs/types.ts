/** What the tabs of a browser that show the same app must agree on. */
export interface Tabs {
  /** Runs the work once no other tab is at work under the same name. */
  oneAtATime<Result>(name: string, work: () => Promise<Result>): Promise<Result>
  /** Until this is over, no other tab begins work under that name. It tells whether it has stored anything that they need to know. */
  holdOff(name: string, until: Promise<boolean>): void
  /** Starts this tab afresh, at the place where it is. */
  startAfresh(): void
}
