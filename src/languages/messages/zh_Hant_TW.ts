/*
 * Gives the Traditional Chinese wording of the camera, location and attendance notices, under the
 * names that MessageTable sets. The texts are plain data with no logic; {{value}} in isClosed and
 * proof is the part that changes. tables.test.ts holds the messages of every language to the paths
 * and the order of messages/en_IN, so a name is added or moved in all of them together.
 */
import type { MessageTable } from '../keys';

/**
 * The wording follows Taiwan's usage and is not the Simplified text in other characters: saving is
 * 正在儲存… here and 正在保存… there, and the workplace is 站點 here and 工厂 there. Converting the characters
 * of the other table would lose this.
 */
const zh_Hant_TW: MessageTable = {
  messages: {
    platform: {
      camera: {
        camera: '相機',
        gettingReady: '正在準備…',
        firstTime: '請勿戴眼鏡、帽子或口罩，並讓光線照到臉上',
        nobody: '請將臉移入方框',
        tooFar: '請靠近一點',
        aside: '請將臉移到中央',
        several: '方框內請只保留一張臉',
        tooDark: '光線太暗：請讓光線照到臉上',
        keepInSquare: '請將臉保持在方框內',
        othersNobody: '請將相機對準人臉',
        othersUnmarked: '請讓所有人的臉都進入畫面',
        pressButton: '按下按鈕拍照',
        takePicture: '拍照',
        turnCamera: '切換相機',
        saving: '正在儲存…',
        notSaved: '無法儲存照片',
        notSavedHelp: '請在此裝置上騰出一些空間，然後重試。',
        missing: '找不到相機',
        missingHelp: '請連接相機，然後重試。',
        busy: '相機正在使用中',
        busyHelp: '請關閉正在使用相機的其他應用程式或頁面，然後重試。',
        deniedHelp: '請在此頁面網址旁允許使用相機，然後重試。',
        notLoaded: '無法載入相機',
        notLoadedHelp: '請檢查網路，然後重試。',
        tryAgain: '重試',
      },
      closingPage: {
        isClosed: '{{value}}已關閉',
        startAgain: '重新開始',
      },
    },
    position: {
      denied: '位置存取遭拒',
      denied_advice: '應用程式需要此裝置的位置才能找到您的站點。請允許使用位置，然後重試。',
      approximate: '需要您的精確位置',
      approximate_advice: '此應用程式只能使用您的大概位置，無法據此找到您的站點。請在應用程式設定中允許使用精確位置，然後重試。',
      unavailable: '找不到您的位置',
      unavailable_advice: '請開啟此裝置的定位服務，然後重試。',
      timeout: '取得位置的時間過久',
      timeout_advice: '請到室外或窗邊，然後重試。',
      searching: '正在尋找您的位置…',
      saved_without: '您的出勤已儲存，但因找不到您的位置而未附上位置。請開啟定位服務。',
      needed: '找不到您的位置。請為此應用程式開啟定位服務，然後重新驗證臉部。',
    },
    marking: {
      unknown_shifts: '無法載入您的班次',
      unreadable: '無法讀取照片。請重新驗證臉部。',
      stored_unreadable: '無法讀取此次出勤的照片。請重新標記出勤。',
      not_kept: '此次出勤既無法傳送，也無法儲存在此手機上。請重新標記。',
      start_refused: '此班次的開始記錄遭拒絕，因此結束記錄不予計入。請將此班次新增至您的出勤日誌。',
    },
    proof: '證明 {{value}}',
    card_picture_failed: '無法載入此卡的圖片',
    goes_on: '此操作仍在進行。您可以繼續使用：如果失敗，我們會告訴您。',
  },
};

export default zh_Hant_TW;
