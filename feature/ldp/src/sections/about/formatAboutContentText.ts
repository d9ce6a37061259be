import {transformListingTitle} from '@/core/text/masking'

/** The lister's words without contact details, and with one empty line between paragraphs at most. */
export const formatAboutContentText = (content: string): string => transformListingTitle(content).replace(/\n{3,}/g, '\n\n')
