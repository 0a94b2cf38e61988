namespace Veltrane.Model;

public sealed partial class ZVMBattleConditionTemplet
{
    /// <summary>The buffs that a side gets when it, or the other side, uses the condition. Null for neither A nor B.</summary>
    public HashSet<string>? GetBuffStrIDList(ZVM_TEAM_TYPE targetTeamType, ZVM_TEAM_TYPE usingTeamType)
    {
        if (!ZVMGame.IsATeamStaticFunc(targetTeamType) && !ZVMGame.IsBTeamStaticFunc(targetTeamType))
        {
            return null;
        }

        return ZVMGame.IsSameTeamStaticFunc(targetTeamType, usingTeamType) ? m_listAllyBuffStrID : m_listEnemyBuffStrID;
    }

    public HashSet<string>? GetUnitStrIDList(ZVM_TEAM_TYPE teamType)
    {
        if (ZVMGame.IsATeamStaticFunc(teamType))
        {
            return m_listAllyBCondUnitStrID;
        }

        return ZVMGame.IsBTeamStaticFunc(teamType) ? m_listEnemyBCondUnitStrID : null;
    }

    /// <summary>Whether the unit gets the buffs of its side.</summary>
    public bool Reaches(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_UNIT_TYPE switch
        {
            ZVM_UNIT_TYPE.NUT_SHIP => m_bAffectSHIP && (m_hashAffectTeamUpID.Count == 0 || IsInTeam(unit)),
            ZVM_UNIT_TYPE.NUT_SYSTEM or ZVM_UNIT_TYPE.NUT_NORMAL => IsInTeam(unit)
                || ((IsOfKind(unit) || m_hashAffectUnitID.Contains(unit.m_UnitID)) && !m_hashIgnoreUnitID.Contains(unit.m_UnitID)),
            _ => false,
        };

    /// <summary>Whether it helps this unit by name or team, and not just anybody of a kind.</summary>
    public bool Favours(ZVMUnitTempletBase unit) =>
        m_listAllyBuffStrID is { Count: > 0 } && (IsInTeam(unit) || m_hashAffectUnitID.Contains(unit.m_UnitID));

    bool IsInTeam(ZVMUnitTempletBase unit) => unit.m_TeamUp is { } team && m_hashAffectTeamUpID.Contains(team);

    bool IsOfKind(ZVMUnitTempletBase unit) =>
        (unit.m_bAirUnit ? m_bHitAir : m_bHitLand)
        && (m_AffectUnitRole == ZVM_UNIT_ROLE_TYPE.NURT_INVALID || m_AffectUnitRole == unit.m_ZVM_UNIT_ROLE_TYPE)
        && (
            (m_bAffectCOUNTER && unit.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_COUNTER))
            || (m_bAffectSOLDIER && unit.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER))
            || (m_bAffectMECHANIC && unit.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC))
            || (m_bAffectCORRUPT && unit.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_CORRUPTED))
        );
}
