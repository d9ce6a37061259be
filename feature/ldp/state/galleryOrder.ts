import {type Atom, atom} from 'jotai'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {GallerySequenceVariant} from '@/core/config/remoteConfig'
import {inSequence} from '@/core/listing/gallery'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {getBuildProfileResultAtom} from './listingResults'
import {mediasAtom} from './listingUi'
import {pageParts} from './pageParts'
import {setImageIndexAtom} from './setImageIndexAtom'

/** The operator may try out another order than that of the cards. An app's own gallery has its own. */
const inOrder = (withFirstsAhead: boolean) =>
  atom((get): readonly ListingMedia[] => {
    const medias = get(mediasAtom)
    const {gallerySequence = GallerySequenceVariant.Control} = get(featureFlagAtom)
    if (gallerySequence === GallerySequenceVariant.Control || pageParts[get(getBuildProfileResultAtom).data].hasOwnGallery) return medias
    return inSequence(kind => medias.filter(({mediaType}) => mediaType === kind), gallerySequence, withFirstsAhead)
  })

/** All there is to see, kind by kind. */
export const listedMediasAtom = inOrder(false)

/** The pages at the top of the listing's page: in an order that is tried out, one of each kind comes before the rest. */
export const pagedMediasAtom = inOrder(true)

/** The place in such a list of what is in sight, whose place is kept as cards count it. */
const placeIn = (shown: Atom<readonly ListingMedia[]>) =>
  atom(
    get => Math.max(0, get(shown).indexOf(get(mediasAtom)[get(setImageIndexAtom)])),
    (get, set, index: number) => set(setImageIndexAtom, Math.max(0, get(mediasAtom).indexOf(get(shown)[index]))),
  )

export const listedIndexAtom = placeIn(listedMediasAtom)
export const pagedIndexAtom = placeIn(pagedMediasAtom)
