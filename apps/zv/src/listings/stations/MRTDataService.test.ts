/*
 * Checks the station service against the app's own line tables: lookups by single code, lookups by
 * `poiId`, and the change of names with the locale.
 */
import type {LocaleCode} from '@/core/config/markets'
import {MRTDataService} from './MRTDataService'
import {MRT_LINES} from './mrtLines'

const service = (locale: LocaleCode) => new MRTDataService({appState: {locale}, mrtReferenceSource: MRT_LINES})

test('a station where lines meet is one station, under each of its codes', () => {
  const stations = service('en-SG')
  // Both 'TE31' and 'DT37' lead to the one joined id, which is kept once, and 'XX1' matches
  // nothing and drops out: four codes give two stations.
  expect(stations.formatCodesToNamesAndIds(['TE31', 'DT37', 'XX1', 'NS22'])).toEqual({
    ids: ['DT37/TE31', 'NS22/TE14'],
    names: ['DT37/TE31 Sungei Bedok', 'NS22/TE14 Orchard'],
  })
  const {poiId, colors} = stations.stations.find(({id}) => id === 'DT37/TE31')!
  expect(stations.poiIdToStationIdMap[poiId]).toBe('DT37/TE31')
  // Here an unknown id keeps its place in the answer, with no lines, so results still match the
  // input by index.
  expect(stations.formatCodesToColorAndIds([poiId, 'elsewhere'])).toEqual([
    expect.objectContaining({
      lineId: 'DT37/TE31',
      trainLine: [
        {name: 'DT37', color: colors[0]},
        {name: 'TE31', color: colors[1]},
      ],
    }),
    {id: 'elsewhere', lineId: '', trainLine: []},
  ])
})

test('stations have their names in the language that is spoken now, and Malaysia has no search by them', () => {
  const appState: {locale: LocaleCode} = {locale: 'en-TH'}
  const stations = new MRTDataService({appState, mrtReferenceSource: MRT_LINES})
  const nameNow = () => stations.formatCodesToNamesAndIds(['A8']).names[0]
  expect(nameNow()).toContain('Phaya Thai')
  appState.locale = 'th-TH'
  expect(nameNow()).toContain('พญาไท')
  // The table has no entry for 'en-MY', so the service falls back to an empty list.
  expect(service('en-MY').formatCodesToNamesAndIds(['A8'])).toEqual({ids: [], names: []})
})
