namespace Veltrane.Model;

public static class ContentsEnumExt
{
    public static bool IsAteam(this ZVM_TEAM_TYPE teamType) => teamType is ZVM_TEAM_TYPE.NTT_A1 or ZVM_TEAM_TYPE.NTT_A2;

    /// <summary>Skills that are never used, but whose stats the unit always has.</summary>
    public static bool IsStatHoldType(this ZVM_SKILL_TYPE skillType) => skillType is ZVM_SKILL_TYPE.NST_PASSIVE or ZVM_SKILL_TYPE.NST_LEADER;
}
