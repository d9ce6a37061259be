import {buildConfig} from '@/platform/build-config'
import {linkTarget} from './linkTarget'

test.each([
  ['vedidazev://app/property/123?videoUrl=https://elsewhere.example', {screen: 'PropertyDetails', params: {id: '123'}}],
  ['duvederez-uzizevev://app/new-property/9', {screen: 'ProjectProfile', params: {id: '9'}}],
  ['vedidazev://app/user/reset-password/confirmation/t0k', {screen: 'Confirmation', params: {section: 'reset-password', token: 't0k'}}],
  ['vedidazev://app/user/confirmation/t0k', {screen: 'Confirmation', params: {token: 't0k'}}],
  ['vedidazev://app/user/confirmation', {screen: 'Confirmation', params: {token: undefined}}],
  ['vedidazev://app/user/7', undefined],
  [`${buildConfig.WEB_URL}/property/123/`, {screen: 'PropertyDetails', params: {id: '123'}}],
  [`${buildConfig.WEB_URL}/property/mont-kiara/sale-123/`, undefined],
  [`${buildConfig.WEB_URL}/new-property/9/gallery`, undefined],
  [`${buildConfig.WEB_URL}/great-property-deals/mont-kiara`, undefined],
  [`${buildConfig.WEB_URL}/user/a/b/confirmation`, undefined],
  [`${buildConfig.WEB_URL}/sale/kuala-lumpur/mont-kiara?minPrice=500000`, undefined],
  ['https://www.kelmora.example.evil.example/property/1', undefined],
  ['vedidazev://app/anything', undefined],
  [`${buildConfig.WEB_URL}/about-us`, undefined],
])('%s', (link, target) => expect(linkTarget(link)).toEqual(target))

const site = new URL(buildConfig.WEB_URL).host.replace('www.', '')

test('a link of the app’s own kind searches for what it names', () => {
  const start = `vedidazev://app/${site}`
  const sale = linkTarget(`${start}/sale?developerId=7&developer=X%20Y`)!.params as any
  expect(sale.search).toMatchObject({
    type: 'developer',
    developer: {developerId: '7', organisationId: '7', title: ''},
    filters: {channel: 'buy'},
  })
  const rent = linkTarget(`${start}/rent`)!.params as any
  expect(rent.search).toMatchObject({type: 'customText', developer: null, filters: {channel: 'rent'}})
})
