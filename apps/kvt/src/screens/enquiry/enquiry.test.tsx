/*
 * Runs the enquiry form inside the app's navigation and store, with the sending of the lead
 * mocked, and follows an enquiry from the first letter to the answer. The tests cover failures and
 * doubt, leaving the form, proving a number or an address, and changes of login on the way. Most
 * go through `open`, which writes to an agent as a known account. The gate is driven by hand:
 * `gate.pass` says what was proved, and `gate.close` lets the form go on. Login, storage and
 * messages outlive a test, so those that touch them tidy up at the end.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {ConnectionError} from '@/core/network/errors'
import {analyticsSink} from '@/platform/analytics-sink'
import {asyncStorage} from '@/platform/async-storage'
import {GraphQLError} from '@kvt/base/graphql'
import {messages} from '@kvt/kit/messages'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {sendLead} from '@kvt/listings/contact/captureLead'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import type {Account} from '@kvt/user/account'
import {EnquiryScreen} from './EnquiryScreen'

// Whoever presses here has read the form.
jest.mock('@/platform/pace', () => ({...jest.requireActual('@/platform/pace'), paced: () => 0}))
// No lead goes out. What the service answers is set per test, and the calls show what would have
// been sent.
jest.mock('@kvt/listings/contact/captureLead', () => ({sendLead: jest.fn()}))
const sent = jest.mocked(sendLead)

/**
 * The number is verified already, so a form that keeps it is sent without a code.
 */
const account = {email: 'ann@x.example', firstName: 'Ann', lastName: 'Lee', phone: '123456789', phoneCode: '+60', isPhoneVerified: true}

/**
 * The status code makes this a clear refusal. An error without one leaves open whether the enquiry
 * arrived, as the table further down shows.
 */
const refusal = new GraphQLError([{message: 'No such agent', statusCode: 404}])

/**
 * Opens the form for agent Bob without a listing. `writer: null` means that nobody is signed in,
 * and a partial account leaves fields to be filled from elsewhere.
 */
function open({writer = account as Partial<Account> | null} = {}) {
  const store = bookmarkMembers.newStore()
  // Changes who the store says is there, and can be called again in the middle of a test. It
  // doesn't touch `login`, which tests set separately when the change of login itself matters.
  const signIn = (known: Partial<Account> | null) => (store.user.whenKnown = async () => (known ?? undefined) as Account | undefined)
  signIn(writer)
  // Keeps account changes from going out, and lets tests check whether the form made one.
  const update = jest.spyOn(store.user, 'updateAccount').mockResolvedValue(true)
  // Any address that is asked about belongs to an account with a proved address.
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const params = {entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'agentProfilePage'}
  const {opened, unmount} = renderInApp({Enquiry: EnquiryScreen}, {params, store})
  return {
    opened,
    update,
    store,
    gate: store.gate,
    signIn,
    unmount,
    // Looks the button up at each call. It throws once the label is "Send again", so using it also
    // proves that the form isn't in doubt.
    send: () => fireEvent.click(screen.getByRole('button', {name: 'Send to agent'})),
  }
}

// The reset also drops one-time answers that a test has left unused. After it, sending succeeds
// unless a test says otherwise.
beforeEach(() => sent.mockReset().mockResolvedValue())

test('an enquiry that fails can be sent again, as it was written', async () => {
  // Refuses the first try; the second gets the default answer and succeeds.
  sent.mockRejectedValueOnce(refusal)
  const {send, update} = open()
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.change(screen.getByRole('textbox', {name: 'Message'}), {target: {value: 'Is it quiet?'}})
  send()
  // The second press comes while the first is under way and must not send again, hence the single
  // call below.
  send()
  expect(await screen.findByRole('alert')).toBeTruthy()
  expect(sent).toHaveBeenCalledTimes(1)
  send()
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(2))
  expect(sent.mock.lastCall![1].input).toMatchObject({message: 'Is it quiet?', name: 'Ann Lee'})
  // Name and number are those of the account, so there is nothing to update.
  expect(update).not.toHaveBeenCalled()
})

