/*
 * Brings the server's answers on equipment presets into the preset manager and the open panel.
 * Answers with presets go through StorePresets, which replaces the list, rebuilds the set of used
 * pieces and redraws the panel, in that order; StorePreset does this for a single preset and then
 * starts its effects. Adding and renaming change the stored list in place. Applying a preset
 * leaves the presets alone and changes the units instead, through Dress.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EQUIP_PRESET_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is not null)
        {
            // Stored whether or not the panel is to open; OpenUI decides only if the unit window
            // is told.
            StorePresets(sPacket.presetDatas);
            if (ZVCEquipPresetDataManager.OpenUI)
            {
                ZVCUIUnitInfo.OpenedInstance?.OnRecv(sPacket);
            }
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            StorePresets(sPacket.presetDatas);
        }
        else
        {
            // The panel still shows the order that was refused.
            ZVCUIEquipPreset.OpenedInstance?.UpdatePresetData();
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_NOT sPacket) => StorePresets(sPacket.presetDatas);

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_ADD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            // Must be read before AddPresets grows the list: going from 8 to 10 presets, the panel
            // gets 8, the index of the first new one.
            var countBefore = ZVCEquipPresetDataManager.ListEquipPresetData?.Count ?? 0;
            ZVCEquipPresetDataManager.AddPresets(sPacket.totalPresetCount);
            ZVCUIEquipPreset.OpenedInstance?.AddPresetSlot(countBefore);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_CHANGE_NAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // A missing list or an index outside it is passed over without a message.
            ZVCEquipPresetDataManager.ListEquipPresetData?.ElementAtOrDefault(sPacket.presetIndex)?.presetName = sPacket.newPresetName;
        }

        // Runs after a refusal too, so the panel goes back to the stored name.
        ZVCUIEquipPreset.OpenedInstance?.UpdatePresetData();
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_REGISTER_ALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            StorePreset(sPacket.presetData, registerAll: true);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_REGISTER_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIInventory.CheckInstanceAndClose();
            ZVCPopupItemEquipBox.CloseItemBox();
            StorePreset(sPacket.presetData, registerAll: false);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_APPLY_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // A set, because one unit may be dressed and also give up a piece to another; it is then
        // updated once.
        var (changed, allWorked) = (new HashSet<ZVMUnitData>(), true);
        foreach (var (index, outfit) in sPacket.updateUnitDatas.Index())
        {
            if (outfit is null)
            {
                Log.Error($"updateUnitDatas {index} index is null");
            }
            else if (user.m_ArmyData.GetUnitFromUID(outfit.unitUid) is { } unit)
            {
                // The &= operator does not short-circuit, so the remaining units are dressed even
                // after a failure.
                allWorked &= Dress(unit, outfit.equipUids, user.m_InventoryData, changed);
            }
        }

        user.m_ArmyData.UpdateUnitData([.. changed]);
        if (!allWorked)
        {
            Log.Warn("Some of EquipPreset apply failed");
        }

        if (ZVCUIEquipPreset.OpenedInstance is { UnitData: { } shown } panel)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_EQUIP, shown);
            panel.UpdatePresetData();
        }
    }

    /// <param name="changed">Gets the unit, and those that have had to give a piece up.</param>
    static bool Dress(ZVMUnitData unit, List<long> outfit, ZVMInventoryData inventory, HashSet<ZVMUnitData> changed)
    {
        var allWorked = true;
        changed.Add(unit);
        // Take keeps the index within the unit's places. Where runs lazily, so each place is
        // compared with what the unit wears after the earlier steps: a piece moved from place 2 to
        // place 0 has left place 2 by the time that is checked.
        foreach (var (place, uid) in outfit.Take(unit.EquipItemUids.Count).Index().Where(one => one.Item != unit.EquipItemUids[one.Index]))
        {
            // The piece has to leave its present wearer first, which can be this same unit at
            // another place.
            if (inventory.GetItemEquip(uid)?.Wearer is { } wearer)
            {
                changed.Add(wearer);
                allWorked &= wearer.UnEquipItem(inventory, uid);
            }

            // A uid of 0 means that the place is to be empty, so the piece worn there comes off.
            allWorked &=
                uid > 0
                    ? unit.EquipItem(inventory, uid, out _, (ITEM_EQUIP_POSITION)place)
                    : unit.UnEquipItem(inventory, unit.EquipItemUids[place]);
        }

        return allWorked;
    }

    static void StorePresets(List<ZVMEquipPresetData> presets)
    {
        // Copies the list, since the manager sorts the one it holds and clears it when another
        // replaces it.
        ZVCEquipPresetDataManager.ListEquipPresetData = [.. presets];
        ZVCEquipPresetDataManager.RefreshEquipUidHash();
        ZVCUIEquipPreset.OpenedInstance?.UpdatePresetData();
    }

    static void StorePreset(ZVMEquipPresetData? preset, bool registerAll)
    {
        // Uses presetIndex as a position, which holds while the sorted list has no gaps.
        if (preset is null || ZVCEquipPresetDataManager.ListEquipPresetData?.ElementAtOrDefault(preset.presetIndex) is not { } before)
        {
            Log.Warn("Updating Preset Slot Index over index range");
            return;
        }

        // Comes before StorePresets, whose redraw may take its page from the working copy while
        // presets are being moved.
        ZVCEquipPresetDataManager.UpdateTempPresetSlotData(preset);
        StorePresets(ZVCEquipPresetDataManager.ListEquipPresetData.ConvertAll(one => one == before ? preset : one));
        // Places that get the effect: if 11, 0 becomes 11, 12, registering all lights places 0 and
        // 1, registering one piece only place 1.
        var filled = preset.HeldUids.Index().Where(one => one.Item > 0 && (registerAll || one.Item != before.HeldUids[one.Index]));
        ZVCUIEquipPreset.OpenedInstance?.UpdatePresetSlot(preset.presetIndex, filled.Select(static one => one.Index));
    }
}
