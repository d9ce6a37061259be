import {registerNamespace} from '@/core/i18n/modular/t'
import {LdpTranslation} from '../../ListingDetailModule'

/** For lists whose homes say that they are verified. */
export async function loadVerifiedListingModal() {
  const [{VerifiedListingModal}] = await Promise.all([
    import('./VerifiedListingModal'),
    registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource()),
  ])
  return VerifiedListingModal
}
