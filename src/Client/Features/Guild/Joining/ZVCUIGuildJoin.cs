/*
 * Shows one of three guild lists under tabs and asks the server for newer contents. Open and OnTab
 * choose the list type, RefreshUI copies the matching list out of ZVCGuildManager into listed, and
 * the cell pool calls Fill to draw rows from that copy. Requests are sent apart from the drawing,
 * so a tab first shows what the manager already holds, and RefreshUI has to run again before later
 * contents appear. The times in m_LastRequestedTime hold back repeated requests on a change of
 * tab, while the locked buttons hold back repeated searches.
 */
using static Veltrane.Client.ZVCUIGuildJoin.GuildJoinUIType;

namespace Veltrane.Client;

/// <summary>Guilds that one may join: those found, those asked, and those that invite the player.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_JOIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildJoin : SingleScreen<ZVCUIGuildJoin>
{
    /// <summary>Seconds between two requests of the same list.</summary>
    const float m_SearchInterval = 3;

    /// <summary>
    /// Server time of the last request for each list. A type that is missing reads as the earliest
    /// DateTime and so may be asked for at once, which is why Open clears the whole table.
    /// </summary>
    readonly Dictionary<GuildJoinUIType, DateTime> m_LastRequestedTime = [];
    CellPool<ZVCUIGuildListSlot>? rows;

    /// <summary>As the rows were counted: the lists that they come from change meanwhile.</summary>
    List<GuildListData> listed = [];

    GuildJoinUIType m_CurrentUIType;
    /// <summary>
    /// Seconds since Find locked the two buttons; it grows only while the search button is locked.
    /// </summary>
    float m_fDeltaTime;

    /// <summary>The guild whose button is the way on: the one under the pointer, at first the top one.</summary>
    long pointedGuild;

    public ZVCUIComToggle m_tglSearchtab = null!;
    public ZVCUIComToggle m_tglRequestedtab = null!;
    public ZVCUIComToggle m_tglInvitedtab = null!;

    /// <summary>Shown while somebody waits for the player's answer.</summary>
    public SceneObject m_objInvitedDot = null!;

    public SceneObject m_objSearch = null!;
    public InputField m_IFSearch = null!;
    public ZVCUIComStateButton m_btnSearch = null!;
    public ZVCUIComStateButton m_btnRefresh = null!;
    public LoopingList m_loopList = null!;
    public ZVCUIGuildListSlot m_pfbSlot = null!;
    public SceneObject m_objNone = null!;
    public Label m_lbNone = null!;

    public enum GuildJoinUIType
    {
        None,
        Search,
        Requested,
        Invited,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_PF_CONSORTIUM_INTRO_JOIN_TEXT");

    /// <summary>A guild may have closed its doors since it was found.</summary>
    List<GuildListData> Guilds =>
        m_CurrentUIType switch
        {
            Search => ZVCGuildManager.m_lstSearchData.FindAll(static guild => guild.guildJoinType != GuildJoinType.Closed),
            Requested => ZVCGuildManager.m_lstRequestedData,
            _ => ZVCGuildManager.m_lstInvitedData,
        };

    /// <summary>The first guilds come by themselves: the player's own search need not wait for them.</summary>
    public void Open()
    {
        // Set before the toggle is selected: should the selection call OnTab, the type is already
        // the current one and no second request goes out.
        m_CurrentUIType = Search;
        Object.Show();
        m_IFSearch.Text = "";
        m_objSearch.Show();
        m_LastRequestedTime.Clear();
        m_tglSearchtab.Select(true, bForce: true, bImmediate: true);
        m_btnSearch.UnLock();
        m_btnRefresh.UnLock();
        RefreshUI();
        UIOpened();
        ZVCPacketSender.Send_ZVMPacket_GUILD_SEARCH_REQ("");
        // The tabs tell of requests and invitations before they are opened.
        AskForList(Requested);
        AskForList(Invited);
    }

    public void RefreshUI()
    {
        // The copy and TotalCount must be renewed together, because Fill uses the row's index on
        // listed.
        listed = [.. Guilds];
        // Chosen before the list is redrawn, since Fill reads it for each row. An empty list gives
        // 0.
        pointedGuild = listed.FirstOrDefault()?.guildUid ?? 0;
        m_loopList.TotalCount = listed.Count;
        m_loopList.JumpTo(0);
        m_tglRequestedtab.SetTitleText(
            $"{ZVCStringTable.GetString("SI_PF_CONSORTIUM_JOIN_CONFIRM_SITUATION_DESC")} {ZVCGuildManager.m_lstRequestedData.Count}/{ZVMCommonConst.Guild.MaxJoinRequestCount}"
        );
        m_objInvitedDot.SetActive(ZVCGuildManager.m_lstInvitedData.Count > 0);
        m_objNone.SetActive(listed.Count == 0);
        m_lbNone.Text = ZVCStringTable.GetString(
            m_CurrentUIType switch
            {
                Search => "SI_GUILD_JOIN_NONE_FOUND",
                Requested => "SI_GUILD_JOIN_NONE_ASKED",
                _ => "SI_GUILD_JOIN_NONE_INVITES",
            }
        );
    }

    protected override void InitUI()
    {
        // Each row gets PointAt, so a pointer over one row can change the highlight of the others.
        rows = new(m_loopList, m_pfbSlot, Fill, row => row.Init(PointAt));
        ZVCUIComLoopScrollHotkey.AddHotkey(m_loopList, this);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSearchtab, isOn => OnTab(isOn, Search));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglRequestedtab, isOn => OnTab(isOn, Requested));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglInvitedtab, isOn => OnTab(isOn, Invited));
        ZVCUtil.SetBindFunction(m_btnSearch, Find);
        ZVCUtil.SetBindFunction(m_btnRefresh, OnRefreshBtn);
        m_IFSearch.Submitted.Add(_ => OnEndEdit());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The time is added only while the lock holds. With frames of 0.5 seconds, six make 3.0,
        // which is not yet more than 3, and the seventh unlocks both buttons.
        if (m_btnSearch.m_bLock && (m_fDeltaTime += Time.Delta) > m_SearchInterval)
        {
            m_btnSearch.UnLock();
            m_btnRefresh.UnLock();
        }
    }

    void OnTab(bool isOn, GuildJoinUIType type)
    {
        // The toggle that goes off reports here too; only the one that goes on may change the
        // list.
        if (!isOn || type == m_CurrentUIType)
        {
            return;
        }

        m_CurrentUIType = type;
        m_objSearch.SetActive(type == Search);
        RefreshUI();
        // A list asked for at 12:00:00 is not asked for again at 12:00:02, but is from 12:00:03
        // on. The tab has been drawn by then in either case.
        if (ZVCSynchronizedTime.GetServerUTCTime() < m_LastRequestedTime.GetValueOrDefault(type).AddSeconds(m_SearchInterval))
        {
            return;
        }

        if (type == Search)
        {
            Find();
        }
        else
        {
            AskForList(type);
        }
    }

    void AskForList(GuildJoinUIType type)
    {
        m_LastRequestedTime[type] = ZVCSynchronizedTime.GetServerUTCTime();
        // Any type but Requested asks for the invitations, so Search must go through Find instead.
        ZVCGuildManager.Send_GUILD_LIST_REQ(type == Requested ? GuildListType.SendRequest : GuildListType.ReceiveInvite);
    }

    void Find()
    {
        // Find does not look at the lock itself; a caller that is not one of the two buttons has
        // to check first whether it may search.
        m_btnSearch.Lock();
        m_btnRefresh.Lock();
        m_fDeltaTime = 0;
        m_LastRequestedTime[Search] = ZVCSynchronizedTime.GetServerUTCTime();
        ZVCPacketSender.Send_ZVMPacket_GUILD_SEARCH_REQ(m_IFSearch.Text);
    }

    void OnRefreshBtn()
    {
        // Emptied before Find reads it, so that the refresh sends the same empty search as Open.
        m_IFSearch.Text = "";
        Find();
    }

    void OnEndEdit()
    {
        // The Enter key does not pass through the button, so its lock is checked here. The field
        // loses the selection even when no search is sent.
        if (!m_btnSearch.m_bLock)
        {
            Find();
        }

        Selection.Clear();
    }

    void Fill(ZVCUIGuildListSlot row, int index)
    {
        // SetData comes first, because Point compares with the guild and the list type that the
        // row holds.
        row.SetData(listed[index], m_CurrentUIType);
        row.Point(pointedGuild);
    }

    void PointAt(long guildUid)
    {
        pointedGuild = guildUid;
        // Only the rows on display are repainted; one that scrolls in later gets the highlight
        // from pointedGuild in Fill.
        foreach (var row in rows?.Shown ?? [])
        {
            row.Point(guildUid);
        }
    }
}
