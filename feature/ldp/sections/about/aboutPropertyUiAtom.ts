/*
 * Shows the section once either text isn't empty, and passes both on.
 */
import {atom} from 'jotai'
import {listingUiAtom} from '../../state/listingUi'

export const aboutPropertyUiAtom = atom(get => {
  const {headline, description} = get(listingUiAtom)
  return {visibility: Boolean(headline || description), headline, description}
})
