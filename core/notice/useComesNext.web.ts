import {useEffect} from 'react'
import {focusAt, type Place, placeOf} from '@/platform/focus/place'

/** What a notice offers stands at the end of the page, yet it is about what somebody has just done: the next Tab leads there, and another one back. */
export function useComesNext(notice: {current: unknown}, offer: unknown) {
  useEffect(() => {
    if (!offer) return
    let origin: Place | undefined
    const isThere = () => (notice.current as HTMLElement | null)?.contains(document.activeElement)
    function onKey(event: KeyboardEvent) {
      const element = notice.current as HTMLElement | null
      if (event.key !== 'Tab' || !element || element.closest('[inert]')) return
      const buttons = [...element.querySelectorAll<HTMLElement>('button, a[href], [tabindex="0"]')]
      if (isThere()) {
        if (!origin || document.activeElement !== buttons.at(event.shiftKey ? 0 : -1)) return
        event.preventDefault()
        focusAt(origin)
      } else if (!origin && !event.shiftKey && buttons[0]) {
        event.preventDefault()
        origin = placeOf(document.activeElement)
        buttons[0].focus()
      }
    }
    document.addEventListener('keydown', onKey)
    return () => {
      document.removeEventListener('keydown', onKey)
      if (origin && isThere()) focusAt(origin)
    }
  }, [notice, offer])
}
