using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>A ranking with the best three on their podium and the player's own row below. The manager keeps the rows.</summary>
public abstract partial class LeaderBoardScreen<T> : SingleScreen<T>
    where T : LeaderBoardScreen<T>
{
    /// <summary>The room that a column of boards takes from the list.</summary>
    const float SubTabWidth = 274;

    /// <summary>None of the tabs' parts are there where only one board is shown.</summary>
    public ZVCUILeaderBoardTab? m_pfbTab;
    public ZVCUIComToggleGroup? m_tabTglGroup;
    public SceneObject? m_trTabParent;
    public ZVCUILeaderBoardSubTab? m_pfbSubTab;
    public SceneObject? m_objSubTabParent;
    public ZVCUIComToggleGroup? m_subTabTglGroup;
    public LoopingList? m_LoopScrollSubTab;

    public ZVCUILeaderBoardSlotAll m_pfbSlot = null!;
    public SceneObject m_rtContent = null!;
    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public Image m_imgBanner = null!;
    public LoopingList m_LoopScrollContent = null!;
    public SceneObject m_objNone = null!;
    public ZVCUILeaderBoardSlot m_slotMyRank = null!;

    readonly Dictionary<LeaderBoardType, ZVCUILeaderBoardTab> m_dicBoardTab = [];
    readonly PendingLists<ZVMLeaderBoardTemplet> pending = new();
    CellPool<ZVCUILeaderBoardSubTab>? subTabs;
    List<ZVMLeaderBoardTemplet> boards = [];
    List<LeaderBoardSlotData> rows = [];
    LeaderBoardType m_CurrentBoardType = BT_NONE;
    ZVMLeaderBoardTemplet? m_cZVMLeaderBoardTemplet;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_LEADERBOARD");

    /// <param name="reserved">Null, or the heading of a tab, leaves the choice to the screen.</param>
    /// <param name="bFirstOpen">False: it is open already.</param>
    public void Open(ZVMLeaderBoardTemplet? reserved = null, bool bFirstOpen = true)
    {
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is null)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }

        (m_CurrentBoardType, m_cZVMLeaderBoardTemplet) = (BT_NONE, null);
        Object.Show();
        m_LoopScrollContent.Show(0, fromFirst: true);
        if (bFirstOpen)
        {
            UIOpened();
        }

        ShowTab(reserved?.m_BoardTab ?? BT_ACHIEVE, reserved);
    }

    /// <summary>New rows have come, or something that the rows depend on has changed.</summary>
    public void RefreshUI(bool bResetScroll = false)
    {
        pending.Clear();
        foreach (var tab in m_dicBoardTab.Values)
        {
            tab.CheckRedDot();
        }

        if (m_cZVMLeaderBoardTemplet is not { } board)
        {
            return;
        }

        rows = ZVCLeaderBoardManager.GetLeaderBoardData(board.m_BoardID);
        m_LoopScrollContent.Show(BoardLists.CountCells(board.m_LayoutType, rows.Count), bResetScroll);
        m_lbTitle.Text = board.GetTitle();
        m_lbDesc.Text = board.GetDesc();
        SetMyRank(board);
        m_objNone.SetActive(rows.Count == 0);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (m_CurrentBoardType, m_cZVMLeaderBoardTemplet) = (BT_NONE, null);
    }

    public override void UnHide()
    {
        base.UnHide();
        RefreshUI();
    }

    /// <summary>The hunt's ranking pays once a day.</summary>
    public override void OnPeriodChange() => RefreshUI();

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUILeaderBoardSlotAll>(m_LoopScrollContent, m_pfbSlot, FillCell, static cell => cell.Init());
        m_LoopScrollContent.Wheeled = (_, _, _) => LoadAll();
        ZVCUtil.SetScrollHotKey(m_LoopScrollContent, this, LoadAll);
        m_slotMyRank.Init();
        InitTabs();
        InitButtons();
    }

    void FillCell(ZVCUILeaderBoardSlotAll cell, int index)
    {
        if (m_cZVMLeaderBoardTemplet is not { } board)
        {
            return;
        }

        var (first, isPodium) = BoardLists.RowsOf(board.m_LayoutType, index);
        if (isPodium)
        {
            cell.ShowTop3([.. Enumerable.Range(first, 3).Select(place => RowAt(board, place))], board.m_BoardCriteria, LoadAll);
        }
        else
        {
            cell.ShowRow(RowAt(board, first), board.m_BoardCriteria, LoadAll);
        }
    }

    LeaderBoardSlotData RowAt(ZVMLeaderBoardTemplet board, int place) =>
        rows.ElementAtOrDefault(place) ?? LeaderBoardSlotData.MakeSlotData(board.m_BoardTab, board.m_BoardTab == BT_GUILD, place + 1);

    /// <summary>
    /// A screen opens with the top of its ranking; whoever touches the list wants to see more. Guilds have come whole, and a new list of
    /// them would begin at its top again.
    /// </summary>
    void LoadAll()
    {
        if (
            m_cZVMLeaderBoardTemplet is { } board
            && board.m_BoardTab != BT_GUILD
            && (!ZVCLeaderBoardManager.GetReceivedAllData(board.m_BoardID) || ZVCLeaderBoardManager.NeedRefreshData(board))
            && pending.Begin(board)
        )
        {
            ZVCLeaderBoardManager.SendReq(board, bAllReq: true);
        }
    }
}
