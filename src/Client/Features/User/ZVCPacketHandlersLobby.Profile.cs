/*
 * Handles the server's answers about profiles. A handler checks the error code, writes the
 * accepted values into the cached profile or user data, and then refreshes or closes the screens
 * concerned. The write must come before the refresh, because RefreshMyProfile passes no data
 * along.
 */
namespace Veltrane.Client;

// The player's own profile, and other people's.
public static partial class ZVCPacketHandlersLobby
{
    /// <summary>
    /// Null while there is no friend scene or it holds no profile yet; updates made through it with
    /// ?. are then dropped.
    /// </summary>
    static ZVMUserProfileData? MyProfile => ScenManager.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;

    public static void OnRecv(ZVMPacket_MY_USER_PROFILE_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // Replaces the whole object, so a reference to the earlier profile taken elsewhere no
            // longer sees later changes.
            ScenManager.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData = sPacket.userProfileData;
            RefreshMyProfile();
            FriendScreen?.RefreshMentoring();
            ZVCUIPopupOfficeInteract.OpenedInstance?.UpdateMyBizCard();
        }
    }

    public static void OnRecv(ZVMPacket_USER_PROFILE_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCFriendManager.Renew(sPacket.userProfileData.commonProfile);
            ZVCPopupFriendInfo.Instance?.Open(sPacket.userProfileData);
        }
    }

    public static void OnRecv(ZVMPacket_SET_EMBLEM_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // An index outside the list gives null, so the cache stays as it is instead of the lookup
        // throwing. The screen below gets the packet either way.
        if (MyProfile?.emblems.ElementAtOrDefault(sPacket.index) is { } emblem)
        {
            (emblem.id, emblem.count) = (sPacket.itemId, sPacket.count);
        }

        FriendScreen?.m_ZVCUIFriendMyProfile.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // The popup waits for this answer. After a refusal the method has already returned, so the
        // popup stays open for another choice.
        ZVCPopupImageChange.CheckInstanceAndClose();
        if (MyProfile?.commonProfile is { } profile)
        {
            (profile.mainUnitId, profile.mainUnitSkinId) = (sPacket.mainCharId, sPacket.mainCharSkinId);
        }

        RefreshMyProfile();
    }

    public static void OnRecv(ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIDeckViewer.CheckInstanceAndClose();
            // The request named a deck by its index; the answer carries the deck itself, which is
            // stored here.
            MyProfile?.profileDeck = sPacket.deckData;
            RefreshMyProfile();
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
            // Filtered once and stored in both places, so the user info screen and the profile
            // hold the same words. After a refusal neither is touched, and the refreshes below
            // still run.
            ZVCUIUserInfo.m_sComment = ZVCFilterManager.CheckBadChat(sPacket.intro);
            MyProfile?.friendIntro = ZVCUIUserInfo.m_sComment;
        }

        // After a refusal the field goes back to what holds.
        ZVCUIUserInfo.OpenedInstance?.UpdateCommentUI();
        RefreshMyProfile();
    }

    public static void OnRecv(ZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            MyProfile?.commonProfile.frameId = sPacket.selfiFrameId;
            RefreshMyProfile();
        }
    }

    public static void OnRecv(ZVMPacket_BACKGROUND_CHANGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // The background belongs to the user data and not to the profile, so the profile
            // screens need no refresh here.
            ZVCScenManager.CurrentUserData()?.backGroundInfo = sPacket.backgroundInfo;
            ZVCUIChangeLobby.CheckInstanceAndClose();
            ZVCUIUserInfo.CheckInstanceAndClose();
        }
    }

    static void RefreshMyProfile()
    {
        ZVCUIUserInfo.LoadedInstance?.UpdateProfile();
        FriendScreen?.m_ZVCUIFriendMyProfile.Refresh();
    }
}