// The first two errors mean that nothing arrived, so the usual button stays. The last two leave it
// open: the connection broke after the request had left, or the service failed without a status
// code. Then the form warns of a double enquiry.
test.each([
  ['was refused', refusal, /^We couldn’t send/, 'Send to agent'],
  ['never left the phone', new ConnectionError(), /^No connection/, 'Send to agent'],
  ['broke off', new ConnectionError(true), /may arrive twice/, 'Send again'],
  ['has failed on the way back', new GraphQLError([{message: 'Later steps failed'}]), /may arrive twice/, 'Send again'],
])('an enquiry that %s says so', async (_, error, words, button) => {
  sent.mockRejectedValueOnce(error)
  const {send, unmount} = open()
  await screen.findByDisplayValue('ann@x.example')
  send()
  expect((await screen.findByRole('alert')).textContent).toMatch(words)
  expect(screen.getByRole('button', {name: button})).toBeTruthy()
  // Closing and opening the form tells apart what belongs to the visit from what is kept.
  unmount()
  open()
  expect(await screen.findByRole('button', {name: button})).toBeTruthy()
  // A plain failure is forgotten with the form, while doubt is still shown, since sending again
  // could still make two.
  expect(Boolean(screen.queryByRole('alert'))).toBe(button === 'Send again')
  // The kept doubt would otherwise greet the next test, which writes to the same agent.
  await asyncStorage.removeItem('@storage:unsentEnquiries')
})

test('who has left the form hears what became of it, and finds what they wrote', async () => {
  const params = {entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'agentProfilePage'}
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => account as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  // Home lies beneath the form, so that going back leaves the form while the request is still
  // open.
  const {goBack} = renderInApp({Home: () => null, Enquiry: EnquiryScreen}, {store})
  const write = async (failure?: Error) => {
    // An answer held in hand can be given after the writer has gone.
    const answer = Promise.withResolvers<void>()
    sent.mockReturnValueOnce(answer.promise)
    act(() => navigationRef.navigate('Enquiry', params as never))
    await screen.findByDisplayValue('ann@x.example')
    const message = screen.getByRole<HTMLInputElement>('textbox', {name: 'Message'})
    // Read before typing, as it shows what the last visit left behind.
    const found = message.value
    fireEvent.change(message, {target: {value: 'Is it quiet?'}})
    const calls = sent.mock.calls.length
    fireEvent.click(screen.getByRole('button', {name: 'Send to agent'}))
    // Waits for the request to be out. Leaving sooner would test a form that never sent anything.
    await waitFor(() => expect(sent).toHaveBeenCalledTimes(calls + 1))
    goBack()
    await act(async () => (failure ? answer.reject(failure) : answer.resolve()))
    return [found, messages.shown?.title]
  }
  // Three visits in a row: the first finds the ready-made text and is refused, the second finds
  // what was written and succeeds, and the third finds the ready-made text again, because a sent
  // enquiry is no longer kept.
  expect(await write(refusal)).toEqual([expect.stringMatching('Hi'), 'Your enquiry wasn’t sent'])
  expect(await write()).toEqual(['Is it quiet?', 'Your enquiry is on its way'])
  expect(await write()).toEqual([expect.stringMatching('Hi'), 'Your enquiry is on its way'])
  // The message is shared by the whole app and would still be up in the next test.
  act(messages.close)
})

// Keeping the home as a bookmark follows the enquiry and must not hold up or spoil its
// confirmation. One case never answers, the other ends the login.
test.each([
  ['hangs', () => new Promise<never>(() => {})],
  ['finds that the login has ended', refuseLogin],
])('an enquiry is told as sent, also when the star behind it %s', async (_, star) => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => account as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  // Takes the place of the real toggle. In neither case is the final `false` reached with a login
  // that still holds.
  jest.spyOn(store.bookmarks, 'toggle').mockImplementation(() => star().then(() => false))
  const params = {listing: {id: '8', title: 'The Sails'}, entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'pdp'}
  const {opened} = renderInApp({Enquiry: EnquiryScreen}, {params, store})
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.click(screen.getByRole('button', {name: 'Send to agent'}))
  await waitFor(() => expect(opened().at(-1)).toMatchObject({name: 'EnquiryConfirmation'}))
  await act(() => login.end())
})

