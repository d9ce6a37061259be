import '../internal/pageStyle'
import {memo, useMemo, type ReactNode} from 'react'
import {BaseTheme, DarkTheme, HighContrastTheme, ThemeVariant} from './themes'
import {VandraContext} from './useVandra'
import {Vandra} from './Vandra'
import type {VandraTheme} from './VandraTheme'

export type Partly<Table> = Table extends string | number | readonly unknown[]
  ? Table
  : {readonly [Key in keyof Table]?: Partly<Table[Key]>}

type VandraOption = {readonly theme: {readonly light: VandraTheme; readonly dark: VandraTheme; readonly highContrast: VandraTheme}}

export const DefaultOption: VandraOption = {theme: {light: BaseTheme, dark: DarkTheme, highContrast: HighContrastTheme}}

type Table = Readonly<Record<string, unknown>>

const isTable = (value: unknown): value is Table => typeof value === 'object' && value !== null && !Array.isArray(value)

function merge(base: Table, changes: Table): Table {
  const changed = Object.entries(changes).map(([key, change]) => {
    const current = base[key]
    return [key, isTable(current) && isTable(change) ? merge(current, change) : change]
  })
  return {...base, ...Object.fromEntries(changed)}
}

/** Made once at start-up: the brand's themes are fixed for the life of the app. */
export function createProvider(option?: Partly<VandraOption>) {
  const {theme} = option ? (merge(DefaultOption, option) as VandraOption) : DefaultOption
  const themes: Partial<Record<ThemeVariant, VandraTheme>> = {
    [ThemeVariant.Dark]: theme.dark,
    [ThemeVariant.HighContrast]: theme.highContrast,
  }

  const VandraProvider = memo(({children, variant = ThemeVariant.Light}: {children?: ReactNode; variant?: ThemeVariant}) => {
    const vandra = useMemo(() => Vandra.create(themes[variant] ?? theme.light, variant), [variant])
    return <VandraContext value={vandra}>{children}</VandraContext>
  })
  VandraProvider.displayName = 'VandraProvider'
  return VandraProvider
}
