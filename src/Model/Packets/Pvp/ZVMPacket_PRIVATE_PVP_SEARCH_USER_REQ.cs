/*
 * Asks for users matching a keyword, which is null until set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ : ISerializable
{
    public string? searchKeyword;
}
