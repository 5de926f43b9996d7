import { useMemo } from 'react';
import { useAppSelector } from '@/store';
import type { Declaration, SectionName, Sections } from '@/store/types';
import { declaredIn } from '../../draft/sections';

export interface SectionProps {
  /** What the service holds. */
  held: Declaration;
  canEditDeclaration: boolean;
}

/** What a form shows. It stays the same record while other sections are edited. */
export function useSection<Name extends SectionName>(name: Name, held: Declaration): Sections[Name] {
  const draft = useAppSelector(({ payroll }) => payroll.taxDeclarationUpdatedData.declaration[name]);
  return useMemo(() => draft ?? declaredIn(name, held), [draft, name, held]);
}
