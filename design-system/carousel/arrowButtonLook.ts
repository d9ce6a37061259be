import type {ColorToken} from '../theme/VandraTheme'
import {ArrowButtonType} from './constants'

type Look = {background: ColorToken; icon: ColorToken}

const looks: Record<ArrowButtonType, {light: Look; dark: Look}> = {
  [ArrowButtonType.Primary]: {
    light: {background: 'fill/static/primary', icon: 'icon/static/secondary'},
    dark: {background: 'fill/static/secondary', icon: 'fill/static/primary'},
  },
  [ArrowButtonType.Secondary]: {
    light: {background: 'fill/transparency/primary', icon: 'icon/static/primary'},
    dark: {background: 'fill/transparency/secondary', icon: 'border/static/secondary'},
  },
  [ArrowButtonType.Tertiary]: {
    light: {background: 'fill/transparency/primary', icon: 'icon/static/primary'},
    dark: {background: 'fill/transparency/secondary', icon: 'icon/static/secondary'},
  },
}

const lookOf = (type: ArrowButtonType, isDark: boolean) => looks[type]?.[isDark ? 'dark' : 'light']

export const getArrowButtonBackgroundColor = (type: ArrowButtonType, isDark: boolean): ColorToken =>
  lookOf(type, isDark)?.background ?? 'fill/static/primary'

export const getArrowButtonIconColor = (type: ArrowButtonType, isDark: boolean): ColorToken =>
  lookOf(type, isDark)?.icon ?? 'fill/static/primary'

export const getArrowButtonBorderColor = (isDark: boolean): ColorToken => (isDark ? 'border/static/secondary' : 'border/static/primary')
