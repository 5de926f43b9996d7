/** These screens share most of their code, so they load in one piece. */
export { default as HelpAndSupport } from './HelpAndSupport';
export { default as HelpCategorySection } from './answers/HelpCategorySection';
export { default as HelpSubCategoryDetail } from './answers/HelpSubCategoryDetail';
export { default as ITDeclarationFAQ } from './taxSlabs/ITDeclarationFAQ';
export { default as YourQuery } from './queries/YourQuery';
export { default as QueryDetailPage } from './queries/QueryDetailPage';
export { default as HelpZendeskForm } from './form/HelpZendeskForm';
export { default as ApiFailureScreen } from './ApiFailureScreen';