// The source 'srp' makes the difference: no confirmation page is pushed, and a pop-up tells the
// result instead.
test('whoever has written from a card goes on with the results, and hears in passing that it was sent', async () => {
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => account as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const {opened} = renderInApp({SearchResults: () => null, Enquiry: EnquiryScreen}, {store})
  act(() => navigationRef.navigate('Enquiry', {entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'srp'} as never))
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.click(screen.getByRole('button', {name: 'Send to agent'}))
  const popUp = await screen.findByRole('dialog', {name: 'Your enquiry is on its way'})
  expect(opened()).toEqual([])
  // The pop-up goes by itself. The wait is longer than the default, to give it time.
  await waitFor(() => expect(popUp.isConnected).toBe(false), {timeout: 5000})
})

test('a form that somebody has left open is the next one’s own', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  // The refusal keeps Ann's form open after the code, so that there is something left for the next
  // person to find.
  sent.mockRejectedValueOnce(refusal)
  const {signIn, send, gate, opened} = open()
  await screen.findByDisplayValue('Ann Lee')
  fireEvent.change(screen.getByRole('textbox', {name: 'Message'}), {target: {value: 'It’s Ann'}})
  // A number other than the account's, used for both writers, so that the difference lies in who
  // writes.
  const typeNumber = () => fireEvent.change(screen.getByRole('textbox', {name: 'Mobile number'}), {target: {value: '+65 9001 0112'}})
  typeNumber()
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  // What was proved has to be set before closing, since the form looks at it when the gate closes.
  gate.pass('otp')
  act(() => gate.close())
  await screen.findByRole('alert')
  // The code counts although the enquiry failed, so Ann needn't prove the number twice.
  expect(screen.getByText('This number is verified.')).toBeTruthy()
  // Ben has to be known to the store before the login changes, or the new form would be filled
  // from Ann's account.
  signIn({...account, firstName: 'Ben', email: 'ben@x.example'})
  await act(async () => {
    await login.end()
    login.keep({accessToken: 'b', refreshToken: 's'}, 'ben')
  })
  await screen.findByDisplayValue('ben@x.example')
  expect(screen.getByDisplayValue('Ben Lee')).toBeTruthy()
  expect(screen.queryByDisplayValue('It’s Ann')).toBeNull()
  // What Ann proved doesn't count for Ben: the same number needs a code again.
  typeNumber()
  expect(screen.getByText(/^We’ll text a code/)).toBeTruthy()
  await act(() => login.end())
})

test('a half-written enquiry outlasts a reload and a login that ends by itself, for whoever wrote it', async () => {
  // A new project offered by a developer, so that the form has its checkboxes and they can be kept
  // as well.
  const listing = {id: '8', title: 'The Sails', channels: ['new']}
  const params = {listing, entities: [{id: 'developer-1', type: 'developer', name: 'Acme'}], source: 'npdp'}
  // Every load makes a new store, as a reload would, so whatever is found again was kept outside
  // it. The login name and the first name are both `writer`.
  const load = async (writer: string) => {
    login.keep({accessToken: writer, refreshToken: writer}, writer)
    const store = bookmarkMembers.newStore()
    store.user.whenKnown = async () => ({...account, firstName: writer}) as Account
    const {unmount} = renderInApp({Enquiry: EnquiryScreen}, {params, store})
    await screen.findByDisplayValue('ann@x.example')
    return unmount
  }
  const fill = (name: string, value: string) => fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  const written = () => [
    ...['Message', 'Your name', 'Mobile number'].map(name => screen.getByRole<HTMLInputElement>('textbox', {name}).value),
    screen.getByRole('checkbox', {name: 'Floor plans'}).getAttribute('aria-checked'),
  ]
  let reload = await load('Ann')
  fill('Message', 'Is it quiet?')
  fill('Your name', 'Ann from work')
  fill('Mobile number', '03 2222 3333')
  fireEvent.click(screen.getByRole('checkbox', {name: 'Floor plans'}))
  reload()
  // The login ends without Ann asking for it, which must not throw away her draft.
  await refuseLogin()
  reload = await load('Ann')
  // Everything comes back as typed, even the number with its spaces.
  expect(written()).toEqual(['Is it quiet?', 'Ann from work', '03 2222 3333', 'true'])
  reload()
  await load('Ben')
  // Ben finds his own form: ready-made text, his name, and his number joined from +60 and
  // 123456789. Ann's words stay hers.
  expect(written()).toEqual([expect.stringMatching(/^Hi/), 'Ben Lee', '+60123456789', 'false'])
  await act(() => login.end())
})

