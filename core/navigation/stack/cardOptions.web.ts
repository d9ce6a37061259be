import {BaseColors} from '@/design-system/theme/BaseColors'

/** Cards slide over each other, so each is painted. Screens needn't do it again. */
export const cardOptions = {cardStyle: {backgroundColor: BaseColors.surface}}
