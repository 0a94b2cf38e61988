/*
 * Replies to an invitation; one packet covers both accepting and declining.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_ACCEPT_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_ACCEPT_REQ : ISerializable
{
    public long targetUserUid;
    public bool accept;
}
