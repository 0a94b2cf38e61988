/*
 * Derives play time, a side's own or opposing runtime data and the reason for the end from the
 * running state, without changing it.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameRuntimeData
{
    /// <summary>Seconds since play began, without the start phase.</summary>
    public float GetGamePlayTime() => Math.Max(0, m_GameTime - ZVMGame.GAME_PLAY_WAIT_TIME);

    public ZVMGameRuntimeTeamData? GetMyRuntimeTeamData(ZVM_TEAM_TYPE myTeamType) =>
        ZVMGame.IsATeamStaticFunc(myTeamType) ? m_ZVMGameRuntimeTeamDataA
        : ZVMGame.IsBTeamStaticFunc(myTeamType) ? m_ZVMGameRuntimeTeamDataB
        : null;

    /// <summary>
    /// Mirrors GetMyRuntimeTeamData with the sides swapped; both give null for a type on neither
    /// side.
    /// </summary>
    public ZVMGameRuntimeTeamData? GetEnemyRuntimeTeamData(ZVM_TEAM_TYPE myTeamType) =>
        ZVMGame.IsATeamStaticFunc(myTeamType) ? m_ZVMGameRuntimeTeamDataB
        : ZVMGame.IsBTeamStaticFunc(myTeamType) ? m_ZVMGameRuntimeTeamDataA
        : null;

    /// <summary>
    /// Giving up is tested first, so a battle given up with no time left is GIVE_UP, not TIME_OUT.
    /// </summary>
    public ZVM_DUNGEON_END_TYPE GetDungeonEndType() =>
        m_bGiveUp ? ZVM_DUNGEON_END_TYPE.GIVE_UP
        : m_fRemainGameTime.IsNearlyZero() ? ZVM_DUNGEON_END_TYPE.TIME_OUT
        : ZVM_DUNGEON_END_TYPE.NORMAL;
}
