import {registerNamespace} from '@/core/i18n/modular/t'
import {LdpTranslation} from '../../ListingDetailModule'

/** The screen's code and texts, for apps that fetch them late. */
export async function loadPoiAddSavedLocationScreen() {
  const [{PoiAddSavedLocationScreen}] = await Promise.all([
    import('./PoiAddSavedLocationScreen'),
    registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource()),
  ])
  return PoiAddSavedLocationScreen
}
