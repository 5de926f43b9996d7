export { endingOf } from './fileNames';
export { mediaTypeOf } from './mediaTypes';
export { findSaved, openFile, saveFile, type SavedFile } from './savedFiles';
export { downloadFile, downloadFileShare, downloadS3File, downloadS3PDFFile } from './signedFiles';
export { tellFailedDownload } from './tellFailedDownload';
