namespace Veltrane.Client;

/// <summary>Somebody whom the player can invite to a match. On an invitation and in a room the same plate tells only who it is.</summary>
public sealed class ZVCUIGauntletFriendSlot : Component
{
    static readonly Color own = new(1, 0xDF / 255f, 0x5D / 255f, 1);

    FriendListData? m_FriendListData;
    long m_UserUID;

    public ZVCUISlotProfile? m_ZVCUISlot;

    /// <summary>Last seen within one, two and three minutes.</summary>
    public List<SceneObject> m_lstMinutes = [];
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;

    /// <summary>The friend code.</summary>
    public Label? m_lbUID;
    public Label? m_lbLastOnlineTime;
    public ZVCUIComStateButton? m_csbtnSimpleUserInfoSlot;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadgeUI = null!;
    public Label? m_lbGuildName;
    public ZVCUIComStateButton? m_csbtnInviteToCustomMatch;

    public void Init()
    {
        m_ZVCUISlot?.Init();
        ZVCUtil.SetBindFunction(m_csbtnInviteToCustomMatch, Invite);
        ZVCUtil.SetBindFunction(m_csbtnSimpleUserInfoSlot, OpenProfile);
    }

    public void SetUI(ZVMUserProfileData? person)
    {
        if (person is not null)
        {
            SetUIData(person.commonProfile, person.guildData);
        }
    }

    public void SetUI(FriendListData? person, bool bShowTimeAndButtons)
    {
        m_FriendListData = person;
        if (person is null)
        {
            return;
        }

        SetUIData(person.commonProfile, person.guildData);
        if (bShowTimeAndButtons)
        {
            // Both are the server's: the device may be in another zone.
            var minutes = (ZVCSynchronizedTime.GetServerUTCTime() - person.lastLoginDate).TotalMinutes;
            foreach (var (index, mark) in m_lstMinutes.Index())
            {
                mark.SetActive(minutes <= index + 1 && (index == 0 || minutes > index));
            }

            m_lbLastOnlineTime?.Text = ZVCUtilString.GetLastTimeString(person.lastLoginDate);
        }
    }

    void SetUIData(ZVMCommonProfile profile, ZVMGuildSimpleData? guild)
    {
        m_UserUID = profile.userUid;
        m_ZVCUISlot?.SetProfiledata(profile, null);
        m_lbName.Text = ZVCUtilString.GetUserNickname(profile.nickname, bOpponent: true);
        m_lbName.Color = profile.userUid == ZVCScenManager.CurrentUserData()?.m_UserUID ? own : Palette.White;
        m_lbUID?.Text = ZVCUtilString.GetFriendCode(profile.friendCode, bOpponent: true);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_objGuild.SetActive(guild is { guildUid: > 0 });
        if (guild is { guildUid: > 0 })
        {
            m_GuildBadgeUI.SetData(guild.badgeId, bOpponent: true);
            m_lbGuildName?.Text = ZVCUtilString.GetUserGuildName(guild.guildName, bOpponent: true);
        }
    }

    void Invite()
    {
        if (m_FriendListData is not { } friend)
        {
            return;
        }

        if (ZVCPacketHandlersLobby.HasRooms)
        {
            ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PVP_ROOM_INVITE_REQ(friend);
        }
        else
        {
            ZVCPrivatePVPMgr.SendInvite(friend);
        }
    }

    void OpenProfile()
    {
        if (m_UserUID > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_UserUID, ZVM_DECK_TYPE.NDT_PVP);
        }
    }
}
