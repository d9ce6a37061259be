import {Fragment} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {RowText} from '@/design-system/internal/RowText'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {Button} from '../../controls/buttons/vandra-button/Button'
import {CrossSmall} from '../../icons/svg/CrossSmall'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import type {VandraContentProps} from './types'

export function VandraContent({
  title,
  withCloseButton,
  onClosePress,
  children,
  buttonList = [],
  buttonAlignment = 'column',
  id,
}: VandraContentProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {spacing} = useVandra()
  return (
    <>
      <View style={styles.bar} id={id?.containerId}>
        {title ? (
          <Text typography="label/l" style={[styles.title, {color: colors.zv_white}]} {...injectViewId(id?.titleId)}>
            {title}
          </Text>
        ) : null}
        {withCloseButton ? (
          <Touchable aria-label={t('close')} hitSlop={12} onPress={() => onClosePress?.()} id={id?.cancelButtonId}>
            <Icon icon={CrossSmall} color="icon/active/tertiary" />
          </Touchable>
        ) : null}
      </View>
      <Divider />
      {children}
      {buttonAlignment === 'row' && buttonList.length ? (
        <>
          <Divider style={{marginTop: spacing('x4')}} />
          <View style={styles.row}>
            {buttonList.map(button => (
              <Button
                key={button.title}
                type={button.isPrimary ? 'primary' : 'secondary'}
                disabled={button.disabled}
                onPress={() => button.onPress?.()}
                style={styles.inRow}
                {...injectViewId(button.id)}
              >
                <Button.Text>{button.title}</Button.Text>
              </Button>
            ))}
          </View>
        </>
      ) : null}
      {buttonAlignment === 'column'
        ? buttonList.map((button, index) => (
            <Fragment key={button.title}>
              {index > 0 ? <Divider /> : null}
              <Surface.Pressable
                role="button"
                foregroundColor={DefaultSurfaceForeground}
                disabled={button.disabled}
                onPress={() => button.onPress?.()}
                style={styles.inColumn}
                {...injectViewId(button.id)}
              >
                {button.icon ? <Icon icon={button.icon} /> : null}
                <RowText typography="body/s">{button.title}</RowText>
              </Surface.Pressable>
            </Fragment>
          ))
        : null}
    </>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingVertical: 20,
    paddingHorizontal: 16,
    backgroundColor: colors.zv_fill_active_tertiary_v2,
  },
  title: {flex: 1},
  row: {flexDirection: 'row', gap: 8, padding: 16},
  inRow: {flex: 1, paddingVertical: 12},
  inColumn: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16},
}))
