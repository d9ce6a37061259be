import {operatorSettings} from '@/core/config/operatorSettings'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import {listingText} from '../texts/listingText'

const openForm = () => linking.openURL(operatorSettings.listingFeedbackForm).catch(() => {})

/** Where to complain about what we say we have checked. */
export const FeedbackNote = () => (
  <Text typography="body/xs">
    {listingText('verified_listing_content.footer.noteText')}
    <Text typography="body/xs" underline role="link" onPress={openForm}>
      {listingText('verified_listing_content.footer.linkText')}
    </Text>
    {listingText('verified_listing_content.footer.closingText')}
  </Text>
)
