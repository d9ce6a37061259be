import {Loaded} from '@/core/loading/Loaded'
import {useLoad} from '@/core/loading/useLoad'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {parseJson} from '@/core/storage/parseJson'
import {entitiesOf} from '@kvt/listings/contact/Contact'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {EnquiryScreen} from '../enquiry/EnquiryScreen'
import {loadProperty} from './PropertyDetails'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** The home as the shared page has it. */
    ENQUIRY_STACK: {listingJson: string}
  }
}

/** Where the page that both apps share sends somebody to write to an agent: the app's own form, with the home as the app's own service tells it. */
export function SharedEnquiryScreen({route, navigation}: ScreenProps<'ENQUIRY_STACK'>) {
  const {id} = parseJson(route.params.listingJson) as {id: number}
  const home = useLoad(loadProperty, String(id))
  return (
    <Loaded load={home} loading={<Waiting />} failed={LoadFailure} empty={<LoadFailure failure="gone" onRetry={() => void home.again()} />}>
      {listing => (
        <EnquiryScreen route={{...route, params: {listing, entities: entitiesOf(listing), source: 'pdp'}}} navigation={navigation} />
      )}
    </Loaded>
  )
}
