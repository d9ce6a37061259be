/*
 * Draws the form for an enquiry and connects its fields to what useEnquiryForm returns. Values,
 * errors and sending live in that hook: fields get their props from form.text, chips, checkbox and
 * country go through form.set, and the button calls form.submit. With isForEmail there is a single
 * name field and no subscription; the flags from the hook decide on the reasons, the renter's
 * preferences and whether the email can be edited. The country sheet is opened from the prefix of
 * the mobile number and writes its choice back into the same form.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {type ProjectEnquiryType, ProjectEnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {NoticeRoom} from '@/core/form/NoticeRoom'
import {Button} from '@/design-system/button/Button'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {ChipsGroup} from '@zv/kit/controls/chips/ChipsGroup'
import {VandraChip} from '@zv/kit/controls/chips/VandraChip'
import {TextField} from '@zv/kit/controls/text/TextField'
import {Banner} from '@zv/kit/display/banner/Banner'
import {CountrySelectionBottomSheet} from './CountrySelectionBottomSheet'
import {dialCodeOf} from './phoneCountries'
import {Recipient} from './Recipient'
import {RenterPreferences} from './RenterPreferences'
import {useEnquiryForm, type EnquiryFormProps} from './useEnquiryForm'

/** A message to the lister of a home. Whatever becomes of it, nothing that somebody has typed is lost before it is sent. */
export const EnquiryForm = observer(function EnquiryForm({params, isForEmail}: EnquiryFormProps) {
  const {t} = useLocale()
  // Added to the padding under the content, so that the last lines can be scrolled clear of the
  // system's area: an inset of 34 gives 58.
  const {bottom} = useSafeAreaInsets()
  // The agreement's links are told apart by position alone: index 0 opens the terms and a later
  // one the privacy policy. Every translation of that text has to keep this order, as do the
  // linkProps.
  const navigation = useNavigation()
  // Ids come from more than one table: the message field takes its id from emailAgentScreen in
  // both kinds of form, and so does the single name field.
  const tables = useAutomationTest()
  const ids = tables.sendEnquiryScreen
  // Handle of the country sheet. Pressing the prefix presents it, the tap sets country, and
  // dialCodeOf then gives the new prefix, so going from SG to MY turns +65 into +60 and leaves the
  // typed digits alone.
  const countries = useRef<{present(): void}>(null)
  // isInDoubt means that an enquiry may have arrived though no answer told so. It is kept apart
  // from form.failure, and either one brings up the banner.
  const {form, isInDoubt, listing, agent, asksForReasons, isEmailFixed, mayTellPreferences} = useEnquiryForm({params, isForEmail})
  const {values} = form
  // Doubt is asked first, because a lost connection can also leave it open whether the enquiry
  // arrived. Calling that a failure would lead people to send it twice without knowing. The text
  // is worked out even when nothing went wrong, but is shown only with isInDoubt or form.failure.
  const failureText = isInDoubt
    ? 'send_enquiry_unknown'
    : form.failure === 'offline'
      ? 'no_network_description'
      : 'send_enquiry_unsuccessful'

  // ChipsGroup hands back its options with their selected flags, and flatMap reduces them to the
  // codes that are on, so reasons is replaced as a whole on each press. In the message field
  // submitBehavior and returnKeyType have to stay behind the spread of form.text, since the later
  // prop wins in JSX. The country sheet stands outside the ScrollView, so it neither scrolls with
  // the fields nor takes part in their gaps.
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, {paddingBottom: bottom + 24}]}>
        <Recipient listing={listing} agent={agent} />
        {asksForReasons ? (
          <View style={styles.reasons}>
            <Text typography="label/m" {...injectViewId(ids.reasonListTitle)}>
              {t('enquiry_multi_reason_section_title')}
            </Text>
            <ChipsGroup
              id={tables.getFilterFieldOptionsId(ids.reason, ProjectEnquiryTypeList.length)}
              type="MULTI_SELECT"
              ChipComponent={VandraChip}
              withNewDesign
              options={ProjectEnquiryTypeList.map(({code, description}) => ({
                code,
                description: t(description),
                selected: values.reasons.includes(code),
              }))}
              onPress={options =>
                form.set(
                  'reasons',
                  options.flatMap(({code, selected}) => (selected ? (code as ProjectEnquiryType) : [])),
                )
              }
            />
            {form.errorOf('reasons') ? (
              <Text role="alert" typography="body/xs" color="text/error/primary" {...injectViewId(ids.errorText)}>
                {form.errorOf('reasons')}
              </Text>
            ) : null}
          </View>
        ) : null}
        {isForEmail ? (
          <TextField label={t('name')} autoComplete="name" id={tables.emailAgentScreen.surnameField} {...form.text('firstName')} />
        ) : (
          <View style={styles.names}>
            <TextField
              label={t('first_name')}
              autoComplete="given-name"
              id={ids.givenNameField}
              containerStyle={styles.half}
              {...form.text('firstName')}
            />
            <TextField
              label={t('last_name')}
              autoComplete="family-name"
              id={ids.surnameField}
              containerStyle={styles.half}
              {...form.text('lastName')}
            />
          </View>
        )}
        <TextField
          label={t('email')}
          autoComplete="email"
          autoCapitalize="none"
          keyboardType="email-address"
          editable={!isEmailFixed}
          id={ids.emailField}
          {...form.text('email')}
        />
        <TextField
          label={t('mobile_number')}
          autoComplete="tel-national"
          keyboardType="phone-pad"
          prefixText={dialCodeOf(values.country)}
          prefixTextAlwaysVisible
          prefixTextId={ids.countryCodeField}
          onPrefixPress={() => countries.current?.present()}
          id={ids.mobileNumberField}
          {...form.text('mobile')}
        />
        <TextField
          label={t('message')}
          multiline
          textAlignVertical="top"
          id={tables.emailAgentScreen.messageField}
          inputFieldStyle={styles.message}
          {...form.text('message')}
          // The return key is for new lines here.
          submitBehavior="newline"
          returnKeyType="default"
        />
        {mayTellPreferences ? <RenterPreferences listing={listing} searchId={params?.searchId} originPage={params?.originPage} /> : null}
        {isForEmail ? null : (
          <View style={styles.subscription}>
            <Checkbox
              aria-label={t('enquiry_subscription')}
              checked={values.isSubscribed}
              onCheckedChange={() => form.set('isSubscribed', !values.isSubscribed)}
              style={styles.box}
              {...injectViewId(ids.subscriptionCheckbox)}
            />
            <Text typography="body/xs" style={styles.half} {...injectViewId(ids.subscriptionText)}>
              {t('enquiry_subscription')}
            </Text>
          </View>
        )}
        <NoticeRoom isSending={form.isSending}>{isInDoubt || form.failure ? <Banner title={t(failureText)} /> : null}</NoticeRoom>
        <Button loading={form.isSending} onPress={form.submit} {...injectViewId(ids.sendEnquiryButton)}>
          <Button.Text>{t(isInDoubt ? 'send_enquiry_again' : 'send_enquiry')}</Button.Text>
        </Button>
        <MarkedText
          typography="body/xs"
          color="text/active/secondary"
          style={styles.agreement}
          onLinkPress={index => navigation.navigate(index ? ROUTES.PRIVACY_POLICY_LOGIN : ROUTES.TERMS_OF_SERVICE_LOGIN)}
          linkProps={[injectViewId(ids.termsOfServiceLink), injectViewId(ids.privacyPolicyLink)]}
          {...injectViewId(ids.consent)}
        >
          {t('enquiry_agreement')}
        </MarkedText>
      </ScrollView>
      <CountrySelectionBottomSheet ref={countries} selected={values.country} onTap={code => form.set('country', code)} />
    </View>
  )
})

/**
 * The negative margin of box makes the checkbox count for 20 less in width and height than it
 * measures, so its size doesn't push the text away. The message has a fixed height, so a long one
 * scrolls inside its field instead of moving the button down.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, gap: 20, paddingTop: 16, paddingHorizontal: 16},
  reasons: {gap: 12},
  names: {flexDirection: 'row', gap: 12},
  half: {flex: 1},
  message: {height: 176, paddingVertical: 12},
  subscription: {flexDirection: 'row', alignItems: 'center', gap: 12},
  box: {margin: -10},
  agreement: {textAlign: 'center'},
})
