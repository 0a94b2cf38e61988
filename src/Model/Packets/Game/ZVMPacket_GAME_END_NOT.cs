/*
 * Announces the end of a game: win and giveup flags, results for the various game modes, loyalty
 * changes, items charged and play time. One packet serves many modes, so nullable results need a
 * null check before use.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_END_NOT)]
public sealed partial class ZVMPacket_GAME_END_NOT : ISerializable
{
    public bool win;
    public bool giveup;
    public ZVMDungeonClearData? dungeonClearData;
    public ZVMPhaseClearData? phaseClearData;
    public ZVMEpisodeCompleteData? episodeCompleteData;
    public ZVMDeckIndex deckIndex;
    public WarfareSyncData? warfareSyncData;
    public ZVMPVPResultDataForClient? pvpResultData;
    public ZVMDiveSyncData? diveSyncData;
    /// <summary>
    /// Starts as a blank object, as do shadowGameResult and fierceResultData, so non-null alone
    /// does not prove that such a game was played.
    /// </summary>
    public ZVMRaidBossResultData? raidBossResultData = new();
    public ZVMGameRecord? gameRecord;
    public List<UnitLoyaltyUpdateData> updatedUnits = [];
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMStagePlayData stagePlayData = new();
    public ZVMShadowGameResult? shadowGameResult = new();
    public ZVMFierceResultData? fierceResultData = new();
    public PhaseModeState? phaseModeState;
    public long killCountDelta;
    public ZVMKillCountData? killCountData;
    public TrimModeState? trimModeState;
    public float totalPlayTime;
}
