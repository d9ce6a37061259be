import {pipe} from '@/core/text/functions'
import {transformListingTitle} from '@/core/text/masking'

/** The lister's words without contact details, and with one empty line between paragraphs at most. */
export const formatAboutContentText = pipe<string>(transformListingTitle, (text: string) => text.replace(/\n{3,}/g, '\n\n'))
