/*
 * Draws one enquiry as a card: the home, a line on the state of the enquiry, the lister and the
 * ways to make contact. Two questions decide its shape. Whether the home is still available
 * settles if there are a heart, a menu and contact buttons, or just a bin; whether the enquiry is
 * still unsent settles if those buttons are large with words or small and round. Hiding the home
 * from the menu swaps the whole card for the question why, until that is closed or the home is no
 * longer hidden.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {EnquiryStatus, LeadType} from '@/core/enquiry/enquiryTypes'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {asSentence, availabilityText, headingOf} from '@/core/listing/wording'
import {transformListingTitle} from '@/core/text/masking'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {HeartFill} from '@/design-system/icons/HeartFill'
import {HeartOutline} from '@/design-system/icons/HeartOutline'
import {LineFill} from '@/design-system/icons/LineFill'
import {PaperPlaneSendOutline} from '@/design-system/icons/PaperPlaneSendOutline'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useListerProfile} from '@zv/actions/agents/useListerProfile'
import type {SentEnquiry} from '@zv/actions/contact/EnquiriesRepository'
import {useLeadAction} from '@zv/actions/contact/useLeadAction'
import {hasProjectChat, waysToContact} from '@zv/actions/contact/waysToContact'
import {markMembers} from '@zv/actions/marks/markMembers'
import {useShortlistAction} from '@zv/actions/marks/useShortlistAction'
import {ListingMenu} from '@zv/actions/menu/ListingMenu'
import type {CoreProductSource} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {RoundButton} from '@zv/kit/controls/buttons/vandra-button/RoundButton'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {InteriorInfo} from '@zv/listing-card/facts/InteriorInfo'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import {GalleryImage} from '@zv/listing-card/pictures/GalleryImage'
import {stillOf} from '@zv/listing-card/pictures/mediaSource'
import {enquiryLine, isAvailable} from './enquiryLine'
import {HiddenEnquiry} from './HiddenEnquiry'

/**
 * Looks up name, icon and automation id by way of contact. Both WhatsApp kinds look alike here and
 * differ only in what contactBy receives. A way that waysToContact can return needs an entry, or
 * taking the entry apart below would throw. The const assertion keeps the ids as literal keys, so
 * that ids[id] is type-checked.
 */
const buttons = {
  [LeadType.WhatsApp]: {name: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.WhatsApp2]: {name: 'chat_on_whatsapp', icon: <WhatsappOutline />, id: 'whatsappButton'},
  [LeadType.Line]: {name: 'chat_on_line', icon: <LineFill />, id: 'lineButton'},
  [LeadType.ContactForm]: {name: 'send_enquiry', icon: <PaperPlaneSendOutline />, id: 'emailButton'},
  [LeadType.Call]: {name: 'call', icon: <CallPhoneOutline />, id: 'callButton'},
} as const

interface EnquiryListingCardProps {
  enquiry: SentEnquiry
  /** Its place in the list, for automation ids. */
  index: number
  /** Where the user came from to the list. */
  originPage: AnalyticOrigin
  /** The letter that led there, if one did. */
  productSource?: CoreProductSource
  /**
   * Opens the home. It stays possible for a home that is no longer available.
   */
  onPress: () => void
  /**
   * Reached only through the bin, which stands on cards of homes that are no longer available.
   */
  onRemove: () => void
}

