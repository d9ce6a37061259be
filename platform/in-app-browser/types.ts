export interface InAppBrowser {
  /** Shows a web page over the app. */
  open(url: string): Promise<void>
}
