using static Veltrane.Model.ITEM_EQUIP_POSITION;

namespace Veltrane.Client;

/// <summary>Puts a piece on a unit or into a preset: checks, shows what would change, and sends the requests.</summary>
public static partial class EquipChange
{
    static ZVCUIUnitSelectList? picker;

    /// <summary>Lets the player pick the unit.</summary>
    public static void OpenUnitSelect(ZVMEquipItemData? item)
    {
        ZVCPopupItemEquipBox.CloseItemBox();
        if (item?.Templet is not { } templet)
        {
            return;
        }

        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(ZVM_UNIT_TYPE.NUT_NORMAL, false, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            m_bUseFavorite = true,
            bShowHideDeckedUnitMenu = false,
            strEmptyMessage = ZVCStringTable.GetString("SI_DP_INVEN_THERE_IS_NO_UNIT_TO_EQUIP"),
        };
        ref var list = ref options.m_SortOptions;
        list.setFilterOption = [ZVCUnitSortSystem.GetFilterOption(templet.m_EquipUnitStyleType)];
        list.setExcludeUnitUID = [item.m_OwnerUnitUID];
        list.setOnlyIncludeUnitBaseID = templet.IsPrivateEquip() ? [.. templet.PrivateUnitList] : null;
        list.lstSortOption = [ZVCUnitSortSystem.eSortOption.Level_High];
        (list.bIgnoreCityState, list.bIgnoreWorldMapLeader) = (true, true);
        // A picker of its own, since the roster's may be open below.
        picker = ZVCUIUnitSelectList.OpenNewInstance();
        picker?.Open(options, uids => OnSelectedUnitToEquip(item, uids));
    }

    /// <summary>The piece is on: the list in which the unit or the piece was picked has served.</summary>
    public static void ClosePicker()
    {
        if (picker is { IsDestroyed: false, IsOpen: true, IsHidden: false })
        {
            picker.Close();
        }
        else if (ZVCUIInventory.OpenedInstance is { } inventory && inventory.GetZVCUIInventoryOption().lEquipOptionCachingByUnitUID != 0)
        {
            inventory.Close();
        }
    }

    /// <param name="wanted">The place that the player came from; it decides between the two accessories.</param>
    public static void OpenChangeBoxOrChangeDirectIfEmpty(ZVMEquipItemData item, ZVMUnitData unit, ITEM_EQUIP_POSITION wanted = IEP_NONE)
    {
        if (item.Templet is not { } templet)
        {
            return;
        }

        if (!templet.CheckEquipEnable(unit.m_UnitID))
        {
            Prompts.Tell("SI_DP_EQUIP_POPUP_EQUIP_ITEM_FAIL_PRIVATE");
        }
        else if (templet.CanEquipByUnit(ZVCScenManager.CurrentUserData()!, unit) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else if (PlaceFor(templet, unit, wanted) is { } position)
        {
            CheckEquipChange(item, unit, position);
        }
        else
        {
            ZVCPopupItemEquipBox.OpenForSelectItem(
                unit.GetEquipUid(IEP_ACC),
                unit.GetEquipUid(IEP_ACC2),
                () => CheckEquipChange(item, unit, IEP_ACC),
                () => CheckEquipChange(item, unit, IEP_ACC2)
            );
        }
    }

    static void OnSelectedUnitToEquip(ZVMEquipItemData item, List<long> unitUIDs)
    {
        if (unitUIDs is not [var uid])
        {
            Log.Error("Fatal Error : OnSelectedUnitToEquip returned wrong list");
        }
        else if (Holdings.Unit(uid) is { } unit)
        {
            OpenChangeBoxOrChangeDirectIfEmpty(item, unit);
        }
    }

    /// <summary>None where the player has to say which accessory goes.</summary>
    static ITEM_EQUIP_POSITION? PlaceFor(ZVMEquipTemplet templet, ZVMUnitData unit, ITEM_EQUIP_POSITION wanted) =>
        templet.m_ItemEquipPosition != IEP_ACC ? templet.m_ItemEquipPosition
        : wanted is IEP_ACC or IEP_ACC2 ? wanted
        : unit.GetEquipUid(IEP_ACC) <= 0 || !unit.IsUnlockAccessory2() ? IEP_ACC
        : unit.GetEquipUid(IEP_ACC2) <= 0 ? IEP_ACC2
        : null;

    static void CheckEquipChange(ZVMEquipItemData item, ZVMUnitData unit, ITEM_EQUIP_POSITION position) =>
        CheckEquipChange(item, unit.EquipItemUids, position, () => SendEquipPacket(item, unit, position));

    static void SendEquipPacket(ZVMEquipItemData item, ZVMUnitData unit, ITEM_EQUIP_POSITION position)
    {
        if (item.IsWorn)
        {
            var warning = ZVCStringTable.GetString("SI_DP_INVEN_EQUIP_CHANGE_WARNING");
            Prompts.AskText(warning, () => ConfirmChangeEquip(item, unit, position));
        }
        else
        {
            ConfirmChangeEquip(item, unit, position);
        }
    }

    /// <param name="outfit">What the unit or the preset holds now, by place.</param>
    static void CheckEquipChange(ZVMEquipItemData item, IReadOnlyList<long> outfit, ITEM_EQUIP_POSITION position, Action onOK)
    {
        if (ZVCUtil.IsPrivateEquipAlreadyEquipped([.. outfit.Where((_, place) => place != (int)position), item.m_ItemUid]))
        {
            Prompts.Tell("NEC_FAIL_EQUIP_PRIVATE");
        }
        else if (Holdings.Equip(outfit.ElementAtOrDefault((int)position)) is { } before)
        {
            ZVCPopupEquipChange.Instance?.Open(before, item, onOK);
        }
        else
        {
            ZVCPopupItemEquipBox.OpenForConfirm(item, onOK);
        }
    }

    static void ConfirmChangeEquip(ZVMEquipItemData item, ZVMUnitData unit, ITEM_EQUIP_POSITION position)
    {
        // Asked first: the unit would be left without its old piece if the wearer could not give up the new one.
        if (
            item.Wearer is { } wearer
            && item.Templet!.CanUnEquipByUnit(ZVCScenManager.CurrentUserData()!, wearer) is not ZVM_ERROR_CODE.NEC_OK and var refusal
        )
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
            return;
        }

        if (unit.GetEquipUid(position) is > 0 and var before && before != item.m_ItemUid)
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(false, unit.m_UnitUID, before, position);
        }

        ZVMItemManager.UnEquip(item.m_ItemUid);
        ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(true, unit.m_UnitUID, item.m_ItemUid, position);
    }
}
