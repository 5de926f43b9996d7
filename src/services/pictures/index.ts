export {
  getEmpInfo,
  getEmployeeFace,
  getProfilePic,
  removeFaceAndProfileOnLogout,
  removeProfilePic,
} from './ownPictures';
export { getAllEmpFaceRegFic, getFaceRegPic, removeTeamFaces } from './teamFaces';
export { forgetEmpFaceRegImage, useEmpFaceRegImage } from './useEmpFaceRegImage';
