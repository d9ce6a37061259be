import {type ContentCard, engagement} from '@/platform/engagement'
import {contentCardMembers, ContentCards} from './ContentCards'

const DAY = 86_400_000
const ago = (days: number) => new Date(Date.now() - days * DAY).toISOString()
const taste = (likes: string, prefDate: string, extras = {}): ContentCard => ({
  id: likes,
  created: 0,
  extras: {
    widgetType: 'segfw_intent_pref',
    marketplace: 'sg',
    recsys_context: JSON.stringify({prefDate, prefData: {likes}}),
    ...extras,
  },
})

test.each<[string, ContentCard[], string | undefined, boolean?]>([
  ['no card', [], undefined],
  ['the first that counts, whatever their dates', [taste('sea', ago(9)), taste('park', ago(1))], 'sea'],
  ['none of another market', [taste('sea', ago(1), {marketplace: 'my'}), taste('park', ago(1))], 'park'],
  ['none from long ago', [taste('sea', ago(32)), taste('hills', 'soon'), taste('park', ago(29))], 'park'],
  ['none that can’t be read', [taste('sea', ago(1), {recsys_context: '{'}), taste('park', ago(1))], 'park'],
  ['nothing where nobody is recommended homes', [taste('sea', ago(1))], undefined, false],
])('what the user likes: %s', async (_name, cards, likes, isVeravariduSupported = true) => {
  jest.spyOn(engagement, 'getContentCards').mockResolvedValue(cards)
  const contentCards = new ContentCards({isVeravariduSupported})
  await contentCards.load.start()
  expect(contentCards.contextualData).toEqual(likes && {likes})
})

test('the next user isn’t taken to like what the last one did', async () => {
  jest.spyOn(engagement, 'getContentCards').mockResolvedValue([taste('sea', ago(1))])
  const {contentCards, authModel} = contentCardMembers.newStore()
  authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  await contentCards.load.start()
  expect(contentCards.load.result.status).toBe('success')
  await authModel.logout()
  expect(contentCards.load.result.status).toBe('loading')
})
