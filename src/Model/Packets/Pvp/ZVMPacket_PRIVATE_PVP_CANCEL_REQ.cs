/*
 * Asks to cancel a private match with the user identified by uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_CANCEL_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_CANCEL_REQ : ISerializable
{
    public long targetUserUid;
}
