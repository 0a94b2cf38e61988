/*
 * Builds the display names of equipment, slots and items from enum values and templets, mostly by
 * looking up keys in the string table. The equipment texts share two parts: GetEquipPositionString
 * names the place, and ReservedFor decides whether the text names one unit or a whole unit style.
 * Slot texts reach GetMiscTypeString when the slot holds a misc item that can be found. A null
 * equipment templet gives an empty text.
 */
namespace Veltrane.Client;

/// <remarks>What kinds of equipment and items are called. A member without a name gives an empty text.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// Both accessory places share one name, so the text alone cannot tell IEP_ACC from IEP_ACC2.
    /// </summary>
    public static string GetEquipPositionString(ITEM_EQUIP_POSITION position) =>
        position switch
        {
            ITEM_EQUIP_POSITION.IEP_WEAPON => ZVCStringTable.GetString("SI_DP_EQUIP_POSITION_STRING_IEP_WEAPON"),
            ITEM_EQUIP_POSITION.IEP_DEFENCE => ZVCStringTable.GetString("SI_DP_EQUIP_POSITION_STRING_IEP_DEFENCE"),
            ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2 => ZVCStringTable.GetString("SI_DP_EQUIP_POSITION_STRING_IEP_ACC"),
            _ => "",
        };

    /// <summary>
    /// Puts the style name first and the position after it, parted by a space. The order is fixed
    /// here and not taken from the string table.
    /// </summary>
    public static string GetEquipPosSimpleStrByUnitStyle(ZVM_UNIT_STYLE_TYPE style, ITEM_EQUIP_POSITION position) =>
        $"{GetUnitStyleName(style)} {GetEquipPositionString(position)}";

    /// <summary>Who can wear it, and where.</summary>
    public static string GetEquipTypeString(ZVMEquipTemplet? equipTemplet) =>
        equipTemplet is null ? ""
        : ReservedFor(equipTemplet) is { } unit
            ? ZVCStringTable.GetString(
                "SI_DP_EQUIP_TYPE_STRING_PRIVATE",
                unit.GetUnitName(),
                GetEquipPositionString(equipTemplet.m_ItemEquipPosition)
            )
        : ZVCStringTable.GetString(
            "SI_DP_EQUIP_TYPE_STRING_ELSE",
            GetUnitStyleName(equipTemplet.m_EquipUnitStyleType),
            GetEquipPositionString(equipTemplet.m_ItemEquipPosition)
        );

    /// <summary>
    /// For reserved equipment the text is built from the unit's name alone, without the position.
    /// With skipPrivateUnit set, ReservedFor is not asked and such equipment is described by style
    /// and position like the rest.
    /// </summary>
    public static string GetEquipPositionStringByUnitStyle(ZVMEquipTemplet? equipTemplet, bool skipPrivateUnit = false) =>
        equipTemplet is null ? ""
        : !skipPrivateUnit && ReservedFor(equipTemplet) is { } unit
            ? ZVCStringTable.GetString("SI_DP_EQUIP_POSITION_STRING_BY_UNIT_STYLE_PRIVATE", unit.GetUnitName())
        : GetEquipPosSimpleStrByUnitStyle(equipTemplet.m_EquipUnitStyleType, equipTemplet.m_ItemEquipPosition);

    /// <summary>
    /// Tier 3 gives "T3". GetItemEquipNameWithTier uses this as well, so a change here shows up in
    /// full item names.
    /// </summary>
    public static string GetItemEquipTier(int tier) => $"T{tier}";

    /// <summary>
    /// Item name, a space, then the tier, as in a name followed by "T3".
    /// </summary>
    public static string GetItemEquipNameWithTier(ZVMEquipTemplet? equipTemplet) =>
        equipTemplet is null ? "" : $"{equipTemplet.GetItemName()} {GetItemEquipTier(equipTemplet.m_ZVM_ITEM_TIER)}";

    /// <param name="id">Read for items only.</param>
    public static string GetSlotModeTypeString(ZVCUISlot.eSlotMode type, int id) =>
        type switch
        {
            ZVCUISlot.eSlotMode.Unit or ZVCUISlot.eSlotMode.UnitCount => ZVCStringTable.GetString("SI_DP_SLOT_MODE_TYPE_STRING_UNIT"),
            ZVCUISlot.eSlotMode.Equip or ZVCUISlot.eSlotMode.EquipCount => ZVCStringTable.GetString("SI_DP_SLOT_MODE_TYPE_STRING_EQUIP"),
            ZVCUISlot.eSlotMode.Skin => ZVCStringTable.GetString("SI_DP_SLOT_MODE_TYPE_STRING_SKIN"),
            ZVCUISlot.eSlotMode.Mold => ZVCStringTable.GetString("SI_DP_SLOT_MODE_TYPE_STRING_MOLD"),
            ZVCUISlot.eSlotMode.ItemMisc when ZVMItemManager.GetItemMiscTempletByID(id) is { } item => GetMiscTypeString(
                item.m_ItemMiscType
            ),
            _ => "",
        };

    /// <summary>
    /// Plain misc items and packages go by the same text as random boxes. GetSlotModeTypeString
    /// passes this result on unchanged, so a type without a case here also leaves the slot's text
    /// empty.
    /// </summary>
    public static string GetMiscTypeString(ZVM_ITEM_MISC_TYPE type) =>
        type switch
        {
            ZVM_ITEM_MISC_TYPE.IMT_MISC or ZVM_ITEM_MISC_TYPE.IMT_PACKAGE or ZVM_ITEM_MISC_TYPE.IMT_RANDOMBOX => ZVCStringTable.GetString(
                "SI_DP_MISC_TYPE_STRING_IMT_RANDOMBOX"
            ),
            ZVM_ITEM_MISC_TYPE.IMT_RESOURCE => ZVCStringTable.GetString("SI_DP_MISC_TYPE_STRING_IMT_RESOURCE"),
            ZVM_ITEM_MISC_TYPE.IMT_INTERIOR => ZVCStringTable.GetString("SI_DP_MISC_TYPE_STRING_IMT_INTERIOR"),
            _ => "",
        };

    /// <summary>
    /// Null means no unit is found for the equipment's private unit ID, and callers then fall back
    /// to the unit style.
    /// </summary>
    static ZVMUnitTempletBase? ReservedFor(ZVMEquipTemplet equip) => ZVMUnitManager.GetUnitTempletBase(equip.GetPrivateUnitID());
}
