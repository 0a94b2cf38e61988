/*
 * Carries the game-wide part of a WarfareSyncData: fields of WarfareGameData under the same names
 * and types, without tiles, teams, expiry time or reward multiplier.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareGameSyncData : ISerializable
{
    public ZVM_WARFARE_GAME_STATE warfareGameState;
    public bool isTurnA;
    public bool isWinTeamA;
    public int turnCount;
    public int firstAttackCount;
    public int battleAllyUid;
    public int battleMonsterUid;
    public int holdCount;
    public short containerCount;
    public byte alliesKillCount;
    public byte enemiesKillCount;
    public byte targetKillCount;
    public byte assistCount;
    public byte supplyUseCount;
}
