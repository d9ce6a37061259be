/** Scroll bars, fields and the ground below the app look like it. */
export function tellDevice(choice: 'light' | 'dark' | 'auto') {
  document.documentElement.style.colorScheme = choice === 'auto' ? 'light dark' : choice
}
