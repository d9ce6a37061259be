/** The over-the-air update service. */
export interface Updates {
  readonly isEnabled: boolean
  /** The id of the update that runs; null for the code that was installed. */
  readonly updateId: string | null
  /** True for the code that was installed. */
  readonly isEmbedded: boolean
  check(): Promise<{isAvailable: boolean}>
  download(): Promise<void>
  /** Starts the app afresh, into the downloaded update. */
  reload(): Promise<void>
}
