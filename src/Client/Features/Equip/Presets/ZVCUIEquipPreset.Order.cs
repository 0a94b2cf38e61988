using static Veltrane.Client.ZVCEquipPresetDataManager;

namespace Veltrane.Client;

// Presets are moved in a working copy, and the new order is sent when the player is done.
public sealed partial class ZVCUIEquipPreset
{
    public ZVCUIComToggle m_tglOrderEdit = null!;

    public bool IsMoving => m_tglOrderEdit.m_bChecked;

    /// <param name="step">-1 is up, 1 is down.</param>
    public static bool CanMove(ZVMEquipPresetData preset, int step) =>
        GetTempPresetDataIndex(preset) + step is var place && place >= 0 && place < ListTempPresetData.Count;

    public void Move(ZVMEquipPresetData? preset, int step)
    {
        var place = GetTempPresetDataIndex(preset);
        SwapTempPresetData(place, place + step);
        UpdatePresetData();
    }

    void OnToggleOrderEdit(bool isOn)
    {
        var moves = GetMovedSlotIndexList();
        ListTempPresetData.Clear();
        if (isOn)
        {
            ListTempPresetData.AddRange(ListEquipPresetData ?? []);
        }
        else if (moves.Count > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ(moves);
            return;
        }

        UpdatePresetData();
    }
}
