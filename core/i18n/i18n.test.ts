import {type LocaleCode, SupportedLanguageList} from '@/core/config/markets'
import {appLanguage} from '@/platform/app-language'
import {changeLanguage} from './changeLanguage'
import * as modular from './modular/t'
import * as older from './older/t'
import type {TextKey} from './older/TextKey'

const table = (texts: object) => async () => ({default: texts}) as any

describe('older layer', () => {
  test('gives nothing before it is set up, then texts of the locale with their parameters', async () => {
    expect(older.t('ok')).toBe('')
    await older.initializeI18n('en-MY')
    expect(older.t('currency_sign')).toBe('RM')
    expect(older.t('remaining_lease_year', {count: 1})).toBe('Leasehold (1 year left)')
    expect(older.t('filter_search_selected', {selection: 'A & B', number: 2})).toBe('A & B + 2 more')
  })

  test('features bring their texts, whenever they come and whatever the language is then', async () => {
    const early = older.featureTexts({'en-SG': {early: 'Early', rare: 'Rare'}, 'th-TH': table({early: 'เช้า'})})
    await early.load()
    await older.initializeI18n('th-TH')
    const late = older.featureTexts({'en-SG': {late: 'Late'}, 'th-TH': table({late: 'สาย'})})
    await late.load()

    const texts = () => ['ok', 'early', 'late', 'rare'].map(key => older.t(key as TextKey))
    expect(texts()).toEqual(['ตกลง', 'เช้า', 'สาย', 'Rare'])
    await older.getI18nInstance()!.changeLanguage('en-TH')
    expect(texts()).toEqual(['OK', 'Early', 'Late', 'Rare'])
    expect(older.t('currency_sign')).toBe('฿')
  })

  test('texts whose file could not be fetched are fetched again when asked for', async () => {
    await older.initializeI18n('th-TH')
    const thai = jest.fn(table({flaky: 'มา'})).mockRejectedValueOnce(new Error('offline'))
    const texts = older.featureTexts({'en-SG': {flaky: 'Here'}, 'th-TH': thai})
    await expect(texts.load()).rejects.toThrow('offline')
    await texts.load()
    expect(older.t('flaky' as TextKey)).toBe('มา')
  })
})

describe('modular layer', () => {
  const listingTexts = (title: string) =>
    Object.fromEntries(SupportedLanguageList.map(code => [code, {title: `${title} ${code}`}])) as Record<LocaleCode, {title: string}>

  test('knows the common texts of every locale', async () => {
    expect(modular.t('common:ok')).toBe('')
    const signs = []
    for (const code of SupportedLanguageList) {
      await modular.initializeI18n(code)
      signs.push(modular.t('common:currency_sign'))
    }
    expect(signs).toEqual(['S$', 'RM', '฿', '฿'])
    expect(modular.t('buy')).toBe('ซื้อ')
  })

  test("adds a feature's texts once, in the current language only", async () => {
    await modular.initializeI18n('th-TH')
    await modular.registerNamespace('Listing', {...listingTexts('First'), 'en-SG': {title: 'First', onlyEnglish: 'Only'}})
    await modular.registerNamespace('Listing', listingTexts('Second'))
    expect(modular.t('title', {ns: 'Listing'})).toBe('First th-TH')
    expect(modular.t('onlyEnglish', {ns: 'Listing'})).toBe('onlyEnglish')
  })
})

test('both layers change their language together, or not at all', async () => {
  await Promise.all([older.initializeI18n('en-TH'), modular.initializeI18n('en-TH')])
  const texts = {title: 'Home'}
  const thai = jest.fn(table({title: 'บ้าน'})).mockRejectedValueOnce(new Error('offline'))
  await modular.registerNamespace('Home', {'en-SG': texts, 'en-MY': texts, 'en-TH': texts, 'th-TH': thai})
  const said = () => [older.t('ok'), modular.t('title', {ns: 'Home'}), appLanguage.current]

  await expect(changeLanguage('th-TH')).rejects.toThrow('offline')
  expect(said()).toEqual(['OK', 'Home', 'en'])
  await changeLanguage('th-TH')
  expect(said()).toEqual(['ตกลง', 'บ้าน', 'th'])
})
