/*
 * Gives the Simplified Chinese wording of the camera, location and attendance notices as one
 * nested object, checked against MessageTable. textsByPath flattens such an object, so
 * messages.position.denied leads to 位置访问被拒绝. Many notices come in pairs, a short line and what to
 * do about it: the second has the same name with Help added under camera and _advice under
 * position.
 */
import type { MessageTable } from '../keys';

/**
 * Keep {{value}} exactly as it stands, though it may move within the sentence. fillPlaceholders
 * turns 证明文件 {{value}} into 证明文件 2 for the value 2, and into 证明文件 with a blank left at its end
 * when there is no value.
 */
const zh_Hans_CN: MessageTable = {
  messages: {
    platform: {
      camera: {
        camera: '相机',
        gettingReady: '正在准备…',
        firstTime: '请勿戴眼镜、帽子或口罩，并让光线照到脸上',
        nobody: '请将脸移入方框',
        tooFar: '请靠近一点',
        aside: '请将脸移到中央',
        several: '方框内请只保留一张脸',
        tooDark: '光线太暗：请让光线照到脸上',
        keepInSquare: '请将脸保持在方框内',
        othersNobody: '请将相机对准人脸',
        othersUnmarked: '请让所有人的脸都进入画面',
        pressButton: '按下按钮拍照',
        takePicture: '拍照',
        turnCamera: '切换相机',
        saving: '正在保存…',
        notSaved: '无法保存照片',
        notSavedHelp: '请在此设备上腾出一些空间，然后重试。',
        missing: '未找到相机',
        missingHelp: '请连接相机，然后重试。',
        busy: '相机正在使用中',
        busyHelp: '请关闭正在使用相机的其他应用或页面，然后重试。',
        deniedHelp: '请在此页面地址旁允许使用相机，然后重试。',
        notLoaded: '无法加载相机',
        notLoadedHelp: '请检查网络，然后重试。',
        tryAgain: '重试',
      },
      closingPage: {
        isClosed: '{{value}}已关闭',
        startAgain: '重新开始',
      },
    },
    position: {
      denied: '位置访问被拒绝',
      denied_advice: '需要此设备的位置才能找到您的工厂。请允许此应用使用位置，然后重试。',
      approximate: '需要您的精确位置',
      approximate_advice: '此应用只能使用您的大致位置，无法据此找到您的工厂。请在应用设置中允许使用精确位置，然后重试。',
      unavailable: '找不到您的位置',
      unavailable_advice: '请打开此设备的定位服务，然后重试。',
      timeout: '获取您的位置超时',
      timeout_advice: '请到室外或窗边，然后重试。',
      searching: '正在查找您的位置…',
      saved_without: '您的考勤已保存，但找不到您的位置，因此不含位置信息。请打开定位服务。',
      needed: '找不到您的位置。请为此应用打开定位服务，然后重新扫脸验证。',
    },
    marking: {
      unknown_shifts: '无法加载您的班次',
      unreadable: '无法读取照片。请重新扫脸验证。',
      stored_unreadable: '无法读取此次考勤的照片。请重新标记考勤。',
      not_kept: '此次考勤既无法发送，也无法保存在此手机上。请重新标记。',
      start_refused: '此班次的开始记录被拒绝，因此结束记录无效。请在考勤日志中添加此班次。',
    },
    proof: '证明文件 {{value}}',
    card_picture_failed: '无法加载此卡的图片',
    goes_on: '此操作仍在进行。您可以继续使用：如果失败，我们会告诉您。',
  },
};

export default zh_Hans_CN;
