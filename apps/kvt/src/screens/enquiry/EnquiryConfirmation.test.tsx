/*
 * Opens the confirmation page with a brochure, first offline and then online, and checks that the
 * failure is told, that the same button works afterwards and that two quick taps open one
 * brochure.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react'
import {type ConnectionState, connectivity} from '@/platform/connectivity'
import {inAppBrowser} from '@/platform/in-app-browser'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import type {Listing} from '@kvt/listings/Listing'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {EnquiryConfirmationScreen} from './EnquiryConfirmationScreen'

// Stands in for the browser, so that the test can count what would have been opened.
jest.mock('@/platform/in-app-browser', () => ({inAppBrowser: {open: jest.fn(async () => {})}}))

const listing: Listing = {id: '7', channels: ['new'], attributes: {downloadUrl: 'https://files.example/brochure.pdf'}}

test('a brochure that was asked for can still be opened once the connection is back', async () => {
  // Says that there is no connection until `mockRestore` below.
  const network = jest.spyOn(connectivity, 'fetch').mockResolvedValue({isConnected: false} as ConnectionState)
  const params = {contact: {listing, entities: [], source: 'npdp'}, withBrochure: true}
  renderInApp({EnquiryConfirmation: EnquiryConfirmationScreen}, {params, store: bookmarkMembers.newStore()})
  const open = await screen.findByRole('button', {name: 'Open the brochure'})
  fireEvent.click(open)
  expect((await screen.findByRole('alert')).textContent).toMatch('No connection')
  expect(inAppBrowser.open).not.toHaveBeenCalled()
  network.mockRestore()
  // The clock moves on a minute and then stands still. The next tap is well clear of the failed
  // one, while the two taps below fall on the same moment, of which one counts.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000)
  fireEvent.click(open)
  fireEvent.click(open)
  await waitFor(() => expect(inAppBrowser.open).toHaveBeenCalledWith('https://files.example/brochure.pdf'))
  expect(inAppBrowser.open).toHaveBeenCalledTimes(1)
  expect(screen.queryByRole('alert')).toBeNull()
})
