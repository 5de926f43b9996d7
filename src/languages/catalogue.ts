/*
 * Ties language codes to the imports of their texts and date locales. An import runs only when its
 * function is called: `setBaseLanguage` calls those in `tables`, `setBaseLocale` those in
 * `dateLocales`.
 */
import type { LanguageTable, MessageTable } from './keys';

type LoadTable = () => Promise<{ default: LanguageTable; messages: MessageTable }>;

/** English comes with the app; every other table is loaded when its language is chosen. */
export const tables: ReadonlyMap<string, LoadTable> = new Map<string, LoadTable>([
  ['bn_IN', () => import('./tables/bn_IN')],
  ['hi_IN', () => import('./tables/hi_IN')],
  ['id_ID', () => import('./tables/id_ID')],
  ['kn_IN', () => import('./tables/kn_IN')],
  ['mr', () => import('./tables/mr')],
  ['ms_MY', () => import('./tables/ms_MY')],
  ['ta_IN', () => import('./tables/ta_IN')],
  ['te_IN', () => import('./tables/te_IN')],
  ['ar_AE', () => import('./tables/ar_AE')],
  ['zh_Hans_CN', () => import('./tables/zh_Hans_CN')],
  ['zh_Hant_TW', () => import('./tables/zh_Hant_TW')],
]);

/**
 * By the date library's own names: `setBaseLocale` cuts `bn_IN` to `bn` and maps `zh_Hans_CN` to
 * `zh-cn`. English is missing here because the library has it built in.
 */
export const dateLocales: ReadonlyMap<string, () => Promise<unknown>> = new Map([
  ['bn', () => import('dayjs/locale/bn')],
  ['hi', () => import('dayjs/locale/hi')],
  ['id', () => import('dayjs/locale/id')],
  ['kn', () => import('dayjs/locale/kn')],
  ['mr', () => import('dayjs/locale/mr')],
  ['ms', () => import('dayjs/locale/ms')],
  ['ta', () => import('dayjs/locale/ta')],
  ['te', () => import('dayjs/locale/te')],
  ['ar', () => import('dayjs/locale/ar')],
  ['zh-cn', () => import('dayjs/locale/zh-cn')],
  ['zh-tw', () => import('dayjs/locale/zh-tw')],
]);
