export interface ToastRequest {
  text: string
  /** Milliseconds. */
  duration?: number
  /** Called after the toast has gone. */
  onHide?: () => void
}

type Show = (request: ToastRequest) => void

const pages: Show[] = []

/** Shows a message on the listing page on top, whoever has it to say. */
export const ToastService = {
  /** Gives back how a page leaves: the one below it is on top then. */
  register(show: Show): () => void {
    pages.push(show)
    return () => void pages.splice(pages.indexOf(show), 1)
  },

  show(request: ToastRequest) {
    pages.at(-1)?.(request)
  },
}
