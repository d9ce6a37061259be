import {ConnectionError, TimeoutError} from '@/core/network/errors'
import {noNetworkError, timeoutError} from '@/core/older/network/errorRecords'
import {failedResult} from '@/core/older/network/OlderResult'
import {type Outcome, outcomeOf} from './outcomeOf'

test.each<[string, unknown, Outcome]>([
  ['no connection', new ConnectionError(), 'untaken'],
  ['a line that broke', new ConnectionError(true), 'unknown'],
  ['no connection, in the older layer', failedResult(noNetworkError), 'untaken'],
  ['a line that broke, in the older layer', failedResult({...noNetworkError, mayHaveArrived: true}), 'unknown'],
  ['no answer in time', new TimeoutError({} as Request), 'unknown'],
  ['no answer in time, in the older layer', failedResult(timeoutError(5)), 'unknown'],
  ['a busy service', failedResult({message: '', status: 503}), 'untaken'],
  ['a network that asks for a login', {message: '<!doctype html>', status: 511}, 'untaken'],
  ['a failing service', {message: '', status: 500}, 'unknown'],
  ['a refusal', {message: '', status: 404}, 'refused'],
  ['a refusal by whoever guards the service', {message: '<!doctype html>', status: 403}, 'untaken'],
])('%s', (_, failure, outcome) => {
  expect(outcomeOf(failure)).toBe(outcome)
})
