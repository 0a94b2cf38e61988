namespace Veltrane.Model;

/// <summary>The kinds of world stops; a unit keeps the time left of each.</summary>
public enum ZVM_STOP_TIME_INDEX
{
    NSTI_DAMAGE,
    NSTI_SKILL,
    NSTI_OPERATOR_SKILL,
    NSTI_MAX,
}
