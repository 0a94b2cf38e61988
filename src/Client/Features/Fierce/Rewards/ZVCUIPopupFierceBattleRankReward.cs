/*
 * Shows the final rank, total points and earned rewards once a reward has been handed to it.
 * InitUI prepares the slots and ties both the button and the background to Close; Open fills the
 * slots. Rank and points are read from the season's data manager at that moment, while the rewards
 * come from the argument.
 */
namespace Veltrane.Client;

/// <summary>The season is over: what the player's rank has earned.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_FINAL_REWARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupFierceBattleRankReward : Popup<ZVCUIPopupFierceBattleRankReward>
{
    public Label m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_RANK1 = null!;
    public Label m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_RANK2 = null!;
    public List<ZVCUISlot> m_RewardSlots = [];
    public ZVCUIComStateButton m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_BUTTON = null!;
    public PointerTriggers m_Bg = null!;

    public void Open(ZVMRewardData? reward)
    {
        // No reward, no popup: the return comes before anything is drawn or UIOpened is called.
        if (reward is null)
        {
            return;
        }

        var season = ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();
        m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_RANK1.Text = season.GetRankingTotalDesc();
        m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_RANK2.Text = $"{season.GetTotalPoint():N0}";
        ZVCUISlot.SetSlotListData(
            m_RewardSlots,
            ZVCUISlot.MakeSlotDataListFromReward(reward),
            bShowName: false,
            bShowNumber: true,
            bEnableLayoutElement: true,
            onClick: null,
            ZVCUISlot.SlotClickType.ItemBox
        );
        UIOpened();
    }

    protected override void InitUI()
    {
        m_RewardSlots.ForEach(static slot => slot.Init());
        Bind(m_POPUP_FIERCE_BATTLE_FINAL_RANK_REWARD_BUTTON, Close, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_Bg, Close);
    }
}
