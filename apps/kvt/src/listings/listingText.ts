import malaysian from '@/core/listing/texts/en-MY.json'
import english from '@/core/listing/texts/en-SG.json'
import {textsFrom} from '@kvt/base/texts'

/** The words that both apps' pages have for a home. */
export const listingText = textsFrom({...english, ...malaysian})
