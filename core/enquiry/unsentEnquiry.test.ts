/*
 * Follows a letter from the typing through its sending to the next form for the same lister, while
 * logins end, return or change hands. The tests share one storage and the place '7 1', so what one
 * leaves there can reach the next. The first import has to stay first: it puts a fake IndexedDB in
 * place before the other modules load.
 */
import 'fake-indexeddb/auto'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {Form} from '@/core/form/Form'
import {ConnectionError} from '@/core/network/errors'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {asyncStorage} from '@/platform/async-storage'
import {unsentEnquiry} from './unsentEnquiry'

const begun = {message: 'Hi', name: 'Ann', reasons: ['price']}

// The first three entries hold no usable record. The last one does, but each of its values is of
// another kind than the form's (a number for a text, a text for a list), so none is laid over.
test.each([
  ['no record', 'null'],
  ['a list', '[null]'],
  ['an enquiry without words', '{"7 1":{},"x":null}'],
  ['words of another kind', '{"7 1":{"typed":{"message":5,"name":null,"reasons":"price"}}}'],
])('what can’t be read keeps nobody from writing: %s', async (_, entry) => {
  await asyncStorage.setItem('@storage:unsentEnquiries', entry)
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual(begun)
  unsentEnquiry('7 1').keep({message: 'Is it quiet?'})
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual({...begun, message: 'Is it quiet?'})
})

const fresh = {isSending: false, failure: undefined, mayHaveArrived: false}
const signIn = (user: string) => login.keep({accessToken: user, refreshToken: user}, user)
/**
 * Never settles, like a request whose app is closed before the answer. Awaiting it would hang the
 * test.
 */
const pending = () => new Promise<never>(() => {})
const next = () => [unsentEnquiry('7 1').laidOver(begun).message, unsentEnquiry('7 1').isInDoubt(fresh)]

// The doubt is noted before the request starts. Success drops the whole record, and a failure with
// a known outcome, such as 404, puts the earlier state back. After a 502 or a broken connection
// the outcome is unknown, so the note stays.
test.each<[string, () => Promise<unknown>, string, boolean]>([
  ['was taken', async () => new Result(true, {}, 200), 'Hi', false],
  ['was refused', async () => failedResult({message: '', status: 404}), 'Is it quiet?', false],
  ['never left', () => Promise.reject(new ConnectionError()), 'Is it quiet?', false],
  ['broke off', () => Promise.reject(new ConnectionError(true)), 'Is it quiet?', true],
  ['got a bad gateway', async () => failedResult({message: '', status: 502}), 'Is it quiet?', true],
  ['was on its way when the app was closed', pending, 'Is it quiet?', true],
])('an enquiry that %s', async (_, request, message, isInDoubt) => {
  signIn('ann')
  const sent = unsentEnquiry('7 1').send(request, {message: 'Is it quiet?'})
  if (request !== pending) await sent.catch(() => {})
  expect(next()).toEqual([message, isInDoubt])
  await login.end()
})

test('one that may have arrived stays so when the next try surely fails, and is its writer’s alone', async () => {
  signIn('ann')
  void unsentEnquiry('7 1').send(pending, {message: 'Is it quiet?'})
  // This try finds the doubt that the first one left and puts it back when it fails, though it
  // surely never arrived itself.
  await unsentEnquiry('7 1')
    .send(() => Promise.reject(new ConnectionError()))
    .catch(() => {})
  await refuseLogin()
  signIn('ann')
  expect(next()).toEqual(['Is it quiet?', true])
  await refuseLogin()
  signIn('ben')
  expect(next()).toEqual(['Hi', false])
  await login.end()
})

test.each([
  ['leaves the form that was opened meanwhile', [], '', 'Hi'],
  ['takes nothing along that was written there since', ['And is it sunny?'], 'And is it sunny?', 'And is it sunny?'],
])('one that arrives after all %s', async (_, written, message, kept) => {
  signIn('ann')
  let arrive!: (answer: object) => void
  // The request is made before send first waits, so arrive is set by the time it is called below.
  const sent = unsentEnquiry('7 1').send(() => new Promise(resolve => (arrive = resolve)), {message: 'Is it quiet?'})
  const form = new Form({values: unsentEnquiry('7 1').laidOver(begun), check: () => ({}), send: pending})
  const stop = unsentEnquiry('7 1').follow(form, () => true)
  for (const words of written) form.set('message', words)
  arrive(new Result(true, {}, 200))
  await sent
  expect(form.values.message).toBe(message)
  stop()
  // Emptying the form is a change that would be kept as ''. The record is dropped after that, so
  // the next form begins with its own 'Hi'.
  expect(next()).toEqual([kept, false])
  await login.end()
})

test('what the keyboard corrects after the press is no new letter', async () => {
  let arrive!: (answer: object) => void
  const send = (words: object) => unsentEnquiry('7 1').send(() => new Promise(resolve => (arrive = resolve)), words)
  const form = new Form({values: begun, check: () => ({}), send})
  const stop = unsentEnquiry('7 1').follow(form, () => true)
  form.set('message', 'Is it quite?')
  const sent = form.submit()
  // While the form is sending, changes aren't kept. The stored message is still 'Is it quite?',
  // equals what was sent and is dropped with it; otherwise the correction would pass for a new
  // letter.
  form.set('message', 'Is it quiet?')
  arrive(new Result(true, {}, 200))
  await sent
  expect(next()).toEqual(['Hi', false])
  stop()
})

test('whose login has ended finds their words again, with what was written meanwhile by somebody who saw none of them', async () => {
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  unsentEnquiry('7 1').keep({message: 'Is it quiet?', name: 'Ann from work'})
  await refuseLogin()
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual(begun)
  unsentEnquiry('7 1').keep({message: 'Is it sunny?'})
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual({...begun, message: 'Is it sunny?'})
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'ann')
  // The place written meanwhile is merged into the user's own and gives only its message; the name
  // comes from the earlier words.
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual({...begun, message: 'Is it sunny?', name: 'Ann from work'})
  // Sends what is stored, as no words are passed. Both places are one by now, so success clears
  // them together.
  await unsentEnquiry('7 1').send(async () => new Result(true, {}, 200))
  expect(unsentEnquiry('7 1').laidOver(begun)).toEqual(begun)
  await login.end()
})