/** A home that the user has asked about, and the ways to ask again. Of one that is gone only the enquiry is left to remove. */
export const EnquiryListingCard = observer(function EnquiryListingCard({
  enquiry,
  index,
  originPage,
  productSource,
  onPress,
  onRemove,
}: EnquiryListingCardProps) {
  const {t} = useLocale()
  const {appState, listingHideRepository} = useStore(markMembers)
  const ids = useAutomationTest().myEnquiriesScreen
  const styles = useStyles()
  const {listing} = enquiry
  // The card has nothing to close or tidy when the user goes off to a contact, hence the empty
  // onLeave. A chat that couldn't be opened is told in a toast, and the card stays as it was.
  const {chat, contactBy} = useLeadAction({
    onLeave() {},
    onChatFailed: () => Toast.show({props: {message: t('enquiry_token_error_toast')}}),
  })
  // Set only by this card's own menu. Together with hiddenIds it separates a home hidden just now,
  // here, from one hidden elsewhere, whose enquiry keeps its normal card.
  const [isAskedWhy, askWhy] = useState(false)
  // Its press may be missing, and then no heart is drawn.
  const heart = useShortlistAction(listing, {currentPage: AnalyticOrigin.MyEnquiry})
  const openProfile = useListerProfile(AnalyticOrigin.MyEnquiry)
  const line = enquiryLine(enquiry, appState.isNewEnquiryFlowEnabled, t)
  // Only the first picture is needed, and an empty gallery leaves it undefined. It is used when
  // the listing has no cover image of its own.
  const [picture] = getGalleryDataSource(getGalleryMedia(listing))
  // A home that isn't available offers no ways at all. The second WhatsApp kind is dropped unless
  // the listing has a project chat.
  const ways = (isAvailable(enquiry) ? waysToContact(listing, appState) : []).filter(
    way => way !== LeadType.WhatsApp2 || hasProjectChat(listing, appState),
  )
  // When there is no text the whole row is left out, so no gap remains among the facts.
  const availability = availabilityText(listing, t, 'card')
  // Who hasn't reached the agent yet is asked to in words.
  const isUnsent = appState.isNewEnquiryFlowEnabled && enquiry.enquiryStatus === EnquiryStatus.NotSent
  // The index in here is the place among the buttons and hides the card's own index. For an unsent
  // enquiry with WhatsApp and Call, WhatsApp gets 0 and is primary, while Call gets 1 and is
  // secondary.
  const contactButtons = ways.map((way, index) => {
    const {name, icon, id} = buttons[way]
    // Only the plain WhatsApp button shows the loading of the chat; the others stay as they are
    // meanwhile.
    const props = {
      loading: way === LeadType.WhatsApp && chat.isLoading,
      // Reports get both pages: where the user was before the list, and the list itself as the
      // current page.
      onPress: () => contactBy(way, {listing, originPage, currentPage: AnalyticOrigin.MyEnquiry, location: 'ListingCard'}),
      ...injectViewId(ids[id]),
    }
    // Round buttons show no words, so the name goes into the label for screen readers. Both kinds
    // share the same props, and thus the same action and automation id.
    return isUnsent ? (
      <Button key={way} size="medium" type={index ? 'secondary' : 'primary'} {...props}>
        <Button.Icon>{icon}</Button.Icon>
        <Button.Text>{t(name)}</Button.Text>
      </Button>
    ) : (
      <RoundButton key={way} small aria-label={t(name)} {...props}>
        {icon}
      </RoundButton>
    )
  })

  // Stands after the hooks, since React needs them to run in the same order on each render. Both
  // conditions must hold: closing the question ends the first, and restoring the home ends the
  // second once its id leaves hiddenIds. Either one brings the card back.
  if (isAskedWhy && listingHideRepository.hiddenIds.has(listing.id))
    return <HiddenEnquiry listing={listing} productSource={productSource} onClose={() => askWhy(false)} />

  // The corner and the lister's row are siblings of the touchable home and not inside it, so
  // pressing a heart, menu or button doesn't open the home as well. Large buttons go below the
  // lister's row, round ones into it. The lister can't be pressed for a developer's project, or
  // when there is no profile to open.
  return (
    <View style={styles.card} {...injectGroupId(`${ids.enquiryCard}-${index}`)}>
      <Touchable accessibilityRole="link" activeOpacity={0.8} style={styles.home} onPress={onPress}>
        <View style={styles.picture}>
          <GalleryImage source={listing.coverImageUrl ?? (picture && stillOf(picture))} />
        </View>
        <View style={styles.facts}>
          <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1} style={styles.besideCorner}>
            {[asSentence(listing.typeText ?? ''), t(listing.isCommercial ? 'commercial' : 'residential')].filter(Boolean).join(' · ')}
          </Text>
          <Text typography="label/m">{listing.prettyPrice}</Text>
          <Text typography="label/s" numberOfLines={1}>
            {transformListingTitle(headingOf(listing).title)}
          </Text>
          <InteriorInfo listing={listing} withPSF={false} formatType="short" />
          {availability ? (
            <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
              {availability}
            </Text>
          ) : null}
        </View>
      </Touchable>
      {isAvailable(enquiry) ? (
        <View style={styles.corner}>
          {heart.press ? (
            <Touchable aria-label={heart.label} style={styles.heart} onPress={heart.press}>
              <Icon
                icon={heart.isShortListed ? HeartFill : HeartOutline}
                color={heart.isShortListed ? 'icon/error/primary' : 'icon/active/primary'}
              />
            </Touchable>
          ) : null}
          <ListingMenu
            id={`${ids.overflowButton}-${index}`}
            listing={listing}
            currentPage={AnalyticOrigin.MyEnquiry}
            location="Enquiries"
            productSource={productSource}
            onHidden={() => askWhy(true)}
          />
        </View>
      ) : null}
      <Text typography="body/xs" color={line.color}>
        {line.text}
      </Text>
      <View style={styles.lister}>
        <Touchable
          id={`${ids.agentProfileCta}-${index}`}
          accessibilityRole="link"
          disabled={!openProfile || listing.isDeveloperProject}
          style={styles.profile}
          onPress={() => openProfile?.(listing)}
        >
          <ListerImage listing={listing} size={32} withShadow={false} />
          <Text typography="body/xs" numberOfLines={2} style={styles.name}>
            {listing.agent?.name}
          </Text>
        </Touchable>
        {isUnsent ? null : contactButtons}
        {isAvailable(enquiry) ? null : (
          <RoundButton small aria-label={t('remove_enquiry')} onPress={onRemove} {...injectViewId(`${ids.overflowButton}-${index}`)}>
            <DeleteRemoveGarbageWasteTrashCanOutline />
          </RoundButton>
        )}
      </View>
      {isUnsent ? contactButtons : null}
    </View>
  )
})

/**
 * The corner floats over the home and takes no room of its own. The first line of facts makes up
 * for that with 72 points kept free on its right and a least height of 24; a wider corner needs
 * more there. The flex of facts, profile and name bounds their width, which lets long texts be cut
 * off instead of pushing the buttons out.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {
    gap: spacing('x3'),
    marginHorizontal: spacing('x4'),
    marginVertical: spacing('x2'),
    padding: spacing('x4'),
    borderWidth: 1,
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius('large'),
    backgroundColor: color('fill/neutral/secondary'),
  },
  home: {flexDirection: 'row', gap: spacing('x3')},
  picture: {width: 104, height: 78, overflow: 'hidden', borderRadius: borderRadius('medium')},
  facts: {flex: 1, gap: spacing('x1')},
  // The price below it has the whole width.
  besideCorner: {minHeight: 24, paddingRight: 72},
  corner: {position: 'absolute', zIndex: 1, top: spacing('x2'), right: spacing('x1'), flexDirection: 'row'},
  heart: {padding: spacing('x2')},
  lister: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  profile: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  name: {flex: 1},
}))
