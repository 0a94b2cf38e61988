/*
 * Opens the inventory as a picker for one place on a unit or in a preset, and words the hidden
 * option of a piece. ChangeEquip and ChangePresetEquip both get their common options from
 * PickerFor, add their own and then open the inventory if it has an instance. GetPotentialStatText
 * adds up the sockets and leaves the format of the number to GetPotentialSocketStatText. Nothing
 * is stored here between calls.
 */
using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCEquipSortSystem.eSortOption;
using static Veltrane.Client.ZVCPopupItemEquipBox;

namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>Opens the inventory to pick what a unit wears in one place.</summary>
    /// <param name="_OnClickEmptySlot">Takes the worn piece off.</param>
    public static void ChangeEquip(
        long unitUID,
        ITEM_EQUIP_POSITION equipPos,
        ZVCUISlotEquip.OnSelectedEquipSlot? _OnClickEmptySlot = null,
        long selectedItemUID = 0,
        bool bShowFierceUI = false
    )
    {
        // The unit and its templet must both be found, since the style taken from the templet
        // decides the filter and the title. Otherwise nothing opens and no message is shown.
        if (Holdings.Unit(unitUID) is not { } unit || ZVMUnitTempletBase.Find(unit.m_UnitID) is not { m_ZVM_UNIT_STYLE_TYPE: var style })
        {
            return;
        }

        // Seizure is tested first and hides any other reason. World map state is left out of the
        // busy test.
        var refusal = unit.isSeized
            ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED
            : ZVMUnitManager.IsUnitBusy(ZVCScenManager.CurrentUserData()!, unit, ignoreWorldmapState: true);
        if (refusal != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
            return;
        }

        // The unit's own worn list is passed in, so the piece already in this place is left out of
        // the offer.
        var options = PickerFor(unitUID, equipPos, style, unit.EquipItemUids);
        (options.lastSelectedItemUID, options.m_dOnClickEmptySlot, options.bShowFierceUI) = (
            selectedItemUID,
            _OnClickEmptySlot,
            bShowFierceUI
        );
        options.m_ButtonMenuType = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_CHANGE;
        options.m_EquipListOptions.iTargetUnitID = unit.m_UnitID;
        // The text is a template with a place for the position's name, which depends on the unit's
        // style.
        options.strUpsideMenuName = string.Format(
            null,
            ZVCUtilString.GET_STRING_CHOICE_ONE_PARAM,
            ZVCUtilString.GetEquipPosSimpleStrByUnitStyle(style, equipPos)
        );
        ZVCUIInventory.Instance?.Open(options, null, unitUID);
    }

    /// <summary>Opens the inventory to pick what a preset holds in one place.</summary>
    public static void ChangePresetEquip(
        long unitUId,
        int presetIndex,
        long equipUId,
        List<long> presetEquipUId,
        ITEM_EQUIP_POSITION equipPos,
        ZVM_UNIT_STYLE_TYPE unitStyleType,
        bool bShowFierceUI = false,
        ZVCUISlotEquip.OnSelectedEquipSlot? _OnClickEmptySlot = null
    )
    {
        // Only the unit's existence matters here. Unlike ChangeEquip, a seized or busy unit is not
        // turned away.
        if (Holdings.Unit(unitUId) is not null)
        {
            // The preset's list, not what the unit wears, decides which pieces are left out, and
            // the style comes from the caller.
            var options = PickerFor(unitUId, equipPos, unitStyleType, presetEquipUId);
            (options.lastSelectedItemUID, options.m_dOnClickEmptySlot, options.bShowFierceUI) = (
                equipUId,
                _OnClickEmptySlot,
                bShowFierceUI
            );
            (options.iPresetIndex, options.presetUnitStyeType) = (presetIndex, unitStyleType);
            // This menu type and the preset index above set this picker apart from the one
            // ChangeEquip opens.
            options.m_ButtonMenuType = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_PRESET_CHANGE;
            ZVCUIInventory.Instance?.Open(options, null, unitUId);
        }
    }

    /// <summary>
    /// Gathers the valid pieces of all given units and drops ids the inventory doesn't hold. The
    /// set keeps an id once even if several units name it.
    /// </summary>
    public static HashSet<long> GetEquipsBeingUsed(IReadOnlyDictionary<long, ZVMUnitData> _dicUnit, ZVMInventoryData cZVMInventoryData) =>
        [.. _dicUnit.Values.SelectMany(static unit => unit.GetValidEquipUids()).Where(cZVMInventoryData.EquipItems.ContainsKey)];

    /// <summary>Whether there is more than one exclusive piece among these.</summary>
    public static bool IsPrivateEquipAlreadyEquipped(IReadOnlyList<long>? lstEquipResult) =>
        ZVCScenManager.CurrentUserData() is { } user && ZVMItemManager.HasSeveralExclusives(lstEquipResult ?? [], user.m_InventoryData);

    /// <summary>The hidden option's name with the sum of its open sockets.</summary>
    public static string GetPotentialStatText(ZVMEquipItemData? cZVMEquipItemData)
    {
        // A null socket counts as closed. No piece, no hidden option or only closed sockets all
        // lead to the text that asks for opening.
        if (cZVMEquipItemData?.potentialOption is not { } option || !option.sockets.Any(static socket => socket is not null))
        {
            return ZVCUtilString.GET_STRING_EQUIP_POTENTIAL_OPEN_REQUIRED;
        }

        // Closed sockets add 0: values of 0.02, null and 0.03 make 0.05, which a percent stat
        // shows as "+5.0%".
        var value = option.sockets.Sum(static socket => socket?.statValue ?? 0);
        var factor = option.sockets.Sum(static socket => socket?.statFactor ?? 0);
        // Some stats change their name instead of showing a minus. For such a percent stat, -0.05
        // takes the reversed name and is passed on as 0.05, because the text below puts a plus in
        // front regardless.
        var isReversed = ZVCUtilString.IsNameReversedIfNegative(option.statType) && (value < 0 || factor < 0);
        var amount = GetPotentialSocketStatText(
            ZVMUnitStatManager.IsPercentStat(option.statType),
            isReversed ? Math.Abs(value) : value,
            isReversed ? Math.Abs(factor) : factor
        );
        return $"{ZVCUtilString.GetStatShortName(option.statType, isReversed)} {amount}";
    }

    /// <summary>
    /// A percent stat shows its value; another stat shows its factor if that is above 0, and
    /// otherwise its flat value, not below 0. So (false, 120, 0) gives "+120", (false, 120, 0.03)
    /// gives "+3.0%" without the 120, and (false, -5, 0) gives "+0".
    /// </summary>
    public static string GetPotentialSocketStatText(bool isPercentStat, float statValue, float statFactor) =>
        isPercentStat || statFactor > 0
            ? $"+{ZVCUtilString.ThreeDecimals(isPercentStat ? statValue : statFactor):0.0%}"
            : $"+{Math.Max(statValue, 0)}";

    /// <param name="worn">By place. What is in the place is not offered for it, and both accessories count as one place.</param>
    static ZVCUIInventory.EquipSelectListOptions PickerFor(
        long unitUID,
        ITEM_EQUIP_POSITION position,
        ZVM_UNIT_STYLE_TYPE style,
        IReadOnlyList<long> worn
    )
    {
        // Any other style adds no filter of its own, so only the position narrows the offer.
        HashSet<eFilterOption> ofStyle = style switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => [eFilterOption.Equip_Counter],
            ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => [eFilterOption.Equip_Soldier],
            ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => [eFilterOption.Equip_Mechanic],
            _ => [],
        };
        // The position serves as an index into worn. Position 1 leaves out just the second id,
        // while IEP_ACC or above leaves out everything from the first accessory to the end. A list
        // too short for the index leaves out nothing.
        var taken =
            position >= ITEM_EQUIP_POSITION.IEP_ACC ? worn.Skip((int)ITEM_EQUIP_POSITION.IEP_ACC) : worn.Skip((int)position).Take(1);
        // The query in taken runs here, when its ids are copied, so later changes to worn don't
        // reach the options.
        return new(ZVC_INVENTORY_OPEN_TYPE.NIOT_EQUIP_SELECT)
        {
            setFilterOption = [GetFilterOptionByEquipPosition(position), .. ofStyle],
            setExcludeFilterOption = [eFilterOption.Equip_Enchant],
            setExcludeEquipUID = [.. taken],
            lstSortOption = [Equipped_Last, Enhance_High, Tier_High, Rarity_High, UnitType_First, EquipType_FIrst, ID_First, UID_First],
            strEmptyMessage = ZVCUtilString.GET_STRING_NO_EXIST_EQUIP_TO_CHANGE,
            equipChangeTargetPosition = position,
            lEquipOptionCachingByUnitUID = unitUID,
        };
    }
}
