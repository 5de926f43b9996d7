/*
 * Supplies Kannada wording for the app's screens, in groups under fendra_app that follow the areas
 * of the app. Some entries are whole sentences, others only pieces of one. Kannada puts words such
 * as "in", "for" and "from" after the noun, so a piece like searching_in opens with ನಲ್ಲಿ and
 * reads properly only behind the name it belongs to. Whoever changes such a piece has to read it
 * together with its neighbour on the screen, as the table itself does not show how they are
 * joined.
 */
import type { LanguageTable } from '../keys';

const kn_IN: LanguageTable = {
  fendra_app: {
    login_page: {
      password: 'ಪಾಸ್ ವರ್ಡ್',
    },
    change_password_page: {
      new_password: 'ಹೊಸ  ಪಾಸ್ ವರ್ಡ್ ಎಂಟರ್ ಮಾಡಿ',
    },
    home_page: {
      'tavrel_&_shifts': 'ಅಟೆಂಡನ್ಸ್ ಮತ್ತು ಶಿಫ್ಟ್ ಗಳು',
      tavrel_and_shifts: 'ಅಟೆಂಡನ್ಸ್ ಮತ್ತು ಶಿಫ್ಟ್ ಗಳು',
      success_implemented_button: 'ಸರಿ , ನನಗೆ ಅರ್ಥವಾಯಿತು',
    },
    select_shift: {
      suggested_shifts: 'ಸೂಚಿಸಿದ ಶಿಫ್ಟ್ ಗಳು',
      other_shifts: 'ಇತರೆ ಶಿಫ್ಟ್\u200cಗಳು',
    },
    attendance_logs: {
      weekly: {
        sun: 'ಆದಿತ್ಯವಾರ',
      },
      monthly: {
        sun: 'ಆದಿತ್ಯವಾರ',
      },
      attendance_log_for: 'ಗಾಗಿ ಅಟೆಂಡನ್ಸ್ ಲಾಗ್',
      done: 'ಪೂರ್ಣಗೊಂಡಿದೆ',
      submit: 'ಸಬ್ಮಿಟ್ ಮಾಡಿ',
      select_shift: 'ಶಿಫ್ಟ್ ಆಯ್ಕೆಮಾಡಿ',
      elapsed_hour: 'ಕಳೆದುಹೋದ ಗಂಟೆಗಳು',
      message_cancelled: 'ಕಳುಹಿಸಲಾದ ವಿನಂತಿ\n ಅನುಮೋದನೆಯನ್ನು ರದ್ದುಗೊಳಿಸಲಾಗಿದೆ',
    },
    shifts: {
      sun: 'ಆದಿತ್ಯವಾರ',
    },
    leaves: {
      x_left: 'ಉಳಿದಿರುವ',
      x_leaves: 'ರಜೆಗಳು',
      apply: 'ಅಪ್ಲೈ ಮಾಡಿ',
      x_leaves_left: 'ಉಳಿದಿರುವ ರಜೆಗಳು',
      leave_cycle: 'ರಜೆ ಸೈಕಲ್',
      applyforleave: {
        from: 'ರಿಂದ*',
        to: 'ವರೆಗೆ',
      },
    },
    salary: {
      view_details: 'ವಿವರಗಳನ್ನು ವೀಕ್ಷಿಸಿ',
    },
    tax_declaration: {
      tax_declaration_for: 'ಗಾಗಿ  ಟ್ಯಾಕ್ಸ್ ಡಿಕ್ಲರೇಶನ್',
      financial_year_date: 'ಹಣಕಾಸು ವರ್ಷ',
      hra: 'HRA',
      select_tax_regimes: 'ಟ್ಯಾಕ್ಸ್ ರಿಜಿಮ್ ಅನ್ನು ಆರಿಸಿ\n',
      declaration_until: 'ವರೆಗೆ ಡಿಕ್ಲೇರ್ ಮಾಡಿ',
      new_declaration_starts_from: 'ಹೊಸ ಡಿಕ್ಲರೇಶನ್ ಪ್ರಾರಂಭವಾಗುತ್ತದೆ',
    },
    other_income: {
      section_24_interest_paid_on_housing_loan_for_a_self_occupied: 'ಸೆಕ್ಷನ್ 24 - ಸೆಲ್ಫ್ ಆಕ್ಯುಪೈಡ್ ಪ್ರಾಪರ್ಟಿಗಾಗಿ ಹೋಮ್ ಲೋನ್  ಮೇಲೆ ಪಾವತಿಸಿದ ಬಡ್ಡಿ ಶೂನ್ಯ',
      section_24_interest_paid_on_housing_loan_for_a_let_out: 'ಸೆಕ್ಷನ್ 24 - ಲೆಟ್ ಔಟ್ ಪ್ರಾಪರ್ಟಿಗಾಗಿ ಹೋಮ್ ಲೋನ್  ಮೇಲೆ ಪಾವತಿಸಿದ ಬಡ್ಡಿ ಶೂನ್ಯ',
      inr: 'ರೂ. ',
      INR: 'ರೂ.',
    },
    payslip: {
      date_payslip: 'ಪೇಸ್ಲಿಪ್',
      hra: 'HRA',
      download: 'ಡೌನ್\u200cಲೋಡ್ ಮಾಡಿ',
    },
    current_salary_details: {
      hra: 'HRA',
      ifsc_code: 'IFSC ಕೋಡ್',
    },
    learn: {
      folder_plural: 'ಫೋಲ್ಡರ್\u200cಗಳು( {{value}} )',
    },
    insurance: {
      plan_details: {
        name: 'ನಾಮ',
      },
      life_plan: 'ಲೈನ್ ಪ್ಲ್ಯಾನ್',
    },
    tavrel_and_shifts: {
      not_assigned: {
        attendance_and_shifts: 'ಹಾಜರಾಗಿ ಮತ್ತು ಶಿಫ್ಟ್ ಮಾಡಿ',
        today_date: 'ಇಂದು',
      },
      select_site_assigned_for_the_day: 'ಈ ದಿನಕ್ಕೆ ಅಸೈನ್ ಮಾಡಿದ ಶಿಫ್ಟ್ ಆಯ್ಕೆಮಾಡಿ',
      select_shift_assigned_for_the_day: 'ಈ ದಿನಕ್ಕೆ ಅಸೈನ್ ಮಾಡಿದ ಶಿಫ್ಟ್ ಆಯ್ಕೆಮಾಡಿ',
      view_more: 'ವಿವರಗಳನ್ನು ವೀಕ್ಷಿಸಿ',
      view_other_sites: 'ಇತರ ಸೈಟ್\u200cಗಳನ್ನು ಹುಡುಕಿ',
      no_shift_available: 'ಯಾವುದೇ ಶಿಫ್ಟ್ ಲಭ್ಯವಿಲ್ಲ',
      no_site_available: 'ಯಾವುದೇ ಶಿಫ್ಟ್ ಲಭ್ಯವಿಲ್ಲ',
      youve_reached_the_location_please_continue_and_mark_attendance: 'ನೀವು ಸ್ಥಳವನ್ನು ಲೊಕೇಶನ್ ದಯವಿಟ್ಟು\n ಮುಂದುವರಿಸಿ ಮತ್ತು ಅಟೆಂಡನ್ಸ್ ಮಾರ್ಕ್ ಮಾಡಿ.',
      shift_can_be_ended_in: 'ಶಿಫ್ಟ್ ಅನ್ನು {{value}}s ನಲ್ಲಿ ಕೊನೆಗೊಳಿಸಬಹುದು',
      shift_can_be_started_in: 'ಶಿಫ್ಟ್ ಅನ್ನು {{value}} s ನಲ್ಲಿ ಪ್ರಾರಂಭಿಸಬಹುದು',
      you_can_start_this_shift_in: 'ದಲ್ಲಿ ನೀವು ಈ ಶಿಫ್ಟ್ ಅನ್ನು ಪ್ರಾರಂಭಿಸಬಹುದು',
      pending_logs: 'ಬಾಕಿ ಇರುವ ಲಾಗ್ ಗಳು',
    },
    team_page: {
      regularisation_approvals: {
        pending_for: 'ಇದಕ್ಕಾಗಿ ಬಾಕಿ ಇದೆ',
        days: 'ದಿನಗಳು',
        request_send_for_next_level_approval: 'ಮುಂದಿನ ಹಂತದ ಅನುಮೋದನೆಗಾಗಿ ರಿಕ್ವೆಸ್ಟ್ ಅನ್ನು ಕಳುಹಿಸಿ',
        request_by: 'ರಿಂದ ರಿಕ್ವೆಸ್ಟ್',
        search_by: 'ರಿಂದ ಸರ್ಚ್ ಮಾಡಿ',
        shift: 'ಶಿಫ್ಟ್',
        change: 'ಬದಲಿಸಿ',
      },
      complete_face_registration: {
        complete_face_registration: 'ಸಂಪೂರ್ಣ ಮುಖ ನೋಂದಣಿ',
        try_again: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸು',
      },
      my_team_listing: {
        searching_in: 'ನಲ್ಲಿ ಹುಡುಕಲಾಗುತ್ತಿದೆ',
      },
      my_team: {
        show_less: 'ಕಡಿಮೆ ತೋರಿಸು',
      },
      leave_approval: {
        more_than_twenty_role_names: '20 ಕ್ಕಿಂತ ಹೆಚ್ಚು ಸೈಟ್\u200cಗಳು ಇರುವುದರಿಂದ, ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಯಸಿದ ರೋಲ್ ಹೆಸರನ್ನು ಟೈಪ್ ಮಾಡಿ ಮತ್ತು ಹುಡುಕಿ',
        pending_for_approval: '{{value}} ದಿನಗಳಿಂದ ಬಾಕಿ ಇದೆ',
        reporting_to: 'ಗೆ ರಿಪೋರ್ಟ್ ಮಾಡಲಾಗುತ್ತಿದೆ',
        applied_by: 'ರಿಂದ ಅಪ್ಲೈ ಮಾಡಲಾಗಿದೆ',
        from: 'ರಿಂದ',
        to: 'ವರೆಗೆ',
      },
    },
    setting: {
      changing_language_message_2: 'ಅಪ್ಲಿಕೇಶನ್ ಅನ್ನು ರಿಲಾಂಚ್ ಮಾಡಿ',
    },
    issue_internet: {
      try_again: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸು',
    },
    splash: {
      try_again: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸು',
    },
    login_status: {
      you_logged_in_at: 'ನೀವು ಲಾಗ್ ಇನ್ ಮಾಡಿದ್ದೀರಿ',
      sync_up_will_happen_when_there_is: 'ಇದ್ದಾಗ ಸಿಂಕ್ ಅಪ್ ಸಂಭವಿಸುತ್ತದೆ',
      better_connectivity: 'ಉತ್ತಮ ಸಂಪರ್ಕ',
      try_again: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ',
      you_logged_out_at: 'ನೀವು  ಲಾಗ್ ಔಟ್ ಆಗಿದ್ದೀರಿ',
      overtime_not_assigned_worked_more: 'ಓವರ್ ಟೈಮ್ ಅಸೈನ್ ಮಾಡಲಾಗಿಲ್ಲ ಅಥವಾ ಈಗಾಗಲೇ ಓವರ್ ಟೈಮ್ ಗಿಂತ ಹೆಚ್ಚು ಕೆಲಸ ಮಾಡಲಾಗಿದೆ',
      weekly_off: 'ವೀಕ್ಲಿಆಫ್',
      rest_day: 'ವಿಶ್ರಾಂತಿ ದಿನ',
    },
    dashboard: {
      also_make_sure: 'ಅಲ್ಲದೆ ಖಚಿತಪಡಿಸಿಕೊಳ್ಳಿ',
      there_good_lighting_around_you: 'ನಿಮ್ಮ ಸುತ್ತಲೂ ಉತ್ತಮ ಬೆಳಕು ಇದೆ',
    },
    calendar: {
      sunday: 'ಭಾನುವಾರ',
      may: 'ಮೇ',
    },
    helpAndSupport: {
      open_queries: 'ಪ್ರಶ್ನೆಗಳನ್ನು ತೆರೆಯಿರಿ',
      faqs: 'FAQ ಗಳು',
      raise_your_query: 'ನಿಮ್ಮ ಪ್ರಶ್ನೆಯನ್ನು ಹೆಚ್ಚಿಸಿ',
      issue_description: 'ಸಮಸ್ಯೆಯನ್ನು ರಿಪೋರ್ಟ್ ಮಾಡಿ',
      old_vs_new: 'ಹಳೆಯ ಮತ್ತು ಹೊಸ ರೆಜಿಮ್ ನಡಿಯಲ್ಲಿ ವ್ಯತ್ಯಾಸಗಳು[ಬದಲಾಯಿಸಿ]',
      scenario_number: 'ಸನ್ನಿವೇಶ {{number}} :',
      login: 'ಲಾಗಿನ್ ಮಾಡಿ',
      login_failure: 'ಲಾಗಿನ್ ಸಮಯ',
      shift_related: 'ಶಿಫ್ಟ್ ಕೊನೆಗೊಂಡಿದೆ',
      pf: 'PF',
      request: 'ರಿಕ್ವೆಸ್ಟ್ ಮಾಡಿ',
      open: 'ಓಪನ್ ಮಾಡಿ',
      close: 'ಕ್ಲೋಸ್ ಮಾಡಿ',
    },
    document_center: {
      my: 'ನನ್ನ',
      documents: 'ಡಾಕ್ಯುಮೆಂಟುಗಳು',
      you_can_access: 'ನೀವು ಪ್ರವೇಶಿಸಬಹುದು',
      goto: 'ಇಲ್ಲಿಗೆ ಹೋಗಿ:',
    },
    optional_holiday: {
      applied_on: 'ರಿಂದ ಅಪ್ಲೈ ಮಾಡಲಾಗಿದೆ',
    },
  },
};

/**
 * Two texts end in white space: inr in other_income has a blank after the full stop, which INR
 * beside it lacks, and select_tax_regimes ends in a line break. A line break counts as a blank in
 * tables.test.ts, so both need an English text with the same ends or a settled sum. Words that
 * recur, such as try_again under splash, issue_internet and login_status, are separate entries,
 * and Sunday is ಆದಿತ್ಯವಾರ in the short lists but ಭಾನುವಾರ in calendar.
 */
export default kn_IN;
