/*
 * Answers a nickname change with the name and the item it cost, either possibly null.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_CHANGE_NICKNAME_ACK)]
public sealed partial class ZVMPacket_CHANGE_NICKNAME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? nickname;
    public ZVMItemMiscData? costItemData;
}
