/*
 * Fills a short fixed list and a long scrolling one from the same ranking, both through FillRank.
 * InitRanking has to run before UpdateFierceBattleRank, as it prepares the slots and ties the
 * scrolling list to its cells. UpdateFierceBattleRank then redraws both lists and the two notices
 * for the current boss.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr;

namespace Veltrane.Client;

// How others stand against the same boss: the first few while it is there, the first fifty afterwards.
public sealed partial class ZVCUIFierceBattleSupport
{
    public List<ZVCUIFierceBattleBossPersonalRankSlot> m_lstRankSlot = [];
    public SceneObject m_FIERCE_BATTLE_TOP3_LIST_NODATA = null!;
    public ZVCUIFierceBattleBossPersonalRankSlot m_pfbRankSlot = null!;
    public LoopingList m_FIERCE_BATTLE_BOSS_RANK_FINAL_ScrollRect = null!;

    /// <summary>There is nothing left to collect for the rank.</summary>
    public SceneObject m_FIERCE_BATTLE_NOTICE_2 = null!;

    public ZVCUIPopUpFierceBattleRankSide m_FierceBattleRankingSideUI = null!;

    public void OpenFierceRankingSideUI()
    {
        m_FierceBattleRankingSideUI.Object.Show();
        m_FierceBattleRankingSideUI.Open();
    }

    public void RefreshLeaderBoard()
    {
        m_FIERCE_BATTLE_BUTTON_RANK_SHORTCUT_REDDOT.SetActive(ZVCAlarmManager.CheckFierceDailyRewardNotify());
        ZVCPopupLeaderBoardSingle.OpenedInstance?.RefreshUI();
    }

    /// <summary>A cell of a list shows the row at that place of the boss's ranking.</summary>
    internal static void FillRank(ZVCUIFierceBattleBossPersonalRankSlot cell, int place)
    {
        // Places count from 0 and ranks from 1, so place 0 is shown as rank 1. A place without a
        // row hides its cell, and a later call brings it back once there is one.
        var row = Season.GetFierceRankingData(place);
        cell.Object.SetActive(row is not null);
        if (row is not null)
        {
            cell.SetData(row, place + 1);
        }
    }

    void InitRanking()
    {
        m_lstRankSlot.ForEach(static slot => slot.Init());
        // The pool is not kept, since later changes go through the list's own Show.
        _ = new CellPool<ZVCUIFierceBattleBossPersonalRankSlot>(
            m_FIERCE_BATTLE_BOSS_RANK_FINAL_ScrollRect,
            m_pfbRankSlot,
            FillRank,
            static cell => cell.Init()
        );
        m_FierceBattleRankingSideUI.Init();
    }

    void UpdateFierceBattleRank()
    {
        // The number of slots is fixed by the layout; with 2 rows for 3 slots, the third is
        // hidden.
        foreach (var (place, slot) in m_lstRankSlot.Index())
        {
            FillRank(slot, place);
        }

        m_FIERCE_BATTLE_TOP3_LIST_NODATA.SetActive(!Season.IsHasFierceRankingData());
        m_FIERCE_BATTLE_NOTICE_2.SetActive(!Season.IsPossibleRankReward());
        // With 8 rows the list has 8 cells; a longer ranking is cut at
        // FIERCE_RANKING_DISPLAY_SIZE. It starts from the top again, so that the scroll position
        // of another boss is not carried over.
        m_FIERCE_BATTLE_BOSS_RANK_FINAL_ScrollRect.Show(
            Math.Min(Season.GetBossGroupRankingDataCnt(), FIERCE_RANKING_DISPLAY_SIZE),
            fromFirst: true
        );
    }
}
