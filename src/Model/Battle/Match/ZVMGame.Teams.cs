namespace Veltrane.Model;

public partial class ZVMGame
{
    public static bool IsATeamStaticFunc(ZVM_TEAM_TYPE teamType) => teamType is ZVM_TEAM_TYPE.NTT_A1 or ZVM_TEAM_TYPE.NTT_A2;

    public static bool IsBTeamStaticFunc(ZVM_TEAM_TYPE teamType) => teamType is ZVM_TEAM_TYPE.NTT_B1 or ZVM_TEAM_TYPE.NTT_B2;

    public static bool IsSameTeamStaticFunc(ZVM_TEAM_TYPE myTeam, ZVM_TEAM_TYPE targetTeam) =>
        (IsATeamStaticFunc(myTeam) && IsATeamStaticFunc(targetTeam))
        || (IsBTeamStaticFunc(myTeam) && IsBTeamStaticFunc(targetTeam))
        || (myTeam == ZVM_TEAM_TYPE.NTT_C && targetTeam == ZVM_TEAM_TYPE.NTT_C);

    public bool IsATeam(ZVM_TEAM_TYPE eTeam) => IsATeamStaticFunc(eTeam);

    public bool IsBTeam(ZVM_TEAM_TYPE eTeam) => IsBTeamStaticFunc(eTeam);

    public bool IsSameTeam(ZVM_TEAM_TYPE eMyTeam, ZVM_TEAM_TYPE eTargetTeam) => IsSameTeamStaticFunc(eMyTeam, eTargetTeam);

    /// <summary>All but the two A and the two B teams are enemies of every other.</summary>
    public bool IsEnemy(ZVM_TEAM_TYPE eMyTeam, ZVM_TEAM_TYPE eTargetTeam) =>
        eMyTeam != eTargetTeam && !IsSameTeamStaticFunc(eMyTeam, eTargetTeam);

    /// <summary>The partner team; a team is not its own ally.</summary>
    public bool IsAlly(ZVM_TEAM_TYPE eMyTeam, ZVM_TEAM_TYPE eTargetTeam) =>
        eMyTeam != eTargetTeam && IsSameTeamStaticFunc(eMyTeam, eTargetTeam);

    /// <summary>Whether the team fights from the left end of the map, as this copy of the battle has it.</summary>
    public virtual bool StartsLeft(ZVM_TEAM_TYPE eTeam) => IsATeam(eTeam);

    /// <summary>A player of such a team sees the map mirrored.</summary>
    public bool IsReversePosTeam(ZVM_TEAM_TYPE eTeam) => IsBTeam(eTeam) || eTeam == ZVM_TEAM_TYPE.NTT_C;
}
