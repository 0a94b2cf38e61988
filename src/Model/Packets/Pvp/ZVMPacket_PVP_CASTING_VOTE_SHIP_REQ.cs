/*
 * Submits ship votes as a list of ids, which starts empty.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_CASTING_VOTE_SHIP_REQ)]
public sealed partial class ZVMPacket_PVP_CASTING_VOTE_SHIP_REQ : ISerializable
{
    public List<int> shipIdList = [];
}
