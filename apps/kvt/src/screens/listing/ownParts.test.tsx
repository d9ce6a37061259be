import {observable} from 'mobx'
import {messages} from '@kvt/kit/messages'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {ownPartsWith} from './ownParts'

jest.mock('../sales/salesAround', () => ({salesAround: () => Promise.reject(new Error())}))

test.each([
  ['stays on the page hears', 'home', 'We couldn’t open past sales'],
  ['has left it isn’t bothered', 'another', undefined],
])('of sales that don’t come, whoever %s', async (_, reached, title) => {
  messages.close()
  const route = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: 'home', name: 'UnifiedLdp'})
  ownPartsWith({whoCalls: async () => undefined}, observable.box()).pastSales!.open({id: 7})
  route.mockReturnValue({key: reached, name: 'UnifiedLdp'})
  await new Promise(resolve => setTimeout(resolve))
  expect(messages.shown?.title).toBe(title)
})
