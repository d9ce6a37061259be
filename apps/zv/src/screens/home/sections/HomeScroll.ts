import {createContext} from 'react'

/** Calls those who want to know how far the page has moved. */
export class HomeScroll {
  private readonly listeners = new Set<() => void>()

  readonly tell = () => this.listeners.forEach(listener => listener())

  /** Until the returned function is called. */
  subscribe(listener: () => void) {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }
}

export const HomeScrollContext = createContext(new HomeScroll())
