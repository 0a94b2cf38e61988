namespace Veltrane.Client;

/// <summary>Somebody to talk to, with the time of the last message.</summary>
public sealed class ZVCPopupPrivateChatLobbySlot : Component
{
    const float LASTCHAT_UPDATE_INTERVAL = 3;

    Action<ZVMCommonProfile>? m_dOnClickChat;
    ZVMCommonProfile? m_commonProfile;
    float m_deltaTime;

    public ZVCUISlotProfile m_Slot = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public ZVCUIComStateButton? m_btnInfo;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadge = null!;
    public Label m_lbGuildName = null!;
    public Label m_lbFriendCode = null!;
    public Label m_lbLastChatTime = null!;
    public ZVCUIComStateButton m_btnChat = null!;
    public SceneObject m_objRedDot = null!;

    public void Init()
    {
        m_Slot.Init();
        ZVCUtil.SetBindFunction(m_btnChat, OnClickSlot);
        ZVCUtil.SetBindFunction(m_btnInfo, OnClickInfo);
    }

    public void SetData(
        ZVCPopupPrivateChatLobby.CHAT_LOBBY_TAB_TYPE lobbyTabType,
        PrivateChatListData privateChatData,
        Action<ZVMCommonProfile> dOnClickChat,
        bool bEnableRedDot
    )
    {
        m_dOnClickChat = dOnClickChat;
        var profile = m_commonProfile = privateChatData.commonProfile;
        Object.Name = $"Talk{profile.friendCode}";
        m_Slot.SetProfiledata(profile, (_, _) => OnClickSlot());
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_lbName.Text = profile.nickname ?? "";
        m_lbFriendCode.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_objRedDot.SetActive(bEnableRedDot);
        SetLastChatTime();
        if (lobbyTabType == ZVCPopupPrivateChatLobby.CHAT_LOBBY_TAB_TYPE.GUILD_MEMBER)
        {
            ShowGuild(ZVCGuildManager.GetMyGuildSimpleData());
        }
        else if (ZVCFriendManager.FriendListData.FirstOrDefault(friend => friend.commonProfile.userUid == profile.userUid) is { } friend)
        {
            ShowGuild(friend.guildData);
        }
        else
        {
            Object.Hide();
        }
    }

    protected override void OnFrame()
    {
        if ((m_deltaTime += Time.Delta) >= LASTCHAT_UPDATE_INTERVAL)
        {
            SetLastChatTime();
        }
    }

    void ShowGuild(ZVMGuildSimpleData? guild)
    {
        m_objGuild.SetActive(guild is { guildUid: > 0 });
        m_GuildBadge.SetData(guild?.badgeId ?? 0);
        m_lbGuildName.Text = guild?.guildName ?? "";
    }

    void SetLastChatTime()
    {
        m_deltaTime = 0;
        var last = ZVCChatManager.GetLastChatTime(m_commonProfile?.userUid ?? 0);
        m_lbLastChatTime.Text = last > DateTime.MinValue ? ZVCUtilString.GetLastTimeString(ZVMTime.LocalToUTC(last)) : "-";
    }

    void OnClickSlot() => m_dOnClickChat?.Invoke(m_commonProfile!);

    void OnClickInfo() => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_commonProfile!.userUid, ZVM_DECK_TYPE.NDT_NORMAL);
}
