import {atom} from 'jotai'
import {buildConfig} from '@/platform/build-config'

export const AppTheme = {Zv: 'Zorvani', Kvt: 'Kelmora'} as const
export type AppTheme = (typeof AppTheme)[keyof typeof AppTheme]

/** The brand that developers look at. */
export const themeAtom = atom<AppTheme>(buildConfig.BUILD_PROFILE === 'kvt' ? AppTheme.Kvt : AppTheme.Zv)
