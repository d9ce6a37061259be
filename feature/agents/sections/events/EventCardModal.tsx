import {useAtomValue} from 'jotai'
import {Pressable, StyleSheet, View} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {Image} from '@/core/pictures/Image'
import {CardSheet} from '@/core/sheets/CardSheet'
import type {AgentEvent} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {CalendarDaysOutline} from '@/design-system/icons/CalendarDaysOutline'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {OpenLinkExternalOutline} from '@/design-system/icons/OpenLinkExternalOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {getDomain} from '../../links/getDomain'
import {buildProfileAtom} from '../../state/profileResults'
import {DefaultEvent} from './DefaultEvent'
import {formatEventDateAndTime} from './eventDates'
import {getEventFormatModalTitle} from './eventFormats'

interface EventCardModalProps {
  /** Stays while the sheet slides away. */
  event?: AgentEvent
  /**
   * Left out by EventDetails until the listing that has loaded is the one this event names; its
   * row is missing till then.
   */
  listingName?: string
  isVisible: boolean
  /**
   * Gets the event's link just as it was stored, and can only be reached when webLink accepts that
   * link, since the pressable isn't drawn otherwise.
   */
  onEventLinkPress: (link: string) => void
  onClosePress: () => void
}

/** All about one event. */
export function EventCardModal({event, listingName, isVisible, onEventLinkPress, onClosePress}: EventCardModalProps) {
  const {spacing, borderRadius} = useVandra()
  const buildProfile = useAtomValue(buildProfileAtom)
  // Before a card has been pressed there is no event: every field is then undefined and the sheet
  // still renders, hidden, without special handling.
  const {eventName, eventLocation, description, featuredMedia, externalEventLink = ''} = event ?? {}
  // Only the first of the media is shown. A missing or empty list gives undefined, which brings in
  // DefaultEvent.
  const picture = featuredMedia?.[0]?.mediaUrl
  const frame = [styles.picture, {borderRadius: borderRadius('medium')}]
  return (
    <CardSheet
      isVisible={isVisible}
      title={getEventFormatModalTitle(event?.eventFormat)}
      titleProps={{testID: 'event-card-modal-title'}}
      closeButtonProps={{testID: 'event-card-modal-button'}}
      onClosePress={onClosePress}
      style={{gap: spacing('x4')}}
    >
      {picture ? (
        <Image
          testID="event-card-modal-image"
          source={picture}
          buildProfile={buildProfile}
          contentFit="cover"
          accessibilityLabel={eventName}
          style={frame}
        />
      ) : (
        <DefaultEvent style={frame} />
      )}
      <View style={{gap: spacing('x2')}}>
        <Text typography="label/l" testID="event-name">
          {eventName}
        </Text>
        <Row icon={HomeRoofHouseOutline} text={listingName} testID="event-listing-name" />
        <Row icon={CalendarDaysOutline} text={event && formatEventDateAndTime(event)} testID="event-dates" />
        <Row icon={MapPinLocationOutline} text={eventLocation} testID="event-location" />
        {webLink(externalEventLink) ? (
          <Pressable role="link" hitSlop={8} onPress={() => onEventLinkPress(externalEventLink)}>
            <Row icon={OpenLinkExternalOutline} text={getDomain(externalEventLink)} testID="event-external-link" underline />
          </Pressable>
        ) : null}
      </View>
      {description ? (
        <Text typography="body/s" testID="event-description">
          {description}
        </Text>
      ) : null}
    </CardSheet>
  )
}

interface RowProps {
  icon: SvgIcon
  text?: string
  testID: string
  underline?: boolean
}

/**
 * The theme hook has to run before the early return, or the number of hooks would change when a
 * text arrives later. The test ID and underline pass straight on to Text.
 */
function Row({icon, text, ...props}: RowProps) {
  const {spacing} = useVandra()
  if (!text) return null
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Icon icon={icon} width={20} height={20} />
      <Text typography="body/xs" {...props} style={styles.text}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {width: '100%', aspectRatio: 4 / 3, overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  text: {flexShrink: 1},
})
