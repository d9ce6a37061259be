import {filter, map, merge, startWith, type Observable} from 'rxjs'
import type {KeyValueStore} from '@/platform/key-value'

/** One value of the fast store. Nothing is kept here: who changes the key by other ways is heard as well, another tab included. */
export abstract class MMKVRecord<Value, Read = Value> {
  constructor(
    protected readonly mmkv: KeyValueStore,
    readonly key: string,
  ) {}

  abstract get(): Read

  abstract set(value: Value): void

  exist(): boolean {
    return this.mmkv.contains(this.key)
  }

  delete(): void {
    this.mmkv.delete(this.key)
  }

  /** The value now and after every change; equal values may follow each other. */
  observe(): Observable<Read> {
    return this.follow(() => this.get())
  }

  observeExist(): Observable<boolean> {
    return this.follow(() => this.exist())
  }

  private follow<Result>(read: () => Result): Observable<Result> {
    return merge(this.mmkv.changes, this.mmkv.changesElsewhere).pipe(
      filter(key => key === this.key),
      startWith(this.key),
      map(read),
    )
  }
}
