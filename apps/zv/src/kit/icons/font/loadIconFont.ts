/*
 * Loads the icon font under the family name that `IconConsumerIconSet` uses.
 */
import {loadFonts} from '@/platform/fonts'

export const loadIconFont = () => loadFonts([{family: 'IconConsumer', file: require('./generated/IconConsumer.ttf'), blank: true}])
