import {Subject, type Observable} from 'rxjs'
import {openTexts} from './openTexts'
import type {Texts} from './types'

interface Opened {
  texts: Texts
  changed: Subject<string>
  changedElsewhere: Subject<string>
}

const opened = new Map<string, Opened>()

function open(id: string): Opened {
  const store = {texts: openTexts(id), changed: new Subject<string>(), changedElsewhere: new Subject<string>()}
  store.texts.followOtherTabs?.(key => store.changedElsewhere.next(key))
  opened.set(id, store)
  return store
}

/** A handle on a fast store of texts. All handles with one id share one store and hear each other's changes. */
export class KeyValueStore {
  private readonly texts: Texts
  private readonly changed: Subject<string>
  /** The key of every value that another tab of the browser has set or deleted. */
  readonly changesElsewhere: Observable<string>

  constructor(id = 'default') {
    const {texts, changed, changedElsewhere} = opened.get(id) ?? open(id)
    this.texts = texts
    this.changed = changed
    this.changesElsewhere = changedElsewhere
  }

  /** The key of every value that this tab has set or deleted. */
  get changes(): Observable<string> {
    return this.changed
  }

  keys(): string[] {
    return this.texts.keys()
  }

  getString(key: string): string | undefined {
    return this.texts.get(key)
  }

  contains(key: string): boolean {
    return this.texts.get(key) !== undefined
  }

  set(key: string, value: string) {
    this.texts.set(key, value)
    this.changed.next(key)
  }

  delete(key: string) {
    if (!this.contains(key)) return
    this.texts.delete(key)
    this.changed.next(key)
  }
}

/** For the login and what is the device’s own: when its user leaves, only their login goes. What they do belongs in `asyncStorage`, and goes with them. */
export const keyValueStore = new KeyValueStore()
