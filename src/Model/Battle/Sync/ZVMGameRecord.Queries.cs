/*
 * Answers questions about the counted numbers. Those about a team go through OfTeam, which picks
 * the value of A or B; those about a unit go through GetUnitHp2, and give 0 if the unit has no
 * entry.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameRecord
{
    /// <summary>
    /// This is the live dictionary and no copy, so a caller that changes it changes the record.
    /// </summary>
    public Dictionary<short, ZVMGameRecordUnitData> UnitRecordList => unitRecords;

    public float ToTalDamageA => totalDamageA;

    public float TotalDamageB => totalDamageB;

    public int TotalDieCountA => totalDieCountA;

    public int TotalDieCountB => totalDieCountB;

    public float TotalFiercePoint => totalFiercePoint;

    public float FiercePenaltyPoint => fiercePenaltyPoint;

    public float TotalTrimPoint => totalTrimPoint;

    public float GetTotalDamage(ZVM_TEAM_TYPE teamType) => OfTeam(teamType, totalDamageA, totalDamageB);

    public int GetTotalDieCount(ZVM_TEAM_TYPE teamType) => OfTeam(teamType, totalDieCountA, totalDieCountB);

    /// <summary>What the other side has lost.</summary>
    public int GetTotalKillCount(ZVM_TEAM_TYPE teamType) => OfTeam(teamType, totalDieCountB, totalDieCountA);

    public int GetSummonCount(short gameUnitUID) => GetUnitHp2(gameUnitUID)?.recordSummonCount ?? 0;

    public int GetPlayTime(short gameUnitUID) => GetUnitHp2(gameUnitUID)?.playtime ?? 0;

    /// <summary>
    /// Null for a unit that has never been counted as summoned; otherwise the entry itself, whose
    /// fields the counters go on changing.
    /// </summary>
    public ZVMGameRecordUnitData? GetUnitHp2(short gameUnitUID) => unitRecords.GetValueOrDefault(gameUnitUID);

    public float GetShipTakeDamage(short gameUnitUID) => GetUnitHp2(gameUnitUID)?.recordTakeDamage ?? 0;

    /// <summary>Nothing for teams outside both sides.</summary>
    static T OfTeam<T>(ZVM_TEAM_TYPE team, T a, T b)
        where T : struct =>
        ZVMGame.IsATeamStaticFunc(team) ? a
        : ZVMGame.IsBTeamStaticFunc(team) ? b
        : default;
}
