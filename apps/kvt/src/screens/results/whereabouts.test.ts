import {newSearch} from '@kvt/search/Search'
import {whereabouts} from './whereabouts'

const station = (name: string, ...lines: string[]) => ({
  id: name,
  additionalInfo: {name: {enGB: name}, stops: lines.map(subType => ({routeId: subType, subType}))},
})

test('stations come with their lines, each once, as soon as the service has told them', () => {
  const search = newSearch('buy', {type: 'poi', poi: ['Bangsar', 'KL Sentral', 'Pudu'].map(title => ({poiId: title, title}))})
  expect(whereabouts(search)).toBe('near Bangsar, KL Sentral and 1 other station')
  const poiSuggestions = [station('Bangsar', 'LRT', 'LRT'), station('KL Sentral', 'LRT', 'Monorail'), station('Pudu', 'LRT')]
  expect(whereabouts(search, {totalCount: 9, poiSuggestions})).toBe('near Bangsar (LRT), KL Sentral (LRT, Monorail) and 1 other station')
})
