import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {ConnectionError} from '@/core/network/errors'
import type {Listing} from '@kvt/listings/Listing'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {queryUserAccount} from '@kvt/user/account'
import {userMembers} from '@kvt/user/useUser'
import {ReportListing} from './ReportListing'

jest.mock('@kvt/user/account')

test('who proved on the way who they are writes their report, also while their account can’t be had', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(queryUserAccount).mockRejectedValue(new ConnectionError())
  const store = userMembers.newStore()
  const {gate} = userMembers.of(store)
  const listing = {id: '7', listers: [{id: 'a1'}]} as Listing
  const {opened} = renderInApp(<ReportListing listing={listing} onNotice={() => {}} />, {store})
  fireEvent.click(screen.getByRole('button', {name: 'Report this listing'}))
  await waitFor(() => expect(opened()).toMatchObject([{name: 'Gating', params: {screen: 'VerifyEmail'}}]))
  await act(async () => {
    login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
    gate.pass('otp')
    gate.close()
  })
  await screen.findByRole('dialog')
  await act(() => login.end())
})
