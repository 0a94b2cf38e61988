/*
 * Asks for the collection reward of one team, by ID.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_TEAM_COLLECTION_REWARD_REQ)]
public sealed partial class ZVMPacket_TEAM_COLLECTION_REWARD_REQ : ISerializable
{
    public int teamID;
}
