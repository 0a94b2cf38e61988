/*
 * Returns the one preset affected by a registration, preallocated so it starts non-null.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_REGISTER_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_REGISTER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipPresetData presetData = new();
}
