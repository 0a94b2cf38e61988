namespace Veltrane.Model;

public static class ContentsEnumExt
{
    /// <summary>Its stats always count, without being used.</summary>
    public static bool IsStatHoldType(this ZVM_SKILL_TYPE skillType) => skillType is ZVM_SKILL_TYPE.NST_PASSIVE or ZVM_SKILL_TYPE.NST_LEADER;
}
