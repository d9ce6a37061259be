export interface Linking {
  /** The link that opened the app. */
  getInitialURL(): Promise<string | null>
  canOpenURL(url: string): Promise<boolean>
  openURL(url: string): Promise<void>
  /** Calls the listener with every link that reaches the running app, until the returned function is called. */
  subscribe(listener: (url: string) => void): () => void
}
