namespace Veltrane.Client;

// The player's own profile.
// TODO(ZVC_SCEN_FRIEND): in that scene each of these replies is passed on to it
public static partial class ZVCPacketHandlersLobby
{
    static ZVMUserProfileData? MyProfile => ScenManager.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;

    public static void OnRecv(ZVMPacket_MY_USER_PROFILE_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ScenManager.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData = sPacket.userProfileData;
            ZVCUIUserInfo.LoadedInstance?.UpdateProfile();
            // TODO(ZVCUIPopupOfficeInteract): UpdateMyBizCard while it is open
        }
    }

    public static void OnRecv(ZVMPacket_GREETING_MESSAGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIUserInfo.m_sComment = sPacket.message ?? "";
        }
    }

    public static void OnRecv(ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIUserInfo.m_sComment = ZVCFilterManager.CheckBadChat(sPacket.intro);
            MyProfile?.friendIntro = ZVCUIUserInfo.m_sComment;
        }

        // After a refusal the field goes back to what holds.
        ZVCUIUserInfo.OpenedInstance?.UpdateCommentUI();
    }

    public static void OnRecv(ZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            MyProfile?.commonProfile.frameId = sPacket.selfiFrameId;
            ZVCUIUserInfo.LoadedInstance?.UpdateProfile();
        }
    }

    public static void OnRecv(ZVMPacket_BACKGROUND_CHANGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCScenManager.CurrentUserData()?.backGroundInfo = sPacket.backgroundInfo;
            ZVCUIChangeLobby.CheckInstanceAndClose();
            ZVCUIUserInfo.CheckInstanceAndClose();
        }
    }
}
