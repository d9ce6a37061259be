/*
 * Checks the texts of a search against a table of criteria, one case per row. Each row has the
 * criteria fields, the expected texts and, where it isn't Singapore English, the locale. The rows
 * go from listing and property types through amounts to rooms and the remaining filters.
 */
import type {LocaleCode} from '@/core/config/markets'
import {propertyTypes} from '@/core/market-data/propertyTypes/sg'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {preparedItems} from './preparedItems'

/**
 * Takes the codes from the market data itself, so "all of a group" stays true when types are added
 * to it. An unknown group throws here.
 */
const codesOf = (group: string) => propertyTypes.find(({code}) => code === group)!.types.map(({code}) => code)

// Order counts within a text, too: tenure and floor levels are given out of order below to show
// that they are read in the order of the market data.
test.each<[CriteriaRecord, string[], LocaleCode?]>([
  [{listing_type: 'sale', property_type: 'ALL_R'}, ['Buy']],
  [{listing_type: 'rent'}, ['เช่า'], 'th-TH'],
  [{listing_type: 'sale', property_type: 'ALL_C', market: 'commercial'}, ['Buy', 'Commercial']],

  [{property_type: 'N'}, ['Condo']],
  [{property_type: 'N', property_type_code: ['-1']}, ['Condo']],
  [{property_type_code: ['APT', 'CONDO']}, ['Condominium / Apartment']],
  [{property_type_code: codesOf('H')}, ['HDB']],
  [{property_type_code: ['3A', ...codesOf('H').filter(code => code.startsWith('4'))]}, ['3A / 4-room']],
  [{property_type_code: codesOf('L').slice(0, 2)}, ['Terraced House / Detached House']],
  // These are as many as the semi-detached types, but not those.
  [{property_type_code: ['CLUS', 'CONDO']}, ['Condominium / Cluster House'], 'en-MY'],

  [{minprice: 500_000, maxprice: 1_200_000}, ['S$ 500K - 1.2M']],
  [{minprice: 0, maxprice: 500_000}, ['Max S$ 500K']],
  [{minprice: 9999}, ['Min RM 9,999'], 'en-MY'],
  [{minprice: 999_999}, ['Min S$ 1M']],
  [{maxprice: 5_000_000}, ['สูงสุด ฿5M'], 'th-TH'],
  [{maxsize: 1200, minPricePerArea: 1500}, ['Max 1,200 sqft', 'Min 1,500 S$']],
  [{mintop: 2010}, ['Later than 2010']],

  [{beds: ['-1', '3', '0'], baths: ['1']}, ['Studio, 3 bedrooms, Room', '1 bathroom']],
  [{beds: ['2,3', '5']}, ['2 / 5+ bedrooms']],
  [{beds: [], floorLevel: ['?']}, []],
  [{listing_type: 'sale', newProject: true}, ['Buy', 'New projects']],
  [{distanceToMRT: 0.5}, ['Within 0.5 km of an MRT station']],
  [{tenure: ['L99', 'F'], floorLevel: ['MID', 'LOW']}, ['Freehold / 99-year Leasehold', 'Low / Mid Floor']],
])('%j reads %j', (fields, texts, locale = 'en-SG') => {
  // Compares the whole list, so a text too many fails as well as a missing one.
  expect(preparedItems(new SearchCriteria(fields), locale)).toEqual(texts)
})
