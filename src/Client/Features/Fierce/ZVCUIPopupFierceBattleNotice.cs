/*
 * Presents the groups of the current season in a fixed row of slots and offers a way straight to
 * the battle. Open fills the slots from the season manager before it shows the popup.
 */
namespace Veltrane.Client;

/// <summary>A season has begun: home shows its bosses once.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_NOTICE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupFierceBattleNotice : Popup<ZVCUIPopupFierceBattleNotice>
{
    public PointerTriggers m_POPUP_FIERCE_BATTLE_NOTICE_Bg = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_CLOSE_BUTTON = null!;
    public ZVCUIComStateButton m_POPUP_FIERCE_BATTLE_NOTICE_BUTTON = null!;
    public List<ZVCUIFierceBattleNoticeSlot> m_lstFierceBattleNoticeSlot = [];

    public void Open()
    {
        // Without a season there is nothing to announce, so the popup stays shut.
        if (ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is not { FierceTemplet: { } row } season)
        {
            return;
        }

        foreach (var (place, slot) in m_lstFierceBattleNoticeSlot.Index())
        {
            // Gives 0 past the end of the list: with 3 groups and 5 slots, the last two slots are
            // hidden.
            var group = row.FierceBossGroupIdList.ElementAtOrDefault(place);
            slot.Object.SetActive(group != 0);
            if (group != 0)
            {
                // Card and name are those of level 1, whatever the player's progress.
                var boss = ZVMFierceBossGroupTemplet.GetBossGroupTemplet(group, 1);
                slot.SetData(boss?.UI_BossFaceCard ?? "", season.GetTargetBossName(group, 1));
            }
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_POPUP_FIERCE_BATTLE_NOTICE_Bg, Close);
        Bind(m_ZVM_UI_POPUP_CLOSE_BUTTON, Close);
        Bind(m_POPUP_FIERCE_BATTLE_NOTICE_BUTTON, () => CloseThen(MoveToFierce), HotkeyEventType.Confirm);
    }

    static void MoveToFierce()
    {
        // Both contents must be unlocked; otherwise the button just closes the popup.
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.WORLDMAP) && ZVCContentManager.IsContentsUnlocked(ContentsType.FIERCE))
        {
            ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_FIERCE, "");
        }
    }
}
