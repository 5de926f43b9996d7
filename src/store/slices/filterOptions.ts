interface OptionGroup<Option> {
  data?: Option[];
  count?: number;
}

/** The site and role options of a filter sheet, and their numbers. The two answers can come in either order. */
export interface FilterOptions<Option> {
  siteFilter?: OptionGroup<Option>;
  roleFilter?: OptionGroup<Option>;
}

export interface FilterCounts {
  site: number;
  role: number;
}

export interface FilterLists<Option> {
  siteList: Option[];
  roleList: Option[];
}

export const withFilterCounts = <Option>(
  { siteFilter, roleFilter }: FilterOptions<Option>,
  counts: FilterCounts,
): FilterOptions<Option> => ({
  siteFilter: { ...siteFilter, count: counts.site },
  roleFilter: { ...roleFilter, count: counts.role },
});

export const withFilterOptions = <Option>(
  { siteFilter, roleFilter }: FilterOptions<Option>,
  lists: FilterLists<Option>,
): FilterOptions<Option> => ({
  siteFilter: { ...siteFilter, data: lists.siteList },
  roleFilter: { ...roleFilter, data: lists.roleList },
});
