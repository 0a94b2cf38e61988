/*
 * Searches for a private match target by keyword, null until set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_TARGET_SEARCH_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_TARGET_SEARCH_REQ : ISerializable
{
    public string? searchKeyword;
}
