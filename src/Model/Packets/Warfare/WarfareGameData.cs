/*
 * Holds the whole state of a warfare game: map tiles, both teams with their units, whose turn it
 * is, and the counters. The game start answer carries it in full; later answers carry a
 * WarfareSyncData, whose WarfareGameSyncData repeats a subset of these fields.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareGameData : ISerializable
{
    public ZVM_WARFARE_GAME_STATE warfareGameState;
    public int warfareTempletID;
    public List<WarfareTileData> warfareTileDataList = [];
    public WarfareTeamData warfareTeamDataA = new();
    public WarfareTeamData warfareTeamDataB = new();
    public bool isTurnA;
    public int turnCount;
    public int firstAttackCount;
    public int battleAllyUid;
    public int battleMonsterUid;
    public bool isWinTeamA;
    public long expireTimeTick;
    public int holdCount;
    public short containerCount;
    public byte flagshipDeckIndex;
    public byte alliesKillCount;
    public byte enemiesKillCount;
    public byte targetKillCount;
    public byte assistCount;
    public byte supplyUseCount;
    public WarfareSupporterListData supportUnitData = new();
    public int rewardMultiply;
}
