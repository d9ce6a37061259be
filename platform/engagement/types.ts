export interface ContentCard {
  id: string
  title?: string
  /** Seconds since the epoch. */
  created: number
  extras?: Record<string, string>
}

/** The service that sends people messages and cards. */
export interface Engagement {
  readonly calls: {operation: string; values: string[]}[]
  /** What the service calls this installation. */
  getInstallTrackingId(): Promise<string>
  changeUser(userId: string): void
  /** A further name for the current user's profile. */
  addAlias(alias: string, label: string): void
  setEmail(email: string): void
  /** A fact of the current user, which messages may go by. */
  setAttribute(name: string, value: string): void
  /** One of several values. */
  addToAttribute(name: string, value: string): void
  removeFromAttribute(name: string, value: string): void
  /** What there is of the push message that opened the app. */
  getInitialPushPayload(): Promise<{url?: string} | null>
  /** By which it reaches this device; none where it can't. */
  getNotificationToken(): Promise<string | undefined>
  getContentCards(): Promise<ContentCard[]>
  /** Hands over the new list at every change, until the returned function is called. */
  onContentCardsUpdated(listener: (cards: ContentCard[]) => void): () => void
}
