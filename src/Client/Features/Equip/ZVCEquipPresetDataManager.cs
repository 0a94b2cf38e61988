namespace Veltrane.Client;

/// <summary>The player's equipment presets, as the server last told them.</summary>
public static class ZVCEquipPresetDataManager
{
    /// <summary>Whether the list that has been asked for is to open the preset panel.</summary>
    public static bool OpenUI { get; set; }

    /// <summary>By slot; null until the server has answered.</summary>
    public static List<ZVMEquipPresetData>? ListEquipPresetData
    {
        get;
        set
        {
            if (field != value)
            {
                field?.Clear();
            }

            field = value;
            field?.Sort(static (lhs, rhs) => lhs.presetIndex.CompareTo(rhs.presetIndex));
        }
    }

    /// <summary>The pieces that any preset uses, as of the last <see cref="RefreshEquipUidHash"/>.</summary>
    public static HashSet<long> HSPresetEquipUId { get; } = [];

    /// <summary>The working copy, while the player is moving presets.</summary>
    public static List<ZVMEquipPresetData> ListTempPresetData { get; } = [];

    public static bool HasData() => ListEquipPresetData is { Count: > 0 };

    public static void RequestPresetData(bool openUI)
    {
        ListEquipPresetData = null;
        HSPresetEquipUId.Clear();
        OpenUI = openUI;
        ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_LIST_REQ(
            openUI ? ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL : ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID
        );
    }

    [DropsPlayer]
    public static void DoAfterLogout()
    {
        ListEquipPresetData = null;
        HSPresetEquipUId.Clear();
        ListTempPresetData.Clear();
    }

    /// <summary>Adds empty presets until there are that many in all.</summary>
    public static void AddPresets(int totalPresetCount)
    {
        while (ListEquipPresetData is { } presets && presets.Count < totalPresetCount)
        {
            presets.Add(ZVMItemManager.GetNewEmptyPresetData(presets.Count));
            if (ListTempPresetData.Count > 0)
            {
                ListTempPresetData.Add(presets[^1]);
            }
        }
    }

    public static void RefreshEquipUidHash()
    {
        HSPresetEquipUId.Clear();
        HSPresetEquipUId.UnionWith((ListEquipPresetData ?? []).SelectMany(static preset => preset.equipUids).Where(static uid => uid > 0));
    }

    public static List<ZVMEquipPresetData> GetPresetDataListForPage(int page, int maxSlotCountPerPage, bool slotMoveState) =>
        [.. (slotMoveState ? ListTempPresetData : ListEquipPresetData ?? []).Skip(page * maxSlotCountPerPage).Take(maxSlotCountPerPage)];

    /// <summary>A full page is not the last while more slots can be bought: the next one offers them.</summary>
    public static bool IsLastPage(int page, int maxSlotCountPerPage)
    {
        var lastSlot = (maxSlotCountPerPage * (page + 1)) - 1;
        return ListEquipPresetData is null
            || lastSlot >= ListEquipPresetData.Count
            || lastSlot >= ZVMCommonConst.EQUIP_PRESET_MAX_COUNT - 1;
    }

    public static void SwapTempPresetData(int index1, int index2)
    {
        var presets = ListTempPresetData;
        if (Math.Min(index1, index2) >= 0 && Math.Max(index1, index2) < presets.Count)
        {
            (presets[index1], presets[index2]) = (presets[index2], presets[index1]);
        }
    }

    /// <summary>-1 for one that is not in the working copy.</summary>
    public static int GetTempPresetDataIndex(ZVMEquipPresetData? presetData) =>
        presetData is null ? -1 : ListTempPresetData.IndexOf(presetData);

    public static List<ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ.PresetIndexData> GetMovedSlotIndexList() =>
        [
            .. ListTempPresetData
                .Index()
                .Where(static one => one.Item.presetIndex != one.Index)
                .Select(static one => new ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ.PresetIndexData
                {
                    beforeIndex = one.Item.presetIndex,
                    afterIndex = one.Index,
                }),
        ];

    public static void UpdateTempPresetSlotData(ZVMEquipPresetData equipPresetData)
    {
        if (ListTempPresetData.FindIndex(preset => preset.presetIndex == equipPresetData.presetIndex) is >= 0 and var place)
        {
            ListTempPresetData[place] = equipPresetData;
        }
    }
}
