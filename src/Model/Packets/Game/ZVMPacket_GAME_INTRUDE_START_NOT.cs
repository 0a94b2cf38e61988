/*
 * Brings a player who enters a running game up to date: game time, sync data, both teams' decks,
 * respawn figures and state cool times for each main ship, keyed by int.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_INTRUDE_START_NOT)]
public sealed partial class ZVMPacket_GAME_INTRUDE_START_NOT : ISerializable
{
    public float gameTime;
    public ZVMGameSyncDataPack? gameSyncDataPack;
    public ZVMGameTeamDeckData? gameTeamDeckDataA;
    public ZVMGameTeamDeckData? gameTeamDeckDataB;
    public float usedRespawnCost;
    public float respawnCount;
    public Dictionary<int, float> mainShipAStateCoolTimeMap = [];
    public Dictionary<int, float> mainShipBStateCoolTimeMap = [];
}
