/*
 * Asks to open one misc item's contract, count times in a single request.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_MISC_CONTRACT_OPEN_REQ)]
public sealed partial class ZVMPacket_MISC_CONTRACT_OPEN_REQ : ISerializable
{
    public int miscItemId;
    public int count;
}
