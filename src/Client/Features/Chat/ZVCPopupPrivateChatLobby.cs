namespace Veltrane.Client;

/// <summary>
/// Conversations with friends and members of the guild: the list of all, or one of them. It stands at the right edge, on the friends screen
/// beside list and profile, elsewhere over a shade.
/// </summary>
[ScreenLayout("AB_UI_CHAT", "AB_UI_CHAT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupPrivateChatLobby : Popup<ZVCPopupPrivateChatLobby>
{
    int m_SoundID = -1;

    /// <summary>The partner's friend code: a blocked player is in no list any more.</summary>
    long m_friendCode;

    public SceneObject m_objShade = null!;
    public SceneObject m_objColumn = null!;
    public SceneObject m_objLobby = null!;
    public ZVCUIComChat m_Chat = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    /// <summary>Kept free for the top bar, where that stays in use.</summary>
    public float m_fTopBar;

    bool IsTalking => m_Chat.Object.ActiveSelf;

    /// <param name="reservedChatRoomUid">Above 0: with whom the conversation opens at once.</param>
    public void Open(long reservedChatRoomUid = 0)
    {
        m_SoundID = ZVCSoundManager.PlaySound("FX_UI_CHAT_INTRO", 1, 0, 0);
        m_LastAlarmTime = default;
        m_Chat.Object.Hide();
        m_objLobby.Show();
        Object.Show();
        ChooseFriends();
        RefreshUI(bResetScroll: true);
        TakePlace();
        if (reservedChatRoomUid > 0)
        {
            ShowPrivateChat(reservedChatRoomUid);
        }

        UIOpened();
        if (!ZVCChatManager.bAllListRequested)
        {
            ZVCPacketSender.Send_ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ();
        }
    }

    public void ShowPrivateChat(long userUid)
    {
        var partner = FindPartner(userUid);
        m_friendCode = partner?.friendCode ?? 0;
        m_objLobby.Hide();
        m_Chat.SetData(userUid, bEnableMute: false, partner?.nickname ?? "");
    }

    public void AddMessage(ZVMChatMessageData data, bool bIsMyMessage)
    {
        CheckAlarmSound(data.commonProfile.userUid, bIsMyMessage);
        if (IsTalking)
        {
            m_Chat.AddMessage(data, bIsMyMessage, bForceResetScroll: true);
        }
        else
        {
            RefreshUI(bResetScroll: false);
        }
    }

    public void OnRecvFriendBlock(long friendCode)
    {
        if (IsTalking && friendCode == m_friendCode)
        {
            m_Chat.Close();
        }
        else
        {
            RefreshUI(bResetScroll: false);
        }
    }

    public override void OnBackButton()
    {
        if (IsTalking)
        {
            m_Chat.Close();
        }
        else
        {
            Close();
        }
    }

    public override void CloseInternal()
    {
        if (m_SoundID >= 0)
        {
            ZVCSoundManager.StopSound(m_SoundID);
            m_SoundID = -1;
        }

        ZVCUIFriend.ConversationWidth = 0;
        Object.Hide();
    }

    /// <summary>Whoever has left the guild is talked to no more. With a friend the conversation goes on, whatever happens there.</summary>
    public override void OnGuildDataChanged()
    {
        if (!IsTalking)
        {
            RefreshUI(bResetScroll: false);
        }
        else if (!ZVCFriendManager.IsFriend(m_friendCode))
        {
            m_Chat.OnGuildDataChanged();
        }
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        m_Chat.OnScreenResolutionChanged();
    }

    protected override void InitUI()
    {
        m_Chat.InitUI(OnSendMessage, OnCloseChat, bDisableTranslate: true);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_objShade.GetComponent<PointerTriggers>(), Close);
        InitTabs();
    }

    static ZVMCommonProfile? FindPartner(long userUid) =>
        ZVCGuildManager.IsGuildMemberByUID(userUid)
            ? ZVCGuildManager.FindMember(userUid)?.commonProfile
            : ZVCFriendManager.FriendListData.FirstOrDefault(friend => friend.commonProfile.userUid == userUid)?.commonProfile;

    /// <summary>The message comes back as a notice, which does not say to whom it went.</summary>
    static void OnSendMessage(long channelUid, ChatMessageType messageType, string message, int emotionId)
    {
        ZVCChatManager.SetCurrentChatRoomUid(channelUid);
        ZVCPacketSender.Send_ZVMPacket_PRIVATE_CHAT_REQ(channelUid, message, emotionId);
    }

    /// <summary>Counts anew before the list shows itself: somebody may have been blocked meanwhile.</summary>
    void OnCloseChat()
    {
        RefreshUI(bResetScroll: false);
        m_objLobby.Show();
    }

    void TakePlace()
    {
        var isBesideList = ZVCUIFriend.IsInstanceOpen;
        m_objShade.SetActive(!isBesideList);
        m_objColumn.OffsetMax = m_objColumn.OffsetMax with { Y = isBesideList ? -m_fTopBar : 0 };
        ZVCUIFriend.ConversationWidth = isBesideList ? m_objColumn.Size.X : 0;
    }
}
