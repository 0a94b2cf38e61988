/*
 * Shows how many units, ships and operators the player has against the limit of each, and opens
 * the unit list when pressed. ContentsUpdate copies the counts and limits from the army data into
 * fields, writes the limits and then calls PlayAnimation, which draws the counts and fill bars
 * from those fields. PlayAnimation can therefore be called again without user data, but it shows
 * only what the last update stored.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>The player's people, ships and operators, and how much room is left for them.</summary>
public sealed class ZVCUILobbyMenuUnitList : ZVCUILobbyMenuButtonBase
{
    int m_UnitCount;
    int m_UnitMaxCount;
    int m_ShipCount;
    int m_ShipMaxCount;
    int m_OperatorCount;
    int m_OperatorMaxCount;

    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;
    public Label? m_lbUnitCount;
    public Label? m_lbUnitMaxCount;
    public Image? m_imgUnitFillrate;
    public Label? m_lbShipCount;
    public Label? m_lbShipMaxCount;
    public Image? m_imgShipFillrate;
    public Label? m_lbOperatorCount;
    public Label? m_lbOperatorMaxCount;
    public Image? m_imgOperatorFillrate;
    public SceneObject? m_ZVM_UI_LOBBY_RIGHT_MENU_2_UNITLIST_OperatorCount;

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnMenu, static () => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_UNIT_LIST));

    public override void PlayAnimation(bool bActive)
    {
        CountingLabel.Show(m_lbUnitCount, m_UnitCount, m_imgUnitFillrate, CountingLabel.GetFillRate(m_UnitCount, m_UnitMaxCount), bActive);
        CountingLabel.Show(m_lbShipCount, m_ShipCount, m_imgShipFillrate, CountingLabel.GetFillRate(m_ShipCount, m_ShipMaxCount), bActive);
        CountingLabel.Show(
            m_lbOperatorCount,
            m_OperatorCount,
            m_imgOperatorFillrate,
            CountingLabel.GetFillRate(m_OperatorCount, m_OperatorMaxCount),
            bActive
        );
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        ZVCUtil.SetGameobjectActive(m_objNotify, false);
        SetNotify(false);
        // Without army data the counts and their labels keep their last values; only the notify
        // mark has been cleared by then.
        if (userData?.m_ArmyData is not { } army)
        {
            return;
        }

        (m_UnitCount, m_UnitMaxCount) = (army.GetCurrentUnitCount(), army.m_MaxUnitCount);
        (m_ShipCount, m_ShipMaxCount) = (army.GetCurrentShipCount(), army.m_MaxShipCount);
        (m_OperatorCount, m_OperatorMaxCount) = (army.GetCurrentOperatorCount(), army.m_MaxOperatorCount);
        ShowMaximum(m_lbUnitMaxCount, m_UnitMaxCount);
        ShowMaximum(m_lbShipMaxCount, m_ShipMaxCount);
        ShowMaximum(m_lbOperatorMaxCount, m_OperatorMaxCount);
        // The operator row needs both: operators not hidden and operators active.
        m_ZVM_UI_LOBBY_RIGHT_MENU_2_UNITLIST_OperatorCount?.SetActive(!ZVCOperatorUtil.IsHide() && ZVCOperatorUtil.IsActive());
        PlayAnimation(bActive: false);
    }

    /// <summary>
    /// Writes the limit with a leading slash and no decimals, so 1200 becomes /1,200 where the
    /// current culture groups digits by commas.
    /// </summary>
    static void ShowMaximum(Label? label, int maximum) =>
        ZVCUtil.SetLabelText(label, string.Create(CultureInfo.CurrentCulture, $"/{maximum:N0}"));
}
