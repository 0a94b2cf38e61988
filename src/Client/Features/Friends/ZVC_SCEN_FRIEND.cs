using static Veltrane.Client.ZVCUIFriendTopMenu;

namespace Veltrane.Client;

/// <summary>The friends screen; and, wherever the player is, his own profile.</summary>
public sealed class ZVC_SCEN_FRIEND() : ScreenScene<ZVCUIFriend>(ZVM_SCEN_ID.NSI_FRIEND)
{
    FRIEND_TOP_MENU_TYPE m_eReservedOpenRegisterTab;

    /// <summary>
    /// The player's own profile, once it has been asked for. Many other screens read it. The server sends it only then, so that what has
    /// changed since is taken from the player's record.
    /// </summary>
    public ZVMUserProfileData? m_UserProfileData
    {
        get
        {
            if (field is { } profile && ZVCScenManager.CurrentUserData() is { } user)
            {
                (profile.commonProfile.nickname, profile.commonProfile.level) = (user.m_UserNickName, user.m_UserLevel);
                if (ZVCGuildManager.MyGuildData is not null || ZVCGuildManager.MyData.guildUid == 0)
                {
                    profile.guildData = ZVCGuildManager.GetMyGuildSimpleData();
                }
            }

            return field;
        }
        set;
    }

    /// <summary>The screen, for messages that concern it: only while this is the current scene.</summary>
    public ZVCUIFriend? Screen =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_FRIEND ? ZVCUIFriend.LoadedInstance : null;

    /// <summary>For the next visit only.</summary>
    public void SetReservedTab(FRIEND_TOP_MENU_TYPE tab) => m_eReservedOpenRegisterTab = tab;

    public override void DoAfterLogout() => m_UserProfileData = null;

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIFriend.Instance?.Open(m_eReservedOpenRegisterTab);
        SetReservedTab(FRIEND_TOP_MENU_TYPE.FTMT_MANAGE);
        if (m_UserProfileData is null)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }
    }

    /// <summary>The next visit begins with the friends again, whichever list was looked at last.</summary>
    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCPopupImageChange.CheckInstanceAndClose();
        ZVCPopupFriendInfo.CheckInstanceAndClose();
    }
}
