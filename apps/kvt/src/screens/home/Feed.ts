import {createContext} from 'react'

/** What the page and its sections, which come later, tell each other. */
export class Feed {
  private readonly reloads = new Set<() => unknown>()

  /** `onOffline` hears of a section that found no connection. */
  constructor(readonly onOffline: () => void = () => {}) {}

  /** Has a section loaded anew when the page is pulled down. The spinner waits for those that return a promise. */
  readonly join = (reload: () => unknown) => {
    this.reloads.add(reload)
    return () => void this.reloads.delete(reload)
  }

  refresh() {
    return Promise.all([...this.reloads].map(reload => reload()))
  }
}

export const FeedContext = createContext(new Feed())