test('the same digits in another country are another number, which is proved before anything is sent', async () => {
  const {send, gate, opened, update} = open()
  await screen.findByDisplayValue('ann@x.example')
  // The account has these digits with +60. Comparing digits alone would take the number as
  // verified.
  fireEvent.change(screen.getByRole('textbox', {name: 'Mobile number'}), {target: {value: '+65 123456789'}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  // Closed without a pass, which is turning back. Neither the enquiry nor the account may change.
  act(() => gate.close())
  // Lets pending promises run, so that the empty lists below don't just mean that it was too early
  // to look.
  await act(async () => {})
  expect([sent.mock.calls, update.mock.calls]).toEqual([[], []])
  send()
  await waitFor(() => expect(opened()).toHaveLength(2))
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  // After the code the new number goes to the account too, with its country and as verified.
  expect(update.mock.lastCall![0].input.contact).toEqual({
    consumerPrimaryPhone: {number: '123456789', phoneCode: 'PHONE_CODE_SG', isVerified: true},
  })
})

test('who turns back before the pages to sign in have come can send again', async () => {
  const store = bookmarkMembers.newStore()
  // Nobody is signed in, so the form starts empty and sending leads to the gate first.
  store.user.whenKnown = async () => undefined
  const params = {entities: [{id: '7', type: 'developer', name: 'Acme'}], source: 'developerProfilePage'}
  const {opened, goBack} = renderInApp({Enquiry: EnquiryScreen, Gating: () => null}, {params, store})
  for (const [name, value] of Object.entries({'Your name': 'Ann', 'Email address': 'ann@x.example', 'Mobile number': '012 345 6780'}))
    fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  // Goes through it twice, because a form that still believed it was sending after the first
  // return would ignore the second press.
  for (const _visit of [1, 2]) {
    fireEvent.click(await screen.findByRole('button', {name: 'Send to developer'}))
    await waitFor(() => expect(opened()).toHaveLength(1))
    goBack()
    await waitFor(() => expect(opened()).toHaveLength(0))
  }
  expect(sent).not.toHaveBeenCalled()
})

test('who asks for a live tour says so, also in events', async () => {
  const log = jest.spyOn(analyticsSink, 'log')
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => undefined
  const params = {listing: {id: '1', channels: ['sale']}, entities: [{id: '7', type: 'agent', name: 'Bob'}], source: 'liveTour'}
  const {opened} = renderInApp({Enquiry: EnquiryScreen, Gating: () => null}, {params, store})
  // The source alone changes the ready-made text; nobody has typed a message here.
  expect(screen.getByDisplayValue(/live tour/)).toBeTruthy()
  for (const [name, value] of Object.entries({'Your name': 'Ann', 'Email address': 'ann@x.example', 'Mobile number': '012 345 6789'}))
    fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  fireEvent.click(screen.getByRole('button', {name: 'Send to agent'}))
  await waitFor(() => expect(opened()).toHaveLength(1))
  // It stops at the gate, whose event names the live tour. Nothing has been sent by then.
  expect(log).toHaveBeenLastCalledWith('navigation', expect.objectContaining({event_action: 'gatingLiveTour', event_target: 'livetour'}))
})

test('an enquiry that an address was proved for is told as such', async () => {
  const log = jest.spyOn(analyticsSink, 'log')
  // Starts signed out, so the typed address has to be proved before the enquiry goes out.
  const {send, gate, signIn, opened} = open({writer: null})
  for (const [name, value] of Object.entries({'Your name': 'Ann', 'Email address': 'ann@x.example', 'Mobile number': '012 345 6789'}))
    fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  // The account has to be known before the gate closes, as the form then asks who is there.
  signIn(account)
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  // The lead event carries how the writer was let through, here by a code to their email.
  const told = {event_category: 'gatingEnquirer', event_action: 'gatingEmailSent', method: 'email'}
  await waitFor(() => expect(log).toHaveBeenLastCalledWith('generate_lead', expect.objectContaining(told)))
})

test('who corrects their address where they prove it is answered there, also at the second try', async () => {
  sent.mockRejectedValueOnce(refusal)
  const {send, gate, signIn, opened} = open({writer: null})
  // The address is misspelt on purpose. The account that signs in at the gate has the right one.
  for (const [name, value] of Object.entries({'Your name': 'Ann', 'Email address': 'ann@x.exmaple', 'Mobile number': '012 345 6789'}))
    fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  signIn(account)
  gate.pass('otp')
  act(() => gate.close())
  await screen.findByRole('alert')
  send()
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(2))
  // Both tries carry the proved address. If just the first did, the second would go back to the
  // misspelt one in the field.
  expect(sent.mock.calls.map(([, lead]) => lead.input?.email)).toEqual(['ann@x.example', 'ann@x.example'])
})

test('whoever proves their address to send it has written it, also on the phone of somebody whose login has ended', async () => {
  // Ann's login has ended by itself, so the phone may still hold drafts of hers when Ben starts to
  // write.
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  await refuseLogin()
  const {send, gate, signIn, opened} = open({writer: null})
  const words = {Message: 'Is it quiet?', 'Your name': 'Ben Tan', 'Email address': 'ben@x.example', 'Mobile number': '012 345 6789'}
  for (const [name, value] of Object.entries(words)) fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  // Ben signs in at the gate with the address he typed. The change of login must not clear the
  // form, since the words are his.
  signIn({...account, email: 'ben@x.example'})
  await act(async () => login.keep({accessToken: 'b', refreshToken: 's'}, 'ben'))
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  expect(sent.mock.lastCall![1].input).toMatchObject({message: 'Is it quiet?', name: 'Ben Tan', email: 'ben@x.example'})
  await act(() => login.end())
})

// The login ends while Ann's message is on the page. Whoever signs in next decides: if it is Ann,
// her message goes out, and if it is Ben, nothing is sent in his name.
test.each([
  ['back, it goes out as it was written', 'ann', ['Is it quiet?'], undefined],
  ['somebody else, it doesn’t, and they hear so', 'ben', [], 'Your enquiry wasn’t sent'],
])('when the login ends while somebody writes and whoever signs in to send it is %s', async (_, next, messagesSent, told) => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  const {send, gate, signIn, opened} = open()
  await screen.findByDisplayValue('ann@x.example')
  const message = () => screen.getByRole<HTMLInputElement>('textbox', {name: 'Message'}).value
  fireEvent.change(screen.getByRole('textbox', {name: 'Message'}), {target: {value: 'Is it quiet?'}})
  // The login ends first and the store forgets the account after it, so that pressing send leads
  // to the gate.
  await act(refuseLogin)
  signIn(null)
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  signIn({...account, email: `${next}@x.example`})
  // `next` is the name of the login. It tells Ann's return from Ben's arrival, together with the
  // address above.
  await act(async () => login.keep({accessToken: 'b', refreshToken: 's'}, next))
  gate.pass('otp')
  await act(async () => gate.close())
  // Both are compared in one wait: the messages that were sent, and the title of what the writer
  // was told, which is undefined when all went well.
  await waitFor(() => expect([sent.mock.calls.map(([, {input}]) => input?.message), messages.shown?.title]).toEqual([messagesSent, told]))
  // Ben's form has the ready-made text and not Ann's question.
  if (told) expect(message()).toMatch(/^Hi/)
  act(messages.close)
  await act(() => login.end())
})

