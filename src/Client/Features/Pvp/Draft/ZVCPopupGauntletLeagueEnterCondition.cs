/*
 * Compares the unit and ship counts the player's army reports with the minimums in the draft-ban
 * rules, and shows both in a popup. Open fills the two labels through Show before it calls
 * UIOpened.
 */
namespace Veltrane.Client;

/// <summary>How many people and ships a draft needs.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_ENTER_CONDITION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletLeagueEnterCondition : Popup<ZVCPopupGauntletLeagueEnterCondition>
{
    public Label m_lbUnitCount = null!;
    public Label m_lbShipCount = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public void Open()
    {
        // Without user data or an army the popup stays closed, and the caller isn't told.
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is not { } army)
        {
            return;
        }

        var needed = ZVMPvpCommonConst.Instance.DraftBan;
        Show(m_lbUnitCount, "SI_DP_GAUNTLET_LEAGUE_START_REQ_UNIT_POPUP_DESC", army.GetUnitTypeCount(), needed.MinUnitCount);
        Show(m_lbShipCount, "SI_DP_GAUNTLET_LEAGUE_START_REQ_SHIP_POPUP_DESC", army.GetShipTypeCount(), needed.MinShipCount);
        UIOpened();
    }

    protected override void InitUI() => ZVCUtil.SetBindFunction(m_btnClose, Close);

    static void Show(Label label, string key, int owned, int needed)
    {
        label.Text = ZVCStringTable.GetString(key, needed);
        // Having exactly the needed number is enough: with 5 needed, 4 gives Palette.Harm and 5
        // gives white.
        label.Color = owned < needed ? Palette.Harm : Palette.White;
    }
}
