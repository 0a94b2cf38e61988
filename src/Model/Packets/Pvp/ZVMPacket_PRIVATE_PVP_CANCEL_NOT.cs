/*
 * Notifies of a cancelled private match, with the user concerned and the reason.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_CANCEL_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_CANCEL_NOT : ISerializable
{
    public long targetUserUid;
    public PrivatePvpCancelType cancelType;
}