test('who signs in on the way is answered where they said, and keeps the name and number of their own account', async () => {
  const {send, store, gate, signIn, opened, update} = open({writer: null})
  const fill = (name: string, value: string) => fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}})
  fill('Your name', 'Ann Lee')
  fill('Email address', 'ann@y.example')
  fill('Mobile number', '012 345 6780')
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  // The gate is given the typed address, so it needn't be typed again.
  expect(opened()[0].params).toMatchObject({params: {email: 'ann@y.example'}})
  signIn({...account, firstName: 'Bob', lastName: 'Tan'})
  // Signing in also changes the store's id, under the open form. `void` keeps the assigned value
  // from being returned to `act`.
  act(() => void (store.user.id = 'bob'))
  gate.pass('password')
  act(() => gate.close())
  // The password proves the account but not the typed number, so a second page asks for a code.
  await waitFor(() => expect(opened()).toHaveLength(2))
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  // The enquiry goes out as typed, though the account says Bob Tan with another address and
  // number. That account stays as it was.
  expect(sent.mock.lastCall![1].input).toMatchObject({name: 'Ann Lee', email: 'ann@y.example', phone: '012 345 6780'})
  expect(update).not.toHaveBeenCalled()
})

test('a form that fails after the code asks for no second one, and the next form knows who writes', async () => {
  sent.mockRejectedValueOnce(refusal)
  const {send, gate, opened, unmount} = open()
  await screen.findByDisplayValue('ann@x.example')
  fireEvent.change(screen.getByRole('textbox', {name: 'Mobile number'}), {target: {value: '+65 9001 0112'}})
  send()
  await waitFor(() => expect(opened()).toHaveLength(1))
  gate.pass('otp')
  act(() => gate.close())
  await screen.findByRole('alert')
  // The number was proved before the refusal, so this press sends without another visit to the
  // gate.
  send()
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(2))
  await waitFor(() => expect(opened().at(-1)).toMatchObject({name: 'EnquiryConfirmation'}))
  unmount()
  // The account now has just an address. Name and number below must come from the enquiry that was
  // sent before.
  open({writer: {email: 'ann@x.example'}})
  expect(await screen.findByDisplayValue('+6590010112')).toBeTruthy()
  expect(screen.getByDisplayValue('Ann Lee')).toBeTruthy()
})

