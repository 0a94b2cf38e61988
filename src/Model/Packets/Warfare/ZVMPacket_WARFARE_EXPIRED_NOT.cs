/*
 * Tells the client that the warfare of a stage has expired.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_EXPIRED_NOT)]
public sealed partial class ZVMPacket_WARFARE_EXPIRED_NOT : ISerializable
{
    public int stageId;
}
