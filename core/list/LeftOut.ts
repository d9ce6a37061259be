import {whenIdle} from '@/platform/idle'

/** A list that hasn't moved for so long is being read. */
const REST_MS = 1000

/**
 * What browsers leave out of a long list to scroll it fast, they leave out for screen readers, too. While the list rests it comes into the
 * page, a row at a time.
 */
export class LeftOut {
  private readonly brought = new Set<HTMLElement>()
  private timer = 0
  private isResting = false
  private list?: HTMLElement

  /** Until it is told to stop. */
  follow(list: HTMLElement) {
    this.list = list
    return () => {
      this.isResting = false
      clearTimeout(this.timer)
    }
  }

  /** The list has moved, or there is more of it. */
  readonly wait = () => {
    clearTimeout(this.timer)
    this.timer = window.setTimeout(() => {
      this.isResting = true
      this.bring()
    }, REST_MS)
  }

  /** Somebody moves it by hand: all that is far away would cost time with every frame. */
  readonly leave = () => {
    this.isResting = false
    for (const element of this.brought) element.style.contentVisibility = 'auto'
    this.brought.clear()
    this.wait()
  }

  private readonly bring = () => {
    const next = this.isResting && this.list?.querySelector<HTMLElement>('[style*="content-visibility: auto"]')
    if (!next) return
    next.style.contentVisibility = 'visible'
    this.brought.add(next)
    whenIdle(this.bring)
  }
}
