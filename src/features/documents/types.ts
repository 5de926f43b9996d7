export interface EmployeeDocument {
  documentId: string;
  /** "Salary: Payslip March: Payslip March 2024": kind, short name, name of the file. */
  name?: string;
  category?: string;
  /** "DOC" or "PDF"; also the ending of the file. */
  documentType?: string;
  updatedTimeStamp?: string;
}

/** The documents of one category. */
export interface DocumentFolder {
  /** The category, also a part of the key of its display name. */
  title: string;
  /** The short names of its documents. */
  desc: string;
  list: EmployeeDocument[];
}

export interface PopupData {
  title: string;
  desc: string;
  location: string;
}
