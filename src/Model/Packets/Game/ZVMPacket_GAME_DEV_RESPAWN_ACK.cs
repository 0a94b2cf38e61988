/*
 * Answers a dev respawn with the unit, null unless set, its team, and separate dynamic respawn
 * lists for teams A and B, both empty by default.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_DEV_RESPAWN_ACK)]
public sealed partial class ZVMPacket_GAME_DEV_RESPAWN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? unitData;
    public List<ZVMDynamicRespawnUnitData> dynamicRespawnUnitDataTeamA = [];
    public List<ZVMDynamicRespawnUnitData> dynamicRespawnUnitDataTeamB = [];
    public ZVM_TEAM_TYPE teamType;
}
