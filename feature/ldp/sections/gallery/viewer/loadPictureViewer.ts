import {registerNamespace} from '@/core/i18n/modular/t'
import {LdpTranslation} from '../../../ListingDetailModule'
import {PictureViewer} from './PictureViewer'

/** The viewer with its texts, for pages of an app's own. */
export async function loadPictureViewer() {
  await registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource())
  return PictureViewer
}
