import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import {usePush} from '@kvt/navigation/usePush'
import {entitiesOf} from '../contact/Contact'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'

const t = textsFrom({contact: 'Contact'})

const source = 'srp'

/** Ends the card of a home whose agent or developer has no strip to press. */
export function LeadCaptureSRP({listing}: {listing: Listing}) {
  const openEnquiry = usePush('Enquiry')

  function contact() {
    logEvent('generate_lead', {category: 'listingInteractions', action: 'contact', source, content: 'Listing'}, listingParameters(listing))
    openEnquiry({listing, entities: entitiesOf(listing), source})
  }
  return (
    <Button type="secondary" size="medium" onPress={contact}>
      <Button.Text>{t('contact')}</Button.Text>
    </Button>
  )
}
