namespace Veltrane.Client;

/// <summary>The pages of the stat guide.</summary>
public enum STAT_TYPE
{
    STANDARD,
    UNIT_TYPE,
    CLASS_DMG,
    MOVE_TYPE,
    SKILL_TYPE,
    ADDITIONAL,
}
