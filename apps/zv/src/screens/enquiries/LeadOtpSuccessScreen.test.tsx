import 'fake-indexeddb/auto'
import {act, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {ROUTES} from '@zv/base/routes/routes'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {loadLeadOtpSuccessScreen} from './LeadOtpSuccessScreen'

test.each([
  ['after a moment', () => {}],
  ['sooner for who goes back', () => TopLevelNavigationService.navigationRef.goBack()],
])('the lead goes on once, %s', async (_, leave) => {
  const onSuccessLogin = jest.fn()
  const LEAD_OTP_SUCCESS_SCREEN = await loadLeadOtpSuccessScreen()
  const {opened} = await renderInApp({HOME: () => <Text>Here I was</Text>, LEAD_OTP_SUCCESS_SCREEN})
  jest.useFakeTimers()
  const {commonActions, dispatch} = TopLevelNavigationService
  act(() => dispatch(commonActions.navigate(ROUTES.LEAD_OTP_SUCCESS_SCREEN, {leadType: 'Call', handlers: {onSuccessLogin}})))
  expect(screen.getByText('We’re starting your call.')).toBeTruthy()
  expect(onSuccessLogin).not.toHaveBeenCalled()
  await act(async () => leave())
  await act(async () => jest.advanceTimersByTime(5000))
  expect(onSuccessLogin).toHaveBeenCalledTimes(1)
  expect(opened()).toEqual([])
  jest.useRealTimers()
})
