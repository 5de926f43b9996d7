/*
 * Supplies Bengali wording for the app's screens, in groups under fendra_app. Most groups hold
 * their texts directly, while team_page is split again by screen, which makes its paths one name
 * longer, as in fendra_app.team_page.leave_approval.to. tables.test.ts takes the second name of a
 * path as the group, so all parts of team_page share one line of sums there, counted through in
 * the order of the English keys.
 */
import type { LanguageTable } from '../keys';

/**
 * A placeholder is filled by its name. scenario_number asks for number, while the other
 * placeholders here ask for value: given number 1, fillPlaceholders makes দৃশ্যকল্প 1 : of it, but
 * given only value 1 it leaves the place empty. Word endings can hang on a placeholder, as in
 * {{value}}-এর, so they move together with it when a sentence is rearranged.
 */
const bn_IN: LanguageTable = {
  fendra_app: {
    home_page: {
      tavrel_and_shifts: 'উপস্থিতি এবং শিফট',
    },
    profile: {
      highly_skilled: 'অতিমাত্রায় দক্ষ',
    },
    leaves: {
      x_left: 'বাকি',
      x_leaves: 'ছুটি',
      x_leaves_left: 'ছুটি বাকি',
      leave_cycle: 'ছুটির সাইকল:',
      applyforleave: {
        to: 'প্রতি*',
      },
      accured_leaves: 'আপনি প্রতি মাসে {{value}} নতুন ছুটি পান, একে বলা হয় সুনির্দিষ্ট ছুটি',
      leave_session: 'সেশন ছেড়ে দিন',
    },
    salary: {
      view_details: 'বিশদ দেখুন',
    },
    tax_declaration: {
      financial_year_date: 'আর্থিক বছরের জন্য',
      hra: 'HRA',
      declaration_until: 'ঘোষণা করুন যতক্ষণ না',
    },
    income_from_other_source_section_80_c: {
      '80_c_unit_linked_insurance_plan_(ulip)': '80C - ইক্যুইটি লিঙ্কড ইনস্যুরেন্স প্ল্যান (ULIP)',
      '80_c_employee_provident_fund_(epf)': '80C - কর্মচারী প্রভিডেন্ট ফান্ড (ইপিএফ)',
      '80_c_NABARD_bonds': '80C - NABARD বন্ড',
    },
    payslip: {
      date_payslip: 'পেস্লিপ',
      hra: 'HRA',
      pt: 'PT',
    },
    current_salary_details: {
      hra: 'HRA',
      total_ctc: 'মোট CTC',
      ifsc_code: 'IFSC কোড',
      da: 'DA',
    },
    learn: {
      folder_plural: 'ফোল্ডার ( {{value}} )',
    },
    insurance: {
      plan_details: {
        name: 'নামা',
      },
      life_plan: 'লেইন প্ল্যান',
    },
    tavrel_and_shifts: {
      not_assigned: {
        today_date: 'আজ |',
      },
      assigned: {
        hours_completed: 'সময় শেষ হয়েছে',
        start_shift_min_prior_from_the_shift_timing: 'শিফট শুরুর সময়ের থেকে {{value}} মিনিট আগে শিফট শুরু করুন',
      },
      select_role_to_mark_attendance: 'উপস্থিতি চিহ্নিত করার জন্য ভূমিকা নির্বাচন করুন৷',
      there_are_no_sites_allocates_to_you: 'আপনাকে কোনও শিফট বরাদ্দ করা হয়নি',
      shift_can_be_ended_in: 'শিফট {{value}} সেকেন্ডে শেষ হতে পারে',
      shift_can_be_started_in: 'শিফট {{value}} সেকেন্ডে শুরু করা যেতে পারে',
      youre_not_near_to_with_please_navigate_to_the_site_for_marking_attendance: 'আপনি {{value}}-এর কাছাকাছি নন। অনুগ্রহ করে উপস্থিতি চিহ্নিত করার জন্য সাইটে নেভিগেট করুন।',
    },
    team_page: {
      regularisation_approvals: {
        request_by: 'অনুরোধ করছেন',
        search_by: 'অনুসন্ধান করছেন',
        apply: 'আবেদন করুন',
      },
      complete_face_registration: {
        send_sms_alert: 'এসএমএস সতর্কতা পাঠান',
      },
      my_team_listing: {
        since_site: 'এখানে 20 টিরও বেশি সাইট আছে, তাই অনুগ্রহ করে আপনার পছন্দসই সাইটের নাম টাইপ করুন এবং অনুসন্ধান করুন।',
        since_role: 'এখানে 20 টিরও বেশি সাইট আছে, তাই অনুগ্রহ করে আপনার পছন্দসই সাইটের নাম টাইপ করুন এবং অনুসন্ধান করুন।',
        apply: 'আবেদন করুন',
        no_data_found: 'কোনও ঠিকানা পাওয়া যায়নি।',
      },
      site_shift_listing: {
        no_Show: 'কোনও শো নেই',
      },
      team_attendance: {
        no_show: 'কোনও শো নেই',
      },
      terminate_employee: {
        terminated: 'সমাপ্ত',
      },
      my_team: {
        shifts: 'সমস্ত শিফট',
      },
      leave_approval: {
        no_results_found: 'কোনও ঠিকানা পাওয়া যায়নি।',
        apply: 'আবেদন করুন',
        pending_for_approval: '{{value}} দিনের জন্য বাকি।',
        reporting_to: 'রিপোর্ট করা হয়েছে',
        to: 'প্রতি',
      },
    },
    setting: {
      changing_language_message_2: 'অ্যাপ্লিকেশন রিলঞ্চ করুন',
    },
    login_status: {
      awesome_photo_is_captured_successfully_not_happy_retake: 'অসাধারণ! ফটো সফলভাবে ক্যাপচার করা হয়েছে\n খুশী নন? পুনরায় নেওয়া যাক',
      sync_up_will_happen_when_there_is: 'তখন সিঙ্ক আপ হবে যখন',
      better_connectivity: 'আরও ভাল সংযোগ',
      duplicate_log_found: 'ডুপ্লিকেট লগ পাওয়া গেছে।',
      attendance_captured: 'উপস্থিতি ক্যাপচার করা হয়েছে!',
    },
    calendar: {
      friday: 'শুক্রবার',
    },
    helpAndSupport: {
      open_queries: 'প্রশ্ন খুলুন',
      scenario_number: 'দৃশ্যকল্প {{number}} :',
      old_regime_description_pt_2: 'বাড়ি ভাড়া ভাতা (এইচআরএ)',
      pf: 'PF',
      open: 'খুলুন',
      rated_as: 'কি হিসাবে রেট করা হয়েছে:',
    },
    tavrel_revamp: {
      past_logs_rejected: 'আপনার অতীতের সব লগ প্রত্যাখ্যান করা হয়েছে',
    },
  },
};

/**
 * Texts that look alike are still separate entries. since_site and since_role hold the same
 * sentence, and the word for "to" carries a star in applyforleave but none in leave_approval.
 * no_Show and no_show differ by a capital and sit in different groups, so a lookup with the wrong
 * case finds nothing.
 */
export default bn_IN;
