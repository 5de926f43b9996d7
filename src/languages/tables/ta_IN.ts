/*
 * Supplies Tamil wording for the app's screens, in groups under fendra_app. The same name can
 * stand for a text in one place and a group in another: salary.payslip is a text, while payslip
 * directly under fendra_app is a group. For that reason a text is known by its whole path and not
 * by its last name. Status words are repeated wherever a screen needs them; pending, for instance,
 * stands in leaves, learn, edit_profile and leave_approval, and a new wording has to be entered in
 * each.
 */
import type { LanguageTable } from '../keys';

/**
 * The name 'You_dont_have_edit_face_permission.' ends in a dot that belongs to it. Its path
 * therefore ends in a dot too, and cutting that path at the dots would give an empty last name.
 * Some texts begin with a case ending, such as -க்கான in tax_declaration_for or -இல் in
 * you_can_start_this_shift_in; the hyphen ties the ending to the word that comes before it.
 */
const ta_IN: LanguageTable = {
  fendra_app: {
    home_page: {
      success_implemented_button: 'எனக்குக் கிடைத்தது',
      feeds: 'ஃபீட்',
    },
    profile: {
      app_version: 'பயன்பாட்டின் பதிப்பு',
    },
    attendance_logs: {
      weekly: {
        present: 'வந்துள்ளேன்',
        half_day: 'அரை நாள்',
      },
      monthly: {
        present: 'வந்துள்ளேன்',
      },
      attendance_log_for: 'க்கான அடெண்டன்ஸ் பதிவு',
      early_out: 'வேகமாக வெளியேறுகிறீர்கள்',
    },
    leaves: {
      x_left: 'மீதமுள்ளது',
      x_leaves: 'விடுப்புகள்',
      x_leaves_left: 'மீதமுள்ள விடுப்புகள்',
      leave_cycle: 'விடுப்பு சுழற்சி:',
      applyforleave: {
        to: 'பெறுநர்*',
      },
      pending: 'முடிக்கப்பெறாமல் உள்ளது',
      annual_leaves: 'வருடாந்திர விடுப்புகள்',
      sick_leaves: 'உடல் நலக் குறைவு விடுப்புகள்',
      casual_leaves: 'சாதாரண விடுப்புகள்',
      leave_session: 'செஷன் விட்டு வெளியேறுங்கள்',
    },
    salary: {
      payslip: 'பே ஸ்லிப் சுருக்கம்',
    },
    tax_declaration: {
      tax_declaration_for: '-க்கான வரி அறிவிப்பு',
      financial_year_date: 'நிதி ஆண்டு',
      hra: 'HRA',
      declaration_until: 'வரை உறுதிமொழி அளிக்கிறேன்',
    },
    income_from_other_source_section_80_c: {
      '80_c_life_insurance_premium': 'லைஃப் இன்சூரன்ஸ் பிரீமியம்',
      '80_c_contribution_to_pension_fund': '80C - ஓய்வூதிய நிதிக்கான பங்களிப்பு',
    },
    payslip: {
      date_payslip: 'பே ஸ்லிப்',
      hra: 'HRA',
      pt: 'PT',
    },
    current_salary_details: {
      hra: 'HRA',
      esi_no: 'ESI எண்.',
      da: 'தினசரி படி',
    },
    learn: {
      pending: 'முடிக்கப்பெறாமல் உள்ளது',
    },
    insurance: {
      plan_details: {
        name: 'பெயர்',
      },
      life_plan: 'லேன் பிளான்',
    },
    tavrel_and_shifts: {
      not_assigned: {
        today_date: 'இன்று |',
      },
      no_site_available: 'ஷிஃப்ட் எதுவும் கிடைக்கவில்லை',
      shift_can_be_ended_in: 'ஷிஃப்டை {{value}} வினாடிகளில் முடிக்கலாம்',
      you_can_start_this_shift_in: '-இல் இந்த ஷிஃப்டை நீங்கள் தொடங்கலாம்',
    },
    team_page: {
      regularisation_approvals: {
        pending_for: 'க்கு முடிக்கப்பெறாமல் உள்ளது',
        days: 'நாட்கள்',
        request_by: 'இன் கோரிக்கை',
        search_by: 'மூலம் தேடவும்',
        apply: 'விண்ணப்பிக்கவும்',
        update: 'புதுப்பிக்கவும்',
      },
      complete_face_registration: {
        complete_face_registration: 'முழுமையான முகப் பதிவு',
        'You_dont_have_edit_face_permission.': 'முகத்தைத் திருத்துவதற்கான அனுமதி உங்களுக்கு இல்லை.',
      },
      edit_profile: {
        pending: 'முடிக்கப்பெறாமல் உள்ளது',
      },
      employee_profile: {
        present: 'வந்துள்ளேன்',
      },
      my_team_listing: {
        filter: 'வடிகட்டவும்',
        apply: 'விண்ணப்பிக்கவும்',
        searching_in: 'இல் தேடுகிறது',
      },
      site_shift_listing: {
        logged_out: 'வெளியேறிவிட்டீர்கள்',
        miss_logout: 'வெளியேறுவதை தவறவிட்டீர்கள்',
      },
      team_attendance: {
        logged_out: 'வெளியேறிவிட்டீர்கள்',
        present: 'வந்துள்ளேன்',
        miss_logout: 'வெளியேறுவதை தவறவிட்டீர்கள்',
      },
      terminate_employee: {
        terminated: 'நிறுத்தப்பட்டார்',
      },
      my_team: {
        sites: 'சைட்கள்',
      },
      leave_approval: {
        pending: 'முடிக்கப்பெறாமல் உள்ளது',
        filter: 'வடிகட்டவும்',
        apply: 'விண்ணப்பிக்கவும்',
        pending_for_approval: '{{value}} நாட்களுக்கு நிலுவையில் உள்ளது',
        reporting_to: 'க்கு தெரிவிக்கப்படுகிறது',
        applied_by: 'ஆல் விண்ணப்பிக்கப்பட்டது',
        from: 'வரை',
        to: 'பெறுநர்',
      },
    },
    setting: {
      changing_language_message_2: 'இல் அப்ளிகேஷனை மீண்டும் தொடங்கவும்',
    },
    login_status: {
      you_logged_in_at: 'இல் நீங்கள் உள்நுழைந்துள்ளீர்கள்',
      sync_up_will_happen_when_there_is: 'இருக்கும்போது ஒத்திசைவு நடக்கும்',
      better_connectivity: 'வேகமான இணைப்பு',
      you_logged_out_at: 'இல் நீங்கள் வெளியேறியுள்ளீர்கள்',
      marking_wrong_shift: 'வறான ஷிஃப்டில் குறிக்கப்படுகிறது',
    },
    helpAndSupport: {
      scenario_number: 'சூழ்நிலை {{number}} :',
      pf: 'PF',
    },
  },
};

/**
 * {{value}} and {{number}} are names that the code looks up, so they stay in Latin letters within
 * the Tamil text. With number 2, fillPlaceholders turns scenario_number into சூழ்நிலை 2 :.
 */
export default ta_IN;
