/*
 * Asks to put a preset's equipment on the unit applyUnitUid.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_APPLY_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_APPLY_REQ : ISerializable
{
    public int presetIndex;
    public long applyUnitUid;
}
