/*
 * Shows the company, the app's version and the outcome of a check for updates, which starts when
 * the component mounts. The store passed in serves an update service, whose answer is held in a
 * load that the view observes. While loading there is a spinner; then comes either a button to
 * update or a line saying that this is the latest version. If the check fails, neither is shown.
 * Apart from that, a press on the version puts the support details on the clipboard.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {operatorSettings} from '@/core/config/operatorSettings'
import {Load} from '@/core/loading/Load'
import {Button} from '@/design-system/button/Button'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Text} from '@/design-system/text/Text'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {clipboard} from '@/platform/clipboard'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {UpdateAppService} from '@zv/base/services/UpdateAppService'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {useTheme} from '@zv/kit/styles/theme'
import {supportInfo} from './supportInfo'

/** Which app this is, and whether there is a newer one. A press on the version copies what support asks for. */
export const AppVersion = observer(function AppVersion({store}: {store: DeeplinkAppStore}) {
  const {t} = useLocale()
  const {authModel} = useStore()
  const {supportScreen: ids} = useAutomationTest()
  const {colors} = useTheme()
  const {bottom} = useSafeAreaInsets()
  // Made in a state initialiser, so one service lasts as long as the component. A different store
  // passed in later would not replace it.
  const [service] = useState(() => new UpdateAppService({deeplinkAppStore: store}))
  // The load has to outlive renders as well: a new one on each render would lose its result and
  // make the effect below start the check again.
  const [check] = useState(() => new Load(() => service.isNeedToUpdate()))
  useEffect(() => void check.start(), [check])

  // The details are gathered at the press, so they reflect who is logged in at that time. The
  // toast waits for the clipboard: if writing fails, nothing claims that the text was copied.
  async function copy() {
    await clipboard.setText(supportInfo(authModel))
    Toast.show({props: {message: t('support_info_copied')}})
  }

  // Unknown where the store doesn't tell.
  const isOutdated = check.result.status === 'success' ? check.result.data : undefined
  // Name and number come from the settings of the country that the app was built for, not the one
  // chosen by the user. For the build 'my' they stand on two lines, otherwise on one with a space
  // between.
  const {name, number} = operatorSettings.companies[buildConfig.COUNTRY]
  return (
    <View style={[styles.content, {paddingBottom: bottom + 24}]}>
      <Text typography="label/s" color="text/active/secondary" style={styles.company}>
        {[name, number].join(buildConfig.COUNTRY === 'my' ? '\n' : ' ')}
      </Text>
      <Touchable
        id={ids.copyAppVersionButton}
        hitSlop={8}
        aria-label={`${appInfo.version}, ${t('copy_support_info')}`}
        style={[styles.version, {borderColor: colors.zv_grey_medium}]}
        onPress={copy}
      >
        <Text typography="label/s" {...injectViewId(ids.appVersionText)}>
          {appInfo.version}
        </Text>
        <IconConsumer name={Icon.Paste} style={{fontSize: 16, color: colors.zv_black}} />
      </Touchable>
      {check.result.status === 'loading' && <Spinner />}
      {isOutdated && (
        <Button type="tertiary" onPress={() => void service.updateApp()} {...injectViewId(ids.updateAppButton)}>
          <Button.Text>{t('app_update_available_update_now')}</Button.Text>
        </Button>
      )}
      {isOutdated === false && (
        <Text typography="label/m" {...injectViewId(ids.latestVersionText)}>
          {t('using_latest_version')}
        </Text>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 16, paddingHorizontal: 16},
  company: {textAlign: 'center'},
  version: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 18,
  },
})
