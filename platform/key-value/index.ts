import {Subject, type Observable} from 'rxjs'
import {openTexts} from './openTexts'
import type {Texts} from './types'

const opened = new Map<string, {texts: Texts; changed: Subject<string>}>()

/** A handle on a fast store of texts. All handles with one id share one store and hear each other's changes. */
export class KeyValueStore {
  private readonly texts: Texts
  private readonly changed: Subject<string>

  constructor(id = 'default') {
    const store = opened.get(id) ?? {texts: openTexts(id), changed: new Subject<string>()}
    opened.set(id, store)
    this.texts = store.texts
    this.changed = store.changed
  }

  /** The key of every value that was set or deleted. */
  get changes(): Observable<string> {
    return this.changed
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

export const keyValueStore = new KeyValueStore()
