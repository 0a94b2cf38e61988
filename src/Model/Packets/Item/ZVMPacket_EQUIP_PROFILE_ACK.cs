/*
 * Returns a list of equip profile entries with a result code; it starts empty.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PROFILE_ACK)]
public sealed partial class ZVMPacket_EQUIP_PROFILE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<EquipProfileInfo> equipProfileInfos = [];
}
