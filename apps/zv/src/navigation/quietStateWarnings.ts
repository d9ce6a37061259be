// Routes carry view models and callbacks, and their state is never stored: the library's warnings about both say nothing here.
const EXPECTED = [
  'Non-serializable values were found in the navigation state',
  'Found screens with the same name nested inside one another',
]

if (__DEV__) {
  const warn = console.warn
  console.warn = (...message: unknown[]) => {
    if (!EXPECTED.some(start => String(message[0]).startsWith(start))) warn(...message)
  }
}
