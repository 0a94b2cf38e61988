/*
 * Lists the season's point steps with their state and lets the player ask for all due rewards at
 * once. Open serves both as first opening and as refresh: it sorts the steps, sets the row count,
 * and renews score, rank and lock. The cells look up points and taken state in the data manager
 * when they are filled, so Open has to be called again for a newly taken reward to show.
 */
namespace Veltrane.Client;

/// <summary>What the season's points are worth, step by step.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupFierceBattleScoreReward : Popup<ZVCUIPopupFierceBattleScoreReward>
{
    List<ZVMFiercePointRewardTemplet> m_lstPointReward = [];

    public PointerTriggers m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_Bg = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_CLOSE_BUTTON = null!;
    public LoopingList m_POPUP_FIERCE_BATTLE_RANK_REWARD_SLOT_ScrollRect = null!;
    public ZVCUIPopupFierceBattleScoreRewardSlot m_pfbSlot = null!;
    public Label m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_MYSCORE_TEXT_1 = null!;
    public Label m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_MYSCORE_TEXT_2 = null!;
    public ZVCUIComStateButton m_csbtnAllReceiveReward = null!;

    static ZVCFierceBattleSupportDataMgr Season => ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();

    /// <summary>Opens the popup, or shows anew what has been taken.</summary>
    public void Open()
    {
        var steps = ZVMFiercePointRewardTemplet.Groups.GetValueOrDefault(Season.FierceTemplet?.PointRewardGroupID ?? 0) ?? [];
        m_lstPointReward = [.. steps.OrderBy(static step => step.Step)];
        // IsOpen is still false on a first opening, which starts at the top; a refresh passes
        // false and does not ask for that.
        m_POPUP_FIERCE_BATTLE_RANK_REWARD_SLOT_ScrollRect.Show(m_lstPointReward.Count, fromFirst: !IsOpen);
        m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_MYSCORE_TEXT_1.Text = $"{Season.GetTotalPoint():N0}";
        m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_MYSCORE_TEXT_2.Text = Season.GetRankingTotalDesc();
        // Unlocked only while some step is reached and not yet taken.
        m_csbtnAllReceiveReward.SetLock(!Season.IsCanReceivePointReward());
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    protected override void InitUI()
    {
        // The lambda reads the field rather than a captured list, so the list that Open puts in
        // its place is the one used.
        _ = new CellPool<ZVCUIPopupFierceBattleScoreRewardSlot>(
            m_POPUP_FIERCE_BATTLE_RANK_REWARD_SLOT_ScrollRect,
            m_pfbSlot,
            (cell, place) =>
                cell.SetData(m_lstPointReward[place], Season.GetTotalPoint(), Season.IsReceivedPointReward(m_lstPointReward[place].Key)),
            static cell => cell.Init()
        );
        ZVCUtil.SetScrollHotKey(m_POPUP_FIERCE_BATTLE_RANK_REWARD_SLOT_ScrollRect, this);
        ZVCUtil.SetEventTriggerDelegate(m_POPUP_FIERCE_BATTLE_TOTAL_SCORE_REWARD_Bg, Close);
        Bind(m_ZVM_UI_POPUP_CLOSE_BUTTON, Close);
        Bind(m_csbtnAllReceiveReward, ZVCPacketSender.Send_ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ);
    }
}
