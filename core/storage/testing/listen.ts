import type {Observable} from 'rxjs'

/** All that a stream has told so far. */
export function listen<T>(stream: Observable<T>) {
  const heard: (T | 'failed' | 'ended')[] = []
  stream.subscribe({next: value => heard.push(value), error: () => heard.push('failed'), complete: () => heard.push('ended')})
  return heard
}
