namespace Veltrane.Client;

/// <summary>The bosses cannot be fought now: why, and what can be done meanwhile.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_POPUP_FIERCE_BATTLE_END", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupFierceBattleEnd : Popup<ZVCUIPopupFierceBattleEnd>
{
    public Label m_lbEndInfo = null!;
    public ZVCUIComStateButton m_SEASON_REWARD_Button = null!;
    public PointerTriggers m_POPUP_CONSORTIUM_COOP_END_Bg = null!;

    /// <summary>Opens only while the bosses cannot be fought.</summary>
    public void Open()
    {
        if (ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { } season && !season.IsCanAccessFierce())
        {
            m_lbEndInfo.Text = season.GetAccessDeniedMessage();
            UIOpened();
        }
    }

    protected override void InitUI()
    {
        Bind(m_SEASON_REWARD_Button, () => CloseThen(static () => ZVCUIShop.ShopShortcut(ZVCUIFierceBattleSupport.ShopTab)));
        ZVCUtil.SetEventTriggerDelegate(m_POPUP_CONSORTIUM_COOP_END_Bg, Close);
    }
}
