export interface ShareOptions {
  url: string
  title: string
  /** The subject of an e-mail. */
  subject?: string
}

export interface ShareAnswer {
  success: boolean
  /** How the link went out. */
  message: string
}

export interface ShareSheet {
  /** Rejects when the user closes the sheet without sharing. */
  open(options: ShareOptions): Promise<ShareAnswer>
}
