/*
 * Checks that the template id alone decides how the advertisement at the top is drawn. Both ways
 * of loading are faked in both cases, so the link's accessible name tells which one was used.
 */
import {act, screen} from '@testing-library/react'
import {adServer} from '@/platform/ads'
import {UTMProvider} from '@zv/analytics/campaign/UTMProvider'
import {MASTHEAD_AD} from '@zv/base/ads/adUnits'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {homeTexts} from '../texts/homeTexts'
import {MastheadAd} from './MastheadAd'

beforeAll(() => homeTexts.load())

const Ad = () => (
  <UTMProvider>
    <MastheadAd />
  </UTMProvider>
)

test.each([
  ['with a template draws the parts itself', 'T1', 'Ad: Reef'],
  ['without one leaves it to a plain banner', '', 'Ad'],
])('a market %s', async (_, templateId, name) => {
  // Only the template id changes; the rest of the market's ad unit stays.
  jest.replaceProperty(MASTHEAD_AD, 'sg', {...MASTHEAD_AD.sg, templateId})
  const picture = 'https://ads.example/1'
  jest.spyOn(adServer, 'loadMastheadImage').mockResolvedValue({index: 1, MastheadImage: picture, Headline: 'Reef'})
  jest.spyOn(adServer, 'loadBanner').mockResolvedValue({picture, link: 'https://ads.example/2'})
  await act(async () => renderInApp({HOME: Ad}))
  // Exactly one link, so the two ways are never drawn together.
  expect(await screen.findAllByRole('link', {name})).toHaveLength(1)
})
