import {registerNamespace} from '@/core/i18n/modular/t'
import {LdpTranslation} from './ListingDetailModule'

/** The page's code for apps that fetch it late, with its texts, which travel beside it. */
export async function withListingTexts<Code>(code: Promise<Code>): Promise<Code> {
  const [file] = await Promise.all([code, registerNamespace(LdpTranslation.namespace, new LdpTranslation().resource())])
  return file
}
