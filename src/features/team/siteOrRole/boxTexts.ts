/*
 * Gives the translation key for each text of the page, by kind of tag and by place, so that one
 * set of components can serve both sites and roles.
 */
import type { TranslationKey } from '@/languages';
import type { TagKind } from '../service/tags';

type Place = 'title' | 'byDefault' | 'searchOthers' | 'others' | 'search' | 'noResult';

/**
 * Both records are exhaustive: a new place, or a new kind of tag, doesn't compile until its keys
 * are filled in here.
 */
export const boxTexts: Record<TagKind, Record<Place, TranslationKey>> = {
  site: {
    title: 'fendra_app.team_page.edit_site_or_role.assigned_site',
    byDefault: 'fendra_app.team_page.edit_site_or_role.default_site',
    searchOthers: 'fendra_app.team_page.edit_site_or_role.search_other_sites',
    others: 'fendra_app.team_page.edit_site_or_role.other_sites_assigned',
    search: 'fendra_app.team_page.edit_site_or_role.search_sites_name',
    noResult: 'fendra_app.team_page.edit_site_or_role.no_sites_found',
  },
  role: {
    title: 'fendra_app.team_page.edit_site_or_role.assigned_role',
    byDefault: 'fendra_app.team_page.edit_site_or_role.default_role',
    searchOthers: 'fendra_app.team_page.edit_site_or_role.search_other_roles',
    others: 'fendra_app.team_page.edit_site_or_role.other_roles_assigned',
    search: 'fendra_app.team_page.edit_site_or_role.search_roles_name',
    noResult: 'fendra_app.team_page.edit_site_or_role.no_roles_found',
  },
};
