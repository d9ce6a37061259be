import {act, renderHook, screen, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Text} from 'react-native'
import {initializeI18n} from '@/core/i18n/older/t'
import {StoreContext} from '@/core/store/StoreContext'
import type {AlertProps} from '@zv/kit/overlays/alert/types'
import {renderInKit} from '@zv/kit/testing/renderInKit'
import {useAlertDialog} from '../hooks/useAlertDialog'
import {useFormatText} from '../hooks/useFormatText'
import {useLocale} from '../hooks/useLocale'
import {coreMembers} from '../store/AppStore'
import {AlertProvider} from './AlertProvider'
import {TranslationProvider} from './TranslationProvider'

const mockDrawn: AlertProps[] = []
jest.mock('@zv/kit/overlays/alert/Alert', () => ({
  Alert: (props: AlertProps) => {
    mockDrawn.push(props)
    return null
  },
}))

test('a dialog keeps its content while it slides away, and drops it when it does not slide', async () => {
  expect(() => renderHook(useAlertDialog)).toThrow('useAlertDialog must be used within a AlertProvider.')
  const {result} = renderHook(useAlertDialog, {wrapper: AlertProvider})
  const seen = async (work: () => void) => {
    await act(async () => work())
    await waitFor(() => expect(mockDrawn.length).toBeGreaterThan(0))
    return mockDrawn.at(-1)
  }
  const {show, dismiss} = result.current
  expect(await seen(() => show({title: 'One'}))).toEqual({title: 'One', visible: true, onBack: dismiss})
  expect(await seen(dismiss)).toEqual({title: 'One', visible: false, onBack: dismiss})
  expect(await seen(() => show({title: 'Two', withAnimation: false}))).toMatchObject({title: 'Two', visible: true})
  expect(await seen(dismiss)).toEqual({visible: false, onBack: dismiss})
})

async function inApp(locale: 'en-SG' | 'th-TH') {
  await initializeI18n(locale)
  const store = coreMembers.newStore()
  store.appState.locale = locale
  const wrapper = ({children}: {children: ReactNode}) => (
    <StoreContext value={store}>
      <TranslationProvider>{children}</TranslationProvider>
    </StoreContext>
  )
  return {store, wrapper}
}

test('another language reaches the screens once its texts are there', async () => {
  const {store, wrapper} = await inApp('en-SG')
  const {result} = renderHook(useLocale, {wrapper})
  const texts: string[] = [result.current.t('done')]
  await act(() => result.current.updateLocale('th-TH'))
  texts.push(result.current.t('done'))
  expect([texts, result.current.currentLocale, store.appState.language]).toEqual([['Done', 'เสร็จสิ้น'], 'th-TH', 'th'])
  expect(document.documentElement.lang).toBe('th')
})

test.each([
  ['Call 9123 4567 now', 'Call 9123.... now', '91234567'],
  ['Two\nlines, wa.me/6591234567', 'Two\nlines, 659123....', '6591234567'],
  ['Write to a91234567@b.example', 'Write to a91234567@b.example', undefined],
])('%j hides the end of its number', async (content, shown, number) => {
  const {wrapper: Wrapper} = await inApp('en-SG')
  const action = jest.fn()
  const Shown = () => <Text testID="text">{useFormatText().replacePhoneText({content, action})}</Text>
  renderInKit(
    <Wrapper>
      <Shown />
    </Wrapper>,
  )
  const text = screen.getByTestId('text')
  expect(text.textContent?.replace(/[\uE000-\uF8FF]/g, '')).toBe(shown)
  if (number) screen.getByText(/\.\.\.\./).click()
  expect(action.mock.calls.flat()).toEqual(number ? [number] : [])
})
