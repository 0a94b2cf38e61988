/*
 * Notifies that a match was found, carrying the game data to play.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT : ISerializable
{
    public ZVMGameData? gameData;
}
