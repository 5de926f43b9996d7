/*
 * Supplies Arabic wording for the app's screens, as groups nested under fendra_app, such as
 * leaves, payslip or calendar. textsByPath flattens a table of this shape into a map, so a text is
 * found by the names from the root down, as in fendra_app.leaves.days. The groups share nothing:
 * weekday names stand separately in attendance_logs, shifts and calendar, and a change to one
 * leaves the others as they are. The import is of a type alone, so at run time the module is plain
 * data.
 */
import type { LanguageTable } from '../keys';

/**
 * The names are part of the path and have to stay as written, capitals and signs included. inr and
 * INR in other_income are two keys, and so are 'leave_cycle:' and leave_cycle in leaves. The name
 * that ends in sr._citizen holds a dot, so its path cannot be cut back into names at the dots and
 * has to be looked up whole. For accured_leaves, fillPlaceholders with the value 2 gives a text
 * that begins تكسب 2 إجازة; without a value nothing takes the number's place and two blanks stand
 * side by side.
 */
const ar_AE: LanguageTable = {
  fendra_app: {
    wrong_password_login_page: {
      wrong_password: 'لقد أدخلت otp أو كلمة مرور غير صحيحة. المحاولات المتبقية:',
    },
    login_using_otp: {
      'second(s)': 'ثانية (ثوان)',
    },
    home_page: {
      'tavrel_&_shifts': 'الحضور والمناوبات',
      tavrel_and_shifts: 'الحضور والمناوبات',
      success_implemented_message: 'تهانينا، تم تنفيذ تغيير اللغة بنجاح',
      leaves_and_holidays: 'الإجازات و\nعطل',
      feeds: 'ملف',
    },
    profile: {
      male_female: 'الذكور الإناث',
    },
    'tavrel_&_shifts': {
      not_assigned: {
        'attendance_&_shifts': 'الحضور والمناوبات',
      },
      assigned: {
        start_shift: 'ابدأ التحول',
        end_shift: 'التحول النهائي',
      },
    },
    select_shift: {
      suggested_shifts: 'التحولات المقترحة',
    },
    attendance_logs: {
      weekly: {
        sun: 'الأحد',
        mon: 'الإثنين',
        wed: 'الاربعاء',
        sat: 'السبت',
        absent_missed_punch: 'غائب\\/كمة مفقودة',
        weekly_off: ' إجازة\\إ.أ.',
      },
      monthly: {
        sun: 'الأحد',
        mon: 'الإثنين',
        wed: 'الاربعاء',
        sat: 'السبت',
      },
      attendance_log_for: 'سجل الحضور لـ',
      reason_for: 'سبب التسجيل',
      select_reason: 'حدد سبب التسجيل',
      missed_out_punch: 'اثر ضائع',
      missed_in_and_out_punch: 'اثر ضائع وغائب',
      message_cancelled: 'تم إلغاء الطلب الذي تم إرساله من أجل الموافقة',
      logs_are_available: 'السجلات متوفرة',
      are_you_sure_want_to_delete_this_log: 'هل أنت متأكد أنك تريد حذف هذا السجل؟',
    },
    shifts: {
      sun: 'الأحد',
      mon: 'الإثنين',
      wed: 'الاربعاء',
      sat: 'السبت',
    },
    leaves: {
      'leave_cycle:': 'دورة الإجازة:',
      x_left: 'المتبقي',
      x_leaves: 'الإجازات',
      x_leaves_left: 'الإجازات المتبقية',
      leave_cycle: 'دورة الإجازة:',
      you_have_not_taken_any_leaves_yet: 'لم تأخذ أي أوراق بعد. يرجى التقدم بطلب للحصول على الإجازات إذا لزم الأمر.',
      applyforleave: {
        leave_request_sending: 'تم إرسال طلب الإجازة الخاص بك إلى مديرك للموافقة عليه\n يرجى التحقق من الحالة في سجل الإجازات.',
      },
      days: 'يوم (أيام)',
      casual_leaves: 'أوراق عارضة',
      accured_leaves: 'تكسب {{value}} إجازة جديدة كل شهر، وتسمى الإجازة المستحقة',
      leave_session: 'مغادرة الجلسة',
    },
    salary: {
      view_details: 'عرض التفاصيل',
    },
    tax_declaration: {
      financial_year_date: 'السنة المالية',
      hra: 'HRA',
      sub_new_regime: 'بموجب النظام الضريبي الجديد، يتم دفع الضريبة بمعدلات أقل على الدخل حتى 1.5 مليون روبية مقارنة بالنظام القديم.',
    },
    hra: {
      is_metro: 'أي إس مترو',
      landlord_pan: 'عموم المالك',
      other_lta: 'LTA أخرى',
    },
    other_income: {
      section_24_interest_paid_on_housing_loan_for_a_self_occupied: 'القسم 24 - الفائدة المدفوعة على قرض الإسكان لعقار مشغول ذاتياً لاغية',
      inr: 'روبية هندية',
      INR: 'روبية هندية',
    },
    income_from_other_source_section_80_c: {
      '80_c_life_insurance_premium': '80C - قسط التأمين على الحياة',
      '80_c_sukanya_samriddhi_scheme': '80C - مخطط سوكانيا سامريدهي',
      '80_c_NABARD_bonds': '80C - سندات نابارد',
    },
    other_deductions: {
      '80_ccd_(1b)_national_pension_schemen_(nps)_null': '80CCD (1B) - مخطط المعاشات الوطني (NPS) لاغٍ',
      '80_ccd_(1b)_national_pension_schemen_(nps)': '80CCD (1B) - مخطط المعاشات الوطني (NPS)',
      '80_d_medical_insurance_premium_parents_sr._citizen': '80D - قسط التأمين الطبي - الوالدين - المواطن الأب',
    },
    add_income_from_previous_employer: {
      employer_name: 'اسم صاحب العمل',
      pf_deduction: 'خصم PF',
    },
    payslip: {
      select_month: 'اختر الشهر',
      date_payslip: 'إيصال الدفع',
      hra: 'HRA',
      special_allowance: 'بدل خاص',
      children_education_allowance: 'بدل تعليم الأطفال',
      pf_employee_contribution: 'PF (مساهمة الموظف)',
      pt: 'حزب العمال',
      download_month_date_payslip: 'تنزيل x قسيمة الدفع',
    },
    current_salary_details: {
      hra: 'HRA',
      children_education_allowance: 'بدل تعليم الأطفال',
      special_allowance: 'بدل خاص',
      total_ctc: 'مجموع CTC',
      pf_applicable: 'PF المعمول به',
      pf_no: 'رقم PF',
      ifsc_code: 'كود IFSC',
      da: 'DA',
    },
    calendar: {
      sunday: 'الأحد',
      monday: 'الاثنين',
      wednesday: 'الأربعاء',
      saturday: 'السبت',
      january: 'يناير',
      december: 'ديسمبر',
    },
    helpAndSupport: {
      request_error_msg: 'غير قادر على متابعة طلبك، يرجى المحاولة مرة أخرى بعد مرور بعض الوقت.',
      close: 'غلق',
    },
    document_center: {
      my_Documents_nextline: 'الوثائق\nخاصتي',
      my_document_center: 'المستند الخاص بي \nمركز',
      my: 'لي',
      documents: 'الوثائق',
      ok: 'نعم',
      ONBOARDING: 'الإعداد',
      SALARY: 'راتب',
      CERTIFICATES: 'الشهادات',
      OTHERS: 'آخرون',
      goto: 'الانتقال إلى:',
    },
    optional_holiday: {
      view: 'منظر',
      reason_for_rejection: 'سبب الرفض :',
      applied_on: 'تطبق على',
      locked_error_message: 'وفي انتظار الموافقة',
    },
    tavrel_revamp: {
      you_are_working_here: 'أنت تعمل هنا',
      make_sure_warning_text: 'احرص على إكمال وقت المناوبة لتجنب الانتظام في العمل',
    },
  },
};

/**
 * Blanks and line breaks belong to the wording. leaves_and_holidays has a line break inside it,
 * and weekly_off opens with a blank. tables.test.ts accepts a blank at an end only where the
 * English text has blanks at the same ends, or where the wording is settled in givenTexts.json, so
 * tidying such a text can make that test fail.
 */
export default ar_AE;
