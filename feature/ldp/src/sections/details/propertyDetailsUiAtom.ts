import {atom} from 'jotai'
import {listingAnswerAtom, listingUiAtom} from '../../state/listingUi'
import {hdbReferenceDataAtom} from '../../state/params'
import {mapPropertyDetails} from './mapPropertyDetails'

const PREVIEW_ROWS = 6

export const propertyDetailsUiAtom = atom(get => {
  const {listing, buildProfile, locale} = get(listingUiAtom)
  const propertyDetailsList = mapPropertyDetails({
    listing,
    buildProfile,
    locale,
    answer: get(listingAnswerAtom),
    hdbReferenceData: get(hdbReferenceDataAtom),
  })
  return {visibility: true, propertyDetailsList, attributeList: propertyDetailsList.slice(0, PREVIEW_ROWS)}
})
