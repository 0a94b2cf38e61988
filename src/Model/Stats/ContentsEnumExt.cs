/*
 * Answers yes-or-no questions about enum values: the team check defers to ZVMGame, the skill check
 * compares two constants.
 */
namespace Veltrane.Model;

public static class ContentsEnumExt
{
    public static bool IsAteam(this ZVM_TEAM_TYPE teamType) => ZVMGame.IsATeamStaticFunc(teamType);

    /// <summary>Its stats always count, without being used.</summary>
    public static bool IsStatHoldType(this ZVM_SKILL_TYPE skillType) =>
        skillType is ZVM_SKILL_TYPE.NST_PASSIVE or ZVM_SKILL_TYPE.NST_LEADER;
}
