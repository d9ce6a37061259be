import {unescapeHtml} from '@/core/text/masking'

/** Facts of a listing and of its types of home in which services write some signs as web pages do. */
const written = [
  'localizedTitle',
  'localizedHeadline',
  'name',
  'propertyName',
  'propertyDeveloper',
  'pricePerArea',
  'minPricePerArea',
  'maxPricePerArea',
  'fullAddress',
  'streetName1',
  'regionText',
  'districtText',
  'areaText',
  'hdbEstateText',
]

/** Facts as people read them: "Dato' Keramat", not "Dato&#39; Keramat". The description is left to whoever shows it. */
export function plainTexts<Facts extends object>(facts: Facts): Facts {
  const texts = Object.entries(facts).filter(([name, text]) => typeof text === 'string' && written.includes(name))
  return {...facts, ...Object.fromEntries(texts.map(([name, text]) => [name, unescapeHtml(text)]))}
}
