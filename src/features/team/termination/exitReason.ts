import type { TranslationKey } from '@/languages';

/** Why somebody leaves: what is sent, and the text for it. */
export const exitReason = {
  NOTIFIED_SUPERIORS: 'fendra_app.team_page.terminate_employee.notified_supervisor',
  ABSCONDED: 'fendra_app.team_page.terminate_employee.absconded',
  TERMINATED: 'fendra_app.team_page.terminate_employee.terminated',
} as const satisfies Record<string, TranslationKey>;

type ExitType = keyof typeof exitReason;

export const exitTypes = Object.keys(exitReason) as ExitType[];

export const isExitType = (type: string): type is ExitType => type in exitReason;
