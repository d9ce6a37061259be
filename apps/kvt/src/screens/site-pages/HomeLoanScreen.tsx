import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {KelmoraPage} from './KelmoraPage'

declare module '@kvt/base/routes' {
  interface RouteParams {
    HomeLoanScreen: {url: string}
  }
}

/** What a bank would lend, from the page of a home. */
export const HomeLoanScreen = ({route}: ScreenProps<'HomeLoanScreen'>) => <KelmoraPage url={route.params.url} title="Mortgages" />