test('a developer learns what somebody wants to know, and changes nothing in their account', async () => {
  const store = bookmarkMembers.newStore()
  store.user.whenKnown = async () => account as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const update = jest.spyOn(store.user, 'updateAccount')
  const listing = {id: '7', title: 'The Sails', channels: ['new'], prices: [{type: 'new', min: 5}]}
  const entities = [{id: 'developer-1', type: 'developer', name: 'Acme'}]
  // `brochureChecked` ticks the brochure before anybody presses anything, so just one more box is
  // pressed below.
  const params = {listing, entities, source: 'npdp', brochureChecked: true}
  renderInApp({Enquiry: EnquiryScreen}, {params, store})
  await screen.findByDisplayValue('ann@x.example')
  // For a developer the buttons to call and chat come after sending, on the confirmation page.
  expect(screen.queryByRole('button', {name: 'Call'})).toBeNull()
  fireEvent.click(screen.getByRole('checkbox', {name: 'Prices and discounts'}))
  // An unverified number, which for an agent would need a code. Here the enquiry goes out straight
  // away.
  fireEvent.change(screen.getByRole('textbox', {name: 'Mobile number'}), {target: {value: '+65 9001 0112'}})
  fireEvent.click(screen.getByRole('button', {name: 'Send to developer'}))
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(1))
  // The price stands first although it was ticked last, as the order is that of the list. The
  // ticked brochure also sets `withBrochure`, which the parameters don't contain.
  expect(sent.mock.lastCall![1]).toMatchObject({intents: ['price_deal_discount', 'brochures'], withBrochure: true})
  expect(update).not.toHaveBeenCalled()
})
