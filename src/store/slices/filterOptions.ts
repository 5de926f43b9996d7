import type { FeatureRecord } from '../types';

interface OptionGroup {
  data?: FeatureRecord[];
  count?: number;
}

/** The site and role options of a filter sheet, and how many there are. The two answers come in either order. */
export interface FilterOptions {
  siteFilter?: OptionGroup;
  roleFilter?: OptionGroup;
}

export const withFilterCounts = (
  { siteFilter, roleFilter }: FilterOptions,
  counts: { site: number; role: number },
): FilterOptions => ({
  siteFilter: { ...siteFilter, count: counts.site },
  roleFilter: { ...roleFilter, count: counts.role },
});

export const withFilterOptions = (
  { siteFilter, roleFilter }: FilterOptions,
  lists: { siteList: FeatureRecord[]; roleList: FeatureRecord[] },
): FilterOptions => ({
  siteFilter: { ...siteFilter, data: lists.siteList },
  roleFilter: { ...roleFilter, data: lists.roleList },
});
