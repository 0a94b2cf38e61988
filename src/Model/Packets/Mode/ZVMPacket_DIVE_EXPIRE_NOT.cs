/*
 * Notifies that the dive on one stage has expired.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_EXPIRE_NOT)]
public sealed partial class ZVMPacket_DIVE_EXPIRE_NOT : ISerializable
{
    public int stageID;
}
