import {act, cleanup, renderHook} from '@testing-library/react'

const device = {isDark: false, listeners: new Set<(event: {matches: boolean}) => void>()}
const query = {
  get matches() {
    return device.isDark
  },
  addListener: (listener: () => void) => device.listeners.add(listener),
  removeListener: (listener: () => void) => device.listeners.delete(listener),
}

function turn(isDark: boolean) {
  device.isDark = isDark
  for (const listener of device.listeners) listener({matches: isDark})
}

/** The app as it starts anew on this device. */
async function start() {
  cleanup()
  Object.assign(globalThis, {matchMedia: () => query})
  const {startTheme, ThemeProvider, useTheme} = await import('./theme')
  startTheme()
  const {result} = renderHook(useTheme, {wrapper: ThemeProvider})
  return () => result.current
}

test('a dark device alone changes nothing; who follows it gets its theme, until they switch', async () => {
  turn(true)
  let theme = await start()
  expect(theme()).toMatchObject({isDarkMode: false, useDeviceSettings: false})
  act(() => theme().deviceSettingsOnChange())
  expect(theme()).toMatchObject({isDarkMode: true, useDeviceSettings: true})

  theme = await start()
  act(() => turn(false))
  expect(theme()).toMatchObject({isDarkMode: false, useDeviceSettings: true})
  act(() => theme().switchTheme())
  expect(theme()).toMatchObject({isDarkMode: true, useDeviceSettings: false})
  theme = await start()
  expect(theme()).toMatchObject({isDarkMode: true, useDeviceSettings: false})
})
