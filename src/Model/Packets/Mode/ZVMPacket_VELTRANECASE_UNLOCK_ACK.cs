/*
 * Answers an unlock with a result code, the dungeon id and the item spent, null until set.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_VELTRANECASE_UNLOCK_ACK)]
public sealed partial class ZVMPacket_VELTRANECASE_UNLOCK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int dungeonID;
    public ZVMItemMiscData? costItemData;
}
