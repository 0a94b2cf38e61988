/*
 * Decides which unit may wear a piece, in which slot, and whether it can be changed now.
 * CanEquipByUnit asks in turn whether the unit is seized, whether style and reservation fit, and
 * whether its deck is away, and returns the first failure. The reservations and set options come
 * from lists that loading fills.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// Who may wear it, and when.
public sealed partial class ZVMEquipTemplet
{
    public bool IsPrivateEquip() => m_lstPrivateUnitID.Count > 0;

    /// <summary>0 when it is reserved to nobody.</summary>
    public int GetPrivateUnitID() => m_lstPrivateUnitID.FirstOrDefault();

    /// <summary>
    /// False for a piece reserved to nobody, so CanEquipByUnitID asks IsPrivateEquip first.
    /// </summary>
    public bool IsPrivateEquipForUnit(int unitID) => IsPrivateEquip() && ZVMUnitManager.CheckContainsBaseUnit(m_lstPrivateUnitID, unitID);

    /// <summary>
    /// An unknown unit has a null style, which equals no style, so it is refused with the same code
    /// as a wrong one.
    /// </summary>
    public ZVM_ERROR_CODE CanEquipByUnitID(int unitID) =>
        ZVMUnitManager.GetUnitTempletBase(unitID)?.m_ZVM_UNIT_STYLE_TYPE == m_EquipUnitStyleType
        && (!IsPrivateEquip() || IsPrivateEquipForUnit(unitID))
            ? NEC_OK
            : NEX_FAIL_CANNOT_EQUIP_ITEM;

    public ZVM_ERROR_CODE CanEquipByUnit(ZVMUserData userdata, ZVMUnitData unitData)
    {
        if (unitData.isSeized)
        {
            return NEC_FAIL_UNIT_IS_SEIZED;
        }

        var answer = CanEquipByUnitID(unitData.m_UnitID);
        return answer == NEC_OK ? CanUnEquipByUnit(userdata, unitData) : answer;
    }

    /// <summary>
    /// Taking a piece off depends only on the deck: with no deck, CheckAway answers NEC_OK.
    /// </summary>
    public ZVM_ERROR_CODE CanUnEquipByUnit(ZVMUserData userdata, ZVMUnitData unit) =>
        CheckAway(userdata.m_ArmyData.GetDeckDataByUnitUID(unit.m_UnitUID));

    /// <summary>Whether it is not reserved to others. The style is not asked.</summary>
    public bool CheckEquipEnable(int unitId) =>
        !IsPrivateEquip() || (ZVMUnitTempletBase.Find(unitId) is { } unit && m_lstPrivateUnitID.Exists(unit.IsSameBaseUnit));

    public bool ValidSetOption(int setOptionId) => m_lstSetGroup?.Contains(setOptionId) ?? false;

    /// <summary>Draws another set option; 0 when there is none.</summary>
    public int MakeSetOption(int currentSetOption)
    {
        // A current option of 0 excludes nothing. From 1, 2 and 3 with 2 current, the draw is
        // between 1 and 3; if the current option is the only one, the result is 0.
        var candidates = (m_lstSetGroup ?? []).FindAll(id => currentSetOption == 0 || id != currentSetOption);
        return candidates.Count == 0 ? 0 : candidates[RandomGenerator.Next(candidates.Count)];
    }

    /// <summary>
    /// Both accessory slots take pieces marked IEP_ACC, while weapon and defence must match
    /// exactly.
    /// </summary>
    public bool IsValidEquipPosition(ITEM_EQUIP_POSITION equipPosition) =>
        equipPosition switch
        {
            ITEM_EQUIP_POSITION.IEP_WEAPON or ITEM_EQUIP_POSITION.IEP_DEFENCE => equipPosition == m_ItemEquipPosition,
            ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2 => m_ItemEquipPosition == ITEM_EQUIP_POSITION.IEP_ACC,
            _ => false,
        };

    /// <summary>Equipment stays as it is while its unit fights its way across a map.</summary>
    internal static ZVM_ERROR_CODE CheckAway(ZVMDeckData? deck) =>
        deck?.GetState() switch
        {
            ZVM_DECK_STATE.DECK_STATE_WARFARE => NEC_FAIL_WARFARE_DOING,
            ZVM_DECK_STATE.DECK_STATE_DIVE => NEC_FAIL_DIVE_DOING,
            _ => NEC_OK,
        };
}
