/*
 * Lists the current season's rank bands in a fixed order beside the player's own rank. Open sorts
 * the bands into m_lstRankRewardTemplet and gives the list its length; the pool made in InitUI
 * then fills each cell by place, and place is an index into that sorted list.
 */
namespace Veltrane.Client;

/// <summary>What each rank gets when the season is over. It also opens over a ranking.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_REWARD_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupFierceBattleRewardInfo : Popup<ZVCUIPopupFierceBattleRewardInfo>
{
    List<ZVMFierceRankRewardTemplet> m_lstRankRewardTemplet = [];

    public PointerTriggers m_POPUP_FIERCE_BATTLE_REWARD_INFO_Bg = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_CLOSE_BUTTON = null!;
    public Label m_REWARD_INFO_MyRank_Text = null!;
    public LoopingList m_POPUP_FIERCE_BATTLE_REWARD_INFO_ScrollRect = null!;
    public ZVCUIFierceBattleRewardInfoSlot m_pfbSlot = null!;

    public void Open()
    {
        var season = ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();
        // A missing season looks up group 0, and a group that the table lacks gives an empty list,
        // so no rows rather than an exception.
        var bands = ZVMFierceRankRewardTemplet.Groups.GetValueOrDefault(season.FierceTemplet?.RankRewardGroupID ?? 0) ?? [];
        // Replaced before Show, since the cells index this field. Bands equal in ShowIndex and
        // PercentCheck fall back on RankValue, so 10 comes before 50.
        m_lstRankRewardTemplet =
        [
            .. bands.OrderBy(static band => band.ShowIndex).ThenBy(static band => band.PercentCheck).ThenBy(static band => band.RankValue),
        ];
        m_REWARD_INFO_MyRank_Text.Text = season.GetRankingTotalDesc();
        m_POPUP_FIERCE_BATTLE_REWARD_INFO_ScrollRect.Show(m_lstRankRewardTemplet.Count, fromFirst: true);
        UIOpened();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIFierceBattleRewardInfoSlot>(
            m_POPUP_FIERCE_BATTLE_REWARD_INFO_ScrollRect,
            m_pfbSlot,
            (cell, place) => cell.SetData(m_lstRankRewardTemplet[place]),
            static cell => cell.m_lstReward.ForEach(static slot => slot.Init())
        );
        ZVCUtil.SetScrollHotKey(m_POPUP_FIERCE_BATTLE_REWARD_INFO_ScrollRect, this);
        ZVCUtil.SetEventTriggerDelegate(m_POPUP_FIERCE_BATTLE_REWARD_INFO_Bg, Close);
        Bind(m_ZVM_UI_POPUP_CLOSE_BUTTON, Close);
    }
}
