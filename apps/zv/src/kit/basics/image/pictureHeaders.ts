import {getUserAgent} from '@/core/older/network/userAgent'

/** Picture hosts know the app by these. */
export const pictureHeaders: Record<string, string> | undefined = getUserAgent()
