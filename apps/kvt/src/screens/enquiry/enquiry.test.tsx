import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {sendLead} from '@kvt/listings/contact/captureLead'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/renderInApp'
import type {Account} from '@kvt/user/account'
import {EnquiryScreen} from './EnquiryScreen'

jest.mock('@kvt/listings/contact/captureLead', () => ({sendLead: jest.fn()}))
const sent = jest.mocked(sendLead)

const account = {email: 'ann@x.example', firstName: 'Ann', lastName: 'Lee', phone: '123456789', phoneCode: '+60', isPhoneVerified: true}

function open() {
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => account as Account
  const update = jest.spyOn(store.user, 'updateAccount').mockResolvedValue(true)
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const params = {entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'agentProfilePage'}
  const {opened} = renderInApp({Enquiry: EnquiryScreen}, {params, store})
  return {opened, update, gate: store.gate, send: () => fireEvent.click(screen.getByRole('button', {name: 'Send enquiry'}))}
}

beforeEach(() => sent.mockReset().mockResolvedValue())

test('an enquiry that fails can be sent again, as it was written', async () => {
  sent.mockRejectedValueOnce(new Error('refused'))
  const {send, update} = open()
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.change(screen.getByRole('textbox', {name: 'Message'}), {target: {value: 'Is it quiet?'}})
  send()
  send()
  expect(await screen.findByRole('alert')).toBeTruthy()
  expect(sent).toHaveBeenCalledTimes(1)
  send()
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(2))
  expect(sent.mock.lastCall![1].input).toMatchObject({message: 'Is it quiet?', name: 'Ann Lee'})
  expect(update).not.toHaveBeenCalled()
})

test('the same digits in another country are another number, which is proved before anything is sent', async () => {
  const {send, gate, opened, update} = open()
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.change(screen.getByRole('textbox', {name: 'Mobile number'}), {target: {value: '+65 123456789'}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  act(() => gate.close())
  await act(async () => {})
  expect([sent.mock.calls, update.mock.calls]).toEqual([[], []])
  send()
  await waitFor(() => expect(opened()).toHaveLength(2))
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  expect(update.mock.lastCall![0].input.contact).toEqual({
    consumerPrimaryPhone: {number: '123456789', phoneCode: '+65', isVerified: true},
  })
})
