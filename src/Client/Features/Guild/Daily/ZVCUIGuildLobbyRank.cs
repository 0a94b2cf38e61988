using static Veltrane.Client.ZVCLeaderBoardManager;
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>All guilds by their level, or by what they did in a season of the co-op.</summary>
public sealed class ZVCUIGuildLobbyRank : Component
{
    List<LeaderBoardSlotData> rows = [];
    RANK_TYPE m_CurRankType;
    int m_SeasonId;

    public ZVCUILeaderBoardSlot m_pfbSlot = null!;
    public ZVCUIComToggle m_tglLevel = null!;
    public ZVCUIComToggle m_tglCoop = null!;
    public ZVCUIComStateButton m_btnSeasonSelect = null!;
    public Label m_lbScoreName = null!;
    public LoopingList m_loop = null!;
    public ZVCUILeaderBoardSlot m_slotMyGuildRank = null!;
    public SceneObject m_objNone = null!;

    enum RANK_TYPE
    {
        NONE,
        LEVEL,
        COOP,
    }

    int Criteria => m_CurRankType == RANK_TYPE.COOP ? m_SeasonId : GUILD_LEVEL_RANK_CRITERIA;

    public void InitUI()
    {
        _ = new CellPool<ZVCUILeaderBoardSlot>(m_loop, m_pfbSlot, (row, index) => Fill(row, rows[index]), static row => row.Init());
        ZVCUtil.SetScrollHotKey(m_loop);
        m_slotMyGuildRank.Init();
        m_tglCoop.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetToggleValueChangedDelegate(m_tglLevel, isOn => OnBoard(isOn, RANK_TYPE.LEVEL));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglCoop, OnCoop);
        ZVCUtil.SetBindFunction(m_btnSeasonSelect, () => ZVCPopupGuildRankSeasonSelect.Instance?.Open(OnSeason, m_SeasonId));
    }

    /// <summary>Runs also with every reply, so that the list stays where it is.</summary>
    public void SetData()
    {
        m_tglCoop.SetLock(ZVCGuildCoopManager.m_GuildDungeonState == GuildDungeonState.Invalid);
        if (m_SeasonId == 0)
        {
            m_SeasonId = ZVCGuildCoopManager.m_SeasonId;
        }

        if (m_CurRankType == RANK_TYPE.NONE)
        {
            m_CurRankType = RANK_TYPE.LEVEL;
            m_tglLevel.Select(true, bForce: true);
        }

        Show(fromFirst: false);
    }

    void OnCoop(bool isOn)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.GUILD_DUNGEON);
        }
        else if (m_tglCoop.m_bLock)
        {
            Prompts.Say("SI_PF_CONSORTIUM_SEASON_OPEN_BEFORE_TOAST_TEXT");
        }
        else
        {
            OnBoard(isOn, RANK_TYPE.COOP);
        }
    }

    void OnBoard(bool isOn, RANK_TYPE type)
    {
        if (isOn && type != m_CurRankType)
        {
            m_CurRankType = type;
            Show(fromFirst: true);
        }
    }

    void OnSeason(int seasonId)
    {
        m_SeasonId = seasonId;
        Show(fromFirst: true);
    }

    /// <summary>Shows what is known of the board. What is missing or old is asked for, and the reply fills the page again.</summary>
    void Show(bool fromFirst)
    {
        if (ZVMLeaderBoardTemplet.Find(BT_GUILD, Criteria) is not { } board)
        {
            Log.Error($"ZVMLeaderBoardTemplet is null - type : {BT_GUILD}, criteria : {Criteria}");
            Object.Hide();
            return;
        }

        if (NeedRefreshData(board))
        {
            SendReq(board, bAllReq: true);
        }

        var isCoop = m_CurRankType == RANK_TYPE.COOP;
        rows = GetLeaderBoardData(board.m_BoardID);
        m_loop.Show(rows.Count, fromFirst);
        m_objNone.SetActive(rows.Count == 0);
        m_lbScoreName.Text = ZVCStringTable.GetString(
            isCoop ? "SI_PF_CONSORTIUM_RANKING_TOP_INFO_DAMAGE" : "SI_PF_CONSORTIUM_RANKING_TOP_INFO_EXP"
        );
        m_btnSeasonSelect.Object.SetActive(isCoop);
        m_btnSeasonSelect.SetTitleText(ZVCStringTable.GetString(GuildSeasonTemplet.Find(m_SeasonId)?.SeasonName ?? "SI_BOARD_SEASON"));
        Fill(m_slotMyGuildRank, LeaderBoardSlotData.MakeSlotData(MakeMyGuildRankData(board.m_BoardID, out var rank), rank));
    }

    void Fill(ZVCUILeaderBoardSlot row, LeaderBoardSlotData data) =>
        row.SetData(data, Criteria, null, bUsePercentRank: false, bShowMyRankIcon: true);
}
