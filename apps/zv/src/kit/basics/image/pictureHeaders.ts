import {getUserAgent} from '@/core/older/network/userAgent'

/** Picture hosts know the app by these. One record for all: a new one would load a picture again. */
export const pictureHeaders = getUserAgent()
