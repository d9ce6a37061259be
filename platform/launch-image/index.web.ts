/** The page itself shows something until the app draws. */
export function hideLaunchImage() {
  document.getElementById('launch')?.remove()
}
