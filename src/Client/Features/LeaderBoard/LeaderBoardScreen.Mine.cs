/*
 * Draws the player's own row and the season, reward and reward-info buttons beside a ranking.
 * InitButtons binds the clicks once, and SetMyRank sets what is visible and locked for the board
 * each time RefreshUI runs. The board in m_cZVMLeaderBoardTemplet is shared with the tabs;
 * choosing a season replaces it directly.
 */
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

// The player's own row, and what can be done beside a ranking.
public abstract partial class LeaderBoardScreen<T>
{
    public ZVCUIComStateButton? m_btnSeasonSelect;
    public ZVCUIComStateButton? m_btnRewardInfo;
    public ZVCUIComStateButton? m_btnReward;

    static ZVCFierceBattleSupportDataMgr? Bosses => ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();

    void InitButtons()
    {
        ZVCUtil.SetBindFunction(
            m_btnSeasonSelect,
            () => ZVCPopupGuildRankSeasonSelect.Instance?.Open(OnSelectSeason, m_cZVMLeaderBoardTemplet?.m_BoardCriteria ?? 0)
        );
        ZVCUtil.SetBindFunction(m_btnRewardInfo, static () => ZVCUIPopupFierceBattleRewardInfo.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnReward, OnClickReward);
        if (m_btnReward is not null)
        {
            // Lets a click on the locked button through, so that OnClickReward can say that the
            // reward was already taken.
            m_btnReward.m_bGetCallbackWhileLocked = true;
        }
    }

    void SetMyRank(ZVMLeaderBoardTemplet board)
    {
        var (type, criteria) = (board.m_BoardTab, board.m_BoardCriteria);
        // The "or" chain belongs to the type pattern, so the user is required for all five types.
        var isShown =
            ZVCScenManager.CurrentUserData() is not null && type is BT_ACHIEVE or BT_SHADOW or BT_FIERCE or BT_GUILD or BT_TIMEATTACK;
        m_slotMyRank.Object.SetActive(isShown);
        SetGameobjectActive(m_btnSeasonSelect, type == BT_GUILD && criteria != ZVCLeaderBoardManager.GUILD_LEVEL_RANK_CRITERIA);
        m_btnSeasonSelect?.SetTitleText(ZVCStringTable.GetString(GuildSeasonTemplet.Find(criteria)?.SeasonName ?? "SI_BOARD_SEASON"));
        SetGameobjectActive(m_btnRewardInfo, type == BT_FIERCE);
        SetGameobjectActive(
            m_btnReward,
            type == BT_FIERCE
                && ZVCContentManager.IsContentsUnlocked(ContentsType.FIERCE)
                && Bosses?.GetStatus() == ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE
        );
        m_btnReward?.SetLock(!ZVCAlarmManager.CheckFierceDailyRewardNotify());
        if (isShown)
        {
            // Taken from the manager's row, because MyRow builds a new one whose IsPercent stays
            // false.
            var isPercent = ZVCLeaderBoardManager.GetMyRankSlotData(board.m_BoardID).IsPercent;
            m_slotMyRank.SetData(MyRow(board), criteria, null, isPercent, bShowMyRankIcon: type == BT_TIMEATTACK);
        }
    }

    /// <summary>
    /// The player as he is now: his profile may have come after the ranking. Where there is no ranking, as between two hunts, the row still
    /// says whose it is.
    /// </summary>
    static LeaderBoardSlotData MyRow(ZVMLeaderBoardTemplet board)
    {
        var type = board.m_BoardTab;
        if (type == BT_GUILD)
        {
            // Arguments are evaluated from left to right, so the out rank is set before it is
            // passed on.
            return LeaderBoardSlotData.MakeSlotData(ZVCLeaderBoardManager.MakeMyGuildRankData(board.m_BoardID, out var rank), rank);
        }

        var mine = ZVCLeaderBoardManager.GetMyRankSlotData(board.m_BoardID);
        // A missing score becomes that of 0: "-:--:--" for the timed boards, "-" for the others.
        var score = mine.score.Length > 0 ? mine.score : LeaderBoardSlotData.GetScoreByBoardType(type, 0);
        return LeaderBoardSlotData.MakeMySlotData(type, mine.rank, score, bIsGuild: false);
    }

    void OnSelectSeason(int seasonId)
    {
        if (ZVMLeaderBoardTemplet.Find(BT_GUILD, seasonId) is { } board)
        {
            // Set without OnSelectTab, so the banner and the tabs stay as they are. A season
            // without a board changes nothing.
            m_cZVMLeaderBoardTemplet = board;
            ShowOrAsk(board, bResetScroll: false);
        }
    }

    void OnClickReward()
    {
        if (m_btnReward?.m_bLock == true)
        {
            Prompts.FailText(ZVCPacketHandlers.GetErrorMessage(ZVM_ERROR_CODE.NEC_FAIL_FIERCE_ALREADY_GOT_REWARD));
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ();
        }
    }
}
