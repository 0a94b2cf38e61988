/*
 * Pushes an updated PvP ban result without any request being named.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_BAN_LIST_UPDATED_NOT)]
public sealed partial class ZVMPacket_PVP_BAN_LIST_UPDATED_NOT : ISerializable
{
    public ZVMPvpBanResult pvpBanResult = new();
}
