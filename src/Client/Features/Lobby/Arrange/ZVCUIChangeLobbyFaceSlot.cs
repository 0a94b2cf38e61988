/*
 * Shows one face as a selectable row with its name and the loyalty it asks for, locked when the
 * unit may not use it. Init hooks the toggle, SetData fills the row, and a later toggle change
 * reports whichever face SetData stored last. SetData therefore has to come before the player can
 * use the row.
 */
namespace Veltrane.Client;

/// <summary>A row of <see cref="ZVCUIChangeLobbyFace"/>.</summary>
public sealed class ZVCUIChangeLobbyFaceSlot : Component
{
    public ZVCUIComToggle m_Toggle = null!;
    public Label[] m_lbLoyality = [];
    public Label[] m_lbName = [];

    ZVMLobbyFaceTemplet? shown;

    /// <summary>
    /// A unit whose templet is not found counts as having loyalty, because null is not true; only a
    /// missing unit or a trainer gives false.
    /// </summary>
    public static bool HasLoyalty(ZVMUnitData? unit) =>
        unit is not null && ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID)?.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_TRAINER) != true;

    public void Init(Action<ZVMLobbyFaceTemplet> onChosen) => m_Toggle.OnValueChanged.Add(_ => onChosen(shown!));

    /// <param name="unit">None for an operator.</param>
    public void SetData(ZVMUnitData? unit, ZVMLobbyFaceTemplet face)
    {
        shown = face;
        // More than full loyalty stands for a lifetime contract.
        var needs =
            !HasLoyalty(unit) ? "-"
            : face.reqLoyalty > ZVMConst.Unit.LoyaltyMax ? ZVCStringTable.GetString("SI_DP_STRING_VOICE_CATEGORY_LIFETIME")
            : $"{face.reqLoyalty / ZVMConst.Unit.LoyaltyPerPoint}";
        Array.ForEach(m_lbName, label => label.Text = ZVCStringTable.GetString(face.strFaceName));
        Array.ForEach(m_lbLoyality, label => label.Text = needs);
        // The order matters: HasLoyalty is false for a missing unit, so CanUseFace is reached only
        // with a real one. Operators and trainers are never locked.
        m_Toggle.SetLock(HasLoyalty(unit) && !face.CanUseFace(unit!));
    }

    public void SetSelected(bool value) => m_Toggle.Select(value, bForce: true);
}
