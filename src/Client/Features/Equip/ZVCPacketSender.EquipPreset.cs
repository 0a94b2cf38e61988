/*
 * Turns each equipment preset action into one call: the arguments go into a new packet, which is
 * handed straight to Send. Nothing is checked or kept here, so a wrong index or id goes out as it
 * was given. The methods return nothing and don't depend on each other's order.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_EQUIP_PRESET_ADD_REQ(int value) =>
        Send(new ZVMPacket_EQUIP_PRESET_ADD_REQ { addPresetCount = value });

    public static void Send_ZVMPacket_EQUIP_PRESET_NAME_CHANGE_REQ(int presetIndex, string presetName) =>
        Send(new ZVMPacket_EQUIP_PRESET_CHANGE_NAME_REQ { presetIndex = presetIndex, newPresetName = presetName });

    public static void Send_ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ(int presetIndex, long unitUId) =>
        Send(new ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ { presetIndex = presetIndex, unitUid = unitUId });

    public static void Send_ZVMPacket_EQUIP_PRESET_REGISTER_REQ(int presetIndex, ITEM_EQUIP_POSITION equipPosition, long equipUId) =>
        Send(
            new ZVMPacket_EQUIP_PRESET_REGISTER_REQ
            {
                presetIndex = presetIndex,
                equipPosition = equipPosition,
                equipUid = equipUId,
            }
        );

    public static void Send_ZVMPacket_EQUIP_PRESET_APPLY_REQ(int presetIndex, long applyUnitUId) =>
        Send(new ZVMPacket_EQUIP_PRESET_APPLY_REQ { presetIndex = presetIndex, applyUnitUid = applyUnitUId });

    /// <summary>
    /// The request carries no data. It is the one sender here that also chooses the wait box, which
    /// the caller decides.
    /// </summary>
    public static void Send_ZVMPacket_EQUIP_PRESET_LIST_REQ(ZVC_OPEN_WAIT_BOX_TYPE waitBoxType) =>
        Send(new ZVMPacket_EQUIP_PRESET_LIST_REQ(), waitBoxType);

    /// <summary>
    /// A null list becomes an empty one, so changeIndices is set in the packet either way.
    /// </summary>
    public static void Send_ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ(
        List<ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ.PresetIndexData>? changeIndices
    ) => Send(new ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ { changeIndices = changeIndices ?? [] });
}
