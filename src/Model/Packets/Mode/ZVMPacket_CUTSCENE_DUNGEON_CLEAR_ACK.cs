/*
 * Answers a cutscene dungeon clear with the clear data and, when set, episode completion data,
 * which is null by default.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK)]
public sealed partial class ZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDungeonClearData dungeonClearData = new();
    public ZVMEpisodeCompleteData? episodeCompleteData;
}
