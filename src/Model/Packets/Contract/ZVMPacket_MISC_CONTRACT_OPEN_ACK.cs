/*
 * Reports a misc contract opening with the items charged and the results; both lists start empty,
 * not null.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_MISC_CONTRACT_OPEN_ACK)]
public sealed partial class ZVMPacket_MISC_CONTRACT_OPEN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItems = [];
    public List<MiscContractResult> result = [];
}
