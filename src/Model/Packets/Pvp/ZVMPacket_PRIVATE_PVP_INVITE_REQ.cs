/*
 * Invites a player, named by friend code, under the given game rules.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_INVITE_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_INVITE_REQ : ISerializable
{
    public long friendCode;
    public ZVMPrivateGameConfig config = new();
}
