/*
 * Asks to change the unit pool of the selectable contract that contractId names.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ)]
public sealed partial class ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ : ISerializable
{
    public int contractId;
}
