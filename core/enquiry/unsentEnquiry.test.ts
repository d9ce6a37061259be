import {asyncStorage} from '@/platform/async-storage'
import {unsentEnquiry} from './unsentEnquiry'

const begun = {message: 'Hi', name: 'Ann', reasons: ['price']}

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
