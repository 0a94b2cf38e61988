/*
 * Asks to confirm the selectable contract that contractId names.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ)]
public sealed partial class ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ : ISerializable
{
    public int contractId;
}
