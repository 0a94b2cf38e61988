using static Veltrane.Client.ZVCEquipPresetDataManager;

namespace Veltrane.Client;

// Presets are moved in a working copy, and the new order is sent when the player is done.
public sealed partial class ZVCUIEquipPreset
{
    public ZVCUIComToggle m_tglOrderEdit = null!;
    public bool m_enableInterPageSlotMove = true;

    public bool IsMoving => m_tglOrderEdit.m_bChecked;

    /// <param name="step">-1 is up, 1 is down.</param>
    public bool CanMove(ZVMEquipPresetData? preset, int step)
    {
        var place = GetTempPresetDataIndex(preset);
        var target = place + step;
        return place >= 0
            && target >= 0
            && target < ListTempPresetData.Count
            && (m_enableInterPageSlotMove || target / m_maxSlotCountPerPage == place / m_maxSlotCountPerPage);
    }

    public void OnClickSlotUp(ZVMEquipPresetData? preset) => Move(preset, -1);

    public void OnClickSlotDown(ZVMEquipPresetData? preset) => Move(preset, 1);

    void Move(ZVMEquipPresetData? preset, int step)
    {
        if (CanMove(preset, step))
        {
            var place = GetTempPresetDataIndex(preset);
            SwapTempPresetData(place, place + step);
            UpdatePresetData();
        }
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
