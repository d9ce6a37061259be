/*
 * Draws the fields in which somebody leaves name, email and phone for a mortgage expert, with the
 * terms, the marketing consent and a banner for a failure. Values, checks and sending belong to
 * the `Form` that is passed in: fields write to it, and the observer draws again when it changes.
 * There is no send button here; the screen around it supplies one. Only the keyboard's last key,
 * in the phone field, submits from here.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import type {Form} from '@/core/form/Form'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {TextField} from '@zv/kit/controls/text/TextField'
import {Banner} from '@zv/kit/display/banner/Banner'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import type {Enquirer} from './enquirer'

interface EnquirerFormProps {
  /**
   * Made and owned by the caller, so what was typed doesn't depend on this component.
   */
  form: Form<Enquirer>
  /**
   * Shown as the heading, already translated.
   */
  title: string
  /** Automation ids. */
  ids: Record<'name' | 'email' | 'phone' | 'consent', string> &
    Partial<
      Record<'form' | 'title' | 'description' | 'terms' | 'termsLink' | 'privacyLink' | 'consentText' | 'failure' | 'failureText', string>
    >
  /** The account's address isn't changed here. */
  isEmailFixed?: boolean
  /** What the keyboard's last key does, where that is more than to send. */
  onSubmit?: () => void
}

/** Whom a mortgage expert calls, and where. */
export const EnquirerForm = observer(function EnquirerForm({form, title, ids, isEmailFixed, onSubmit = form.submit}: EnquirerFormProps) {
  const {t} = useLocale()
  // Used for the two links in the terms alone.
  const navigation = useNavigation<AppNavigation>()
  // Read here, inside the observer, so that a change to either draws the form again.
  const {values, failure} = form
  // `form.text` is spread after a field's own props and wins where both set the same one;
  // `onSubmitEditing` stands after it so that it can't be replaced. The handler is called without
  // arguments, so no keyboard event reaches `onSubmit`. "+65" is only shown: the phone value has
  // no calling code. Links in the terms go by position, 0 for the terms of service and 1 for the
  // privacy policy, so a translation has to keep their order. The failure 'offline' has a text of
  // its own, and any other gets the general one.
  return (
    <View style={styles.form} {...injectGroupId(ids.form)}>
      <View style={styles.titles}>
        <Text role="heading" aria-level={2} typography="title/xs" {...injectViewId(ids.title)}>
          {title}
        </Text>
        <Text typography="body/s" color="text/active/secondary" {...injectViewId(ids.description)}>
          {t('in_principal_approval_enquiry_in_touch')}
        </Text>
      </View>
      <TextField label={t('name')} autoComplete="name" id={ids.name} {...form.text('name')} />
      <TextField
        label={t('email_address')}
        autoComplete="email"
        autoCapitalize="none"
        keyboardType="email-address"
        editable={!isEmailFixed}
        id={ids.email}
        {...form.text('email')}
      />
      <TextField
        label={t('in_principal_approval_enquiry_mobile_label')}
        autoComplete="tel-national"
        keyboardType="number-pad"
        prefixText="+65"
        prefixTextAlwaysVisible
        id={ids.phone}
        {...form.text('phone')}
        onSubmitEditing={() => onSubmit()}
      />
      <MarkedText
        typography="body/xs"
        color="text/active/secondary"
        onLinkPress={index => navigation.navigate(index ? ROUTES.PRIVACY_POLICY_LOGIN : ROUTES.TERMS_OF_SERVICE_LOGIN)}
        linkProps={[injectViewId(ids.termsLink), injectViewId(ids.privacyLink)]}
        {...injectViewId(ids.terms)}
      >
        {t('in_principal_approval_terms')}
      </MarkedText>
      <Checkbox
        checked={values.marketingConsent}
        style={styles.consent}
        onCheckedChange={() => form.set('marketingConsent', !values.marketingConsent)}
        {...injectViewId(ids.consent)}
      >
        <Checkbox.Label {...injectViewId(ids.consentText)}>{t('in_principal_approval_marketing_consent')}</Checkbox.Label>
      </Checkbox>
      {failure ? (
        <View {...injectGroupId(ids.failure)}>
          <Banner id={ids.failureText} title={t(failure === 'offline' ? 'no_network_description' : 'enquiry_error_state_description')} />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  form: {gap: 20},
  titles: {gap: 8},
  consent: {paddingHorizontal: 0, paddingVertical: 0},
})
