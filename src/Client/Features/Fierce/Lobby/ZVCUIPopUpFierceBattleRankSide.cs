/*
 * Lists the ranking of the current boss group in a looping list. Init must come before Open: it
 * ties the list to a pool whose cells FillRank fills, and Open then only names the boss and gives
 * the number of rows.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr;

namespace Veltrane.Client;

/// <summary>The long ranking of the boss that the lobby shows.</summary>
public sealed class ZVCUIPopUpFierceBattleRankSide : Component
{
    public Label m_BossName = null!;
    public ZVCUIComStateButton m_BUTTON_X = null!;
    public LoopingList m_FIERCE_BATTLE_BOSS_PERSONAL_RANK_ScrollRect = null!;
    public ZVCUIFierceBattleBossPersonalRankSlot m_pfbRankSlot = null!;
    public SceneObject m_FIERCE_BATTLE_BOSS_PERSONAL_RANK_NODATA = null!;

    public void Init()
    {
        _ = new CellPool<ZVCUIFierceBattleBossPersonalRankSlot>(
            m_FIERCE_BATTLE_BOSS_PERSONAL_RANK_ScrollRect,
            m_pfbRankSlot,
            ZVCUIFierceBattleSupport.FillRank,
            static cell => cell.Init()
        );
        ZVCUtil.SetBindFunction(m_BUTTON_X, () => Object.Hide());
    }

    public void Open()
    {
        var season = ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();
        m_BossName.Text = season.GetCurBossName();
        // Only a ranking flagged as complete counts here, so a partial one shows the no-data sign
        // and no rows. With 73 entries 50 rows appear, with 12 all 12.
        var isThere = season.IsHasFierceRankingData(All: true);
        m_FIERCE_BATTLE_BOSS_PERSONAL_RANK_ScrollRect.Show(
            isThere ? Math.Min(season.GetBossGroupRankingDataCnt(), FIERCE_RANKING_DISPLAY_SIZE) : 0,
            fromFirst: true
        );
        m_FIERCE_BATTLE_BOSS_PERSONAL_RANK_NODATA.SetActive(!isThere);
    }
}
