/*
 * Tells the client of new mail by a count, without the mail itself.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_ARRIVE_NOT)]
public sealed partial class ZVMPacket_POST_ARRIVE_NOT : ISerializable
{
    public int count;
}
