/*
 * Names the one deck to sacrifice; being a byte, its index is limited to 0 through 255.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_SUICIDE_REQ)]
public sealed partial class ZVMPacket_DIVE_SUICIDE_REQ : ISerializable
{
    public byte selectDeckIndex;
}
