/*
 * Asks for rankings of one type, with a flag for all entries.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_RANK_LIST_REQ)]
public sealed partial class ZVMPacket_PVP_RANK_LIST_REQ : ISerializable
{
    public RANK_TYPE rankType;
    public bool isAll;
}
