import {makeObservable, observable, runInAction} from 'mobx'
import {createContext} from 'react'
import {reconnected} from '@/core/network/reconnected'

/** What the page and its sections, which come later, have in common: they are loaded anew together. */
export class Feed {
  isRefreshing = false
  /** Somebody is to hear that there is no connection. */
  tellsOffline = false
  private isIncomplete = false
  private readonly reloads = new Set<() => unknown>()

  constructor() {
    makeObservable(this, {isRefreshing: observable, tellsOffline: observable})
  }

  /** Has a section loaded anew when the page is pulled down. The spinner waits for those that return a promise. */
  readonly join = (reload: () => unknown) => {
    this.reloads.add(reload)
    return () => void this.reloads.delete(reload)
  }

  readonly refresh = async () => {
    runInAction(() => {
      this.tellsOffline = false
      this.isRefreshing = true
    })
    await this.reload()
    runInAction(() => (this.isRefreshing = false))
  }

  /** A section found no connection. */
  onOffline() {
    this.isIncomplete = true
    runInAction(() => (this.tellsOffline = true))
  }

  readonly closeNotice = () => runInAction(() => (this.tellsOffline = false))

  /** What is missing comes by itself once there is a connection again. */
  readonly followConnection = () => {
    const connection = reconnected.subscribe(() => {
      if (this.isIncomplete) void this.reload()
    })
    return () => connection.unsubscribe()
  }

  private reload() {
    this.isIncomplete = false
    return Promise.all([...this.reloads].map(reload => reload()))
  }
}

export const FeedContext = createContext(new Feed())
