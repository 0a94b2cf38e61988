namespace Veltrane.Client;

/// <summary>The notice board: the notice, the co-op, and the ways to shop, missions and management.</summary>
public sealed partial class ZVCUIGuildLobbyInfo : Component
{
    Action<ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE, bool>? m_dOnMoveToTab;
    readonly FrameTimer everySecond = new();

    /// <summary>As the field was filled last: any other text is the player's own, and not to be lost.</summary>
    string shownNotice = "";

    public InputField m_IFNotice = null!;

    /// <summary>Shows whoever may write that this is the place.</summary>
    public SceneObject m_objNoticeField = null!;
    public ZVCUIComStateButton m_btnEditGuildNotice = null!;
    public ZVCUIComStateButton m_btnShop = null!;
    public ZVCUIComStateButton m_btnMission = null!;
    public ZVCUIComStateButton m_btnManage = null!;

    static string Notice => ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(ZVCGuildManager.MyGuildData?.notice));

    public void InitUI()
    {
        m_IFNotice.Validator = ZVCFilterManager.FilterEmojiInput;
        m_IFNotice.CharacterLimit = ZVCGuildManager.MaxGuildNoticeLength;
        m_IFNotice.EditEnded.Add(OnEndEditNotice);
        m_IFNotice.Submitted.Add(_ =>
        {
            OnClickEditNotice();
            Selection.Clear();
        });
        m_btnEditGuildNotice.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnEditGuildNotice, OnClickEditNotice);
        m_btnShop.m_bGetCallbackWhileLocked = m_btnMission.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnShop, OpenShop);
        ZVCUtil.SetBindFunction(m_btnMission, OnClickMission);
        ZVCUtil.SetBindFunction(m_btnManage, () => m_dOnMoveToTab?.Invoke(ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Manage, false));
        InitCoop();
    }

    /// <summary>Runs also whenever something changes in the guild; a notice that is just being written stays.</summary>
    public void SetData(GuildMemberGrade myGrade, Action<ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE, bool> onMoveToTab)
    {
        m_dOnMoveToTab = onMoveToTab;
        if (!m_IFNotice.IsEditing && m_IFNotice.Text == shownNotice)
        {
            m_IFNotice.Text = shownNotice = Notice;
        }

        m_btnManage.Object.SetActive(myGrade == GuildMemberGrade.Master);
        m_btnEditGuildNotice.Object.SetActive(myGrade != GuildMemberGrade.Member);
        LockNotice();
        m_btnShop.SetLock(!GuildDoors.IsShopOpen);
        m_btnMission.SetLock(!ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_MISSION));
        ShowCoop();
    }

    public void OpenShop() => GuildDoors.OpenShop();

    /// <summary>What was written and not put up is gone when the player comes back to the page.</summary>
    protected override void OnActivated() => m_IFNotice.Text = shownNotice = Notice;

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            LockNotice();
            if (IsCoopOpen)
            {
                SetCoopStatusTime();
            }
        }
    }

    /// <summary>After a change the notice stays for a while. Plain members only read it.</summary>
    void LockNotice()
    {
        var isFresh = ZVCGuildManager.LastNoticeChangedTimeUTC + GuildTemplet.NoticeCooltime > ZVCSynchronizedTime.GetServerUTCTime();
        m_IFNotice.Enabled = !isFresh && ZVCGuildManager.Me is { grade: not GuildMemberGrade.Member };
        m_objNoticeField.SetActive(m_IFNotice.Enabled);
        m_btnEditGuildNotice.SetLock(isFresh);
    }

    void OnEndEditNotice(string text)
    {
        if (text.Length > 0)
        {
            m_IFNotice.Text = ZVCFilterManager.CheckBadChat(text);
        }
    }

    void OnClickEditNotice()
    {
        var text = m_IFNotice.Text;
        if (m_btnEditGuildNotice.m_bLock)
        {
            Prompts.Tell("SI_PF_CONSORTIUM_LOBBY_NOTICE_CHANGE_COOLTIME_TOAST_TEXT");
        }
        else if (string.IsNullOrWhiteSpace(text) || text == Notice)
        {
            Prompts.Tell("SI_PF_CONSORTIUM_LOBBY_NOTICE_NOT_CHANGE_TOAST_TEXT", m_IFNotice.Activate);
        }
        else
        {
            shownNotice = text;
            ZVCPacketSender.Send_ZVMPacket_GUILD_UPDATE_NOTICE_REQ(ZVCGuildManager.MyData.guildUid, text);
        }
    }

    void OnClickMission()
    {
        if (m_btnMission.m_bLock)
        {
            GuildDoors.SayLocked();
        }
        else
        {
            m_dOnMoveToTab?.Invoke(ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Mission, false);
        }
    }
}
