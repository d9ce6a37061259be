/*
 * Shows the initials of the signed-in user, or an icon if there are none, and opens the account
 * sheet. The sheet's code is loaded on the first press and the component is then kept in state, so
 * it stays mounted and later presses just change its visibility. Opening and closing go through
 * one function that keeps the tab bar's shadow in step.
 */
import {observer} from 'mobx-react-lite'
import {type ComponentProps, type ComponentType, useState} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {once} from '@/core/async/once'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {captureException} from '@/core/report/captureException'
import {Text} from '@/design-system/text/Text'
import {useTextScale} from '@/platform/text-scale'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {growing} from '@zv/kit/basics/text/growing'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import {useTabBarAnimation} from '@zv/navigation/tabs/TabBarAnimation'
import type {ProfileBottomSheet} from './ProfileBottomSheet'

/**
 * The circle's size at normal text scale. A scale of 1.5 makes it 48, while 0.8 leaves it at 32.
 */
const SIZE = 32

/**
 * The sheet is imported above as a type only, which leaves this dynamic import to bring in its
 * code.
 */
const sheetCode = once(async () => (await import('./ProfileBottomSheet')).ProfileBottomSheet)

/** Shows who is signed in, and opens what there is to do about it. */
export const ProfileButton = observer(function ProfileButton({style}: {style?: StyleProp<ViewStyle>}) {
  const {t} = useLocale()
  const {colors} = useTheme()
  const {firstName, lastName, user} = useStore().authModel
  const {profileButton, profileButtonText} = useAutomationTest().homeScreen
  const {setShadowVisibility} = useTabBarAnimation()
  const [isOpen, setOpen] = useState(false)
  // The sheet covers the tabs, which cast no shadow on it.
  const show = (isShown: boolean) => {
    setShadowVisibility(!isShown)
    setOpen(isShown)
  }
  // React would call a component passed straight to the setter as an updater, so the load below
  // wraps it in a function that returns it.
  const [Sheet, setSheet] = useState<ComponentType<ComponentProps<typeof ProfileBottomSheet>>>()
  const load = () =>
    sheetCode().then(
      code => setSheet(() => code),
      (error: unknown) => {
        // Undoes the opening: the shadow comes back, and the next press tries again.
        show(false)
        captureException(error)
      },
    )
  // Who has signed up with nothing but an address has no name yet.
  const names = firstName || lastName ? [firstName, lastName] : [user?.email ?? '']
  const initials = names.map(name => name.slice(0, 1).toUpperCase()).join('')
  // Its letters have room in it, however large.
  const size = SIZE * Math.max(useTextScale(growing.maxFontSizeMultiplier), 1)
  return (
    <>
      <Touchable
        id={profileButton}
        aria-label={initials ? t('account_of', {initials}) : t('account')}
        hitSlop={8}
        style={style}
        onPress={() => {
          // Marked open before the code has arrived, so the sheet is visible from its first
          // render.
          show(true)
          void load()
        }}
      >
        {initials ? (
          <View style={[styles.circle, {width: size, height: size, borderRadius: size / 2, backgroundColor: colors.zv_black}]}>
            <Text {...growing} typography="label/s" style={{color: colors.zv_white}} {...injectViewId(profileButtonText)}>
              {initials}
            </Text>
          </View>
        ) : (
          <IconConsumer name={Icon.PeopleCircleV2} style={{fontSize: SIZE, color: colors.zv_black}} />
        )}
      </Touchable>
      {Sheet ? <Sheet isVisible={isOpen} onClose={() => show(false)} /> : null}
    </>
  )
})

const styles = StyleSheet.create({
  circle: {alignItems: 'center', justifyContent: 'center'},
})
