/*
 * Hands a link to the platform and answers true or false; a failure is reported, not thrown.
 */
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'

/** Whether another app has taken over. */
export const openContact = (link: string): Promise<boolean> =>
  linking.openURL(link).then(
    () => true,
    error => {
      captureException(error)
      return false
    },
  )
