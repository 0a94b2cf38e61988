/*
 * Pushes the whole draft room state in one object, not a delta.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_UPDATED_NOT)]
public sealed partial class ZVMPacket_LEAGUE_PVP_UPDATED_NOT : ISerializable
{
    public DraftPvpRoomData roomData = new();
}
