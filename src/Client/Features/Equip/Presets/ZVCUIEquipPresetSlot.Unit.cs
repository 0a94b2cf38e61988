/*
 * Serves the two buttons that carry equipment between the slot's preset and the unit shown in the
 * panel. Both click handlers start by getting a preset and a unit that is not seized, run their
 * checks on the client, and end in a request to the server. Neither preset nor unit is changed
 * here; that waits for the answer. The cell's drawing code also uses IsAppliableSet, silently, to
 * lock the apply button.
 */
namespace Veltrane.Client;

// Between the preset and the panel's unit: saving what it wears, and putting the preset on.
public sealed partial class ZVCUIEquipPresetSlot
{
    public ZVCUIComStateButton m_csbtnSaveUnitEquipSet = null!;

    /// <summary>Takes clicks also while it is locked, to say why.</summary>
    public ZVCUIComStateButton m_csbtnApplyPreset = null!;

    /// <summary>The unit, unless it has been seized; then the player is told.</summary>
    ZVMUnitData? FreeUnit()
    {
        // The pattern also lets null through, so a panel without a unit gives null with no
        // message. Callers simply stop on null.
        if (m_cZVCUIEquipPreset.UnitData is not { isSeized: true })
        {
            return m_cZVCUIEquipPreset.UnitData;
        }

        ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED);
        return null;
    }

    bool IsAppliableSet(ZVMEquipPresetData preset, bool bShowMessage)
    {
        var isEmpty = preset.Style == ZVM_UNIT_STYLE_TYPE.NUST_INVALID;
        // Without a templet the right side is null and the comparison false, so the preset counts
        // as unsuitable.
        var suits = !isEmpty && preset.Style == ZVMUnitTempletBase.Find(m_cZVCUIEquipPreset.UnitData?.m_UnitID ?? 0)?.m_ZVM_UNIT_STYLE_TYPE;
        if (!suits && bShowMessage)
        {
            Prompts.Say(isEmpty ? "SI_DP_EQUIP_PRESET_NONE" : "SI_DP_EQUIP_PRESET_DIFFERENT_TYPE");
        }

        return suits;
    }

    void OnClickSaveUnitEquip()
    {
        if (Preset is not { } preset || FreeUnit() is not { } unit)
        {
            return;
        }

        if (!unit.GetValidEquipUids().Any())
        {
            Prompts.Say("SI_DP_EQUIP_PRESET_UNIT_EQUIP_EMPTY");
            return;
        }

        var question = ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_SAVE_DESC");
        // The lambda keeps the preset and unit of the click, so giving this cell another preset
        // while the box is open does not redirect the save.
        ZVCPopupResourceConfirmBox.Instance?.OpenForConfirm(ZVCUtilString.GET_STRING_NOTICE, question, () => Save(preset, unit));
    }

    void Save(ZVMEquipPresetData preset, ZVMUnitData unit)
    {
        // Equal uids in equal order need no request, only the effect on filled places: 11, 0, 12,
        // 0 lights places 0 and 2.
        if (preset.HeldUids.SequenceEqual(unit.EquipItemUids))
        {
            ActivateSlotEffect(Enumerable.Range(0, m_lstSlot.Count).Where(place => unit.EquipItemUids[place] > 0));
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ(preset.presetIndex, unit.m_UnitUID);
        }
    }

    void OnClickApplyPreset()
    {
        if (Preset is not { } preset || FreeUnit() is not { } unit || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (!IsAppliableSet(preset, bShowMessage: true))
        {
            return;
        }

        // Applying can take pieces off other units, so their wearers are checked too. The unit
        // comes first and its error wins; OfType drops the nulls of empty places and unworn
        // pieces.
        var busy = preset
            .Pieces.Select(static piece => piece?.Wearer)
            .Prepend(unit)
            .OfType<ZVMUnitData>()
            .Select(one => ZVMUnitManager.IsUnitBusy(user, one, ignoreWorldmapState: true))
            .FirstOrDefault(static code => code != ZVM_ERROR_CODE.NEC_OK, ZVM_ERROR_CODE.NEC_OK);
        if (busy != ZVM_ERROR_CODE.NEC_OK)
        {
            Prompts.Say($"{busy}");
            return;
        }

        // Only informs: the apply goes on, and the outfit that results may still equal what the
        // unit wears, in which case nothing is sent.
        TellWhatStaysOff(preset, unit);
        var outfit = ZVMItemManager.GetOutfitWithPreset(unit, preset.equipUids, user.m_InventoryData);
        if (ZVCUtil.IsPrivateEquipAlreadyEquipped(outfit))
        {
            Prompts.Tell("NEC_FAIL_EQUIP_PRIVATE");
        }
        else if (!outfit.SequenceEqual(unit.EquipItemUids))
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_APPLY_REQ(preset.presetIndex, unit.m_UnitUID);
        }
    }

    static void TellWhatStaysOff(ZVMEquipPresetData preset, ZVMUnitData unit)
    {
        // Comparing with false skips empty places and pieces without a templet, which yield null.
        if (preset.Pieces.Exists(piece => piece?.Templet?.CheckEquipEnable(unit.m_UnitID) == false))
        {
            Prompts.Say("SI_DP_EQUIP_PRESET_PRIVATE_EQUIP");
        }

        if (!unit.IsUnlockAccessory2() && preset.Pieces[(int)ITEM_EQUIP_POSITION.IEP_ACC2] is not null)
        {
            Prompts.Say("SI_DP_EQUIP_PRESET_APPLY_SLOT_LOCKED");
        }
    }
}
