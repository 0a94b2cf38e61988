namespace Veltrane.Model;

/// <summary>What kind of ids an interaction lists to say who may play it.</summary>
public enum ActTargetType
{
    Invalid,
    Group,
    Unit,
    Skin,
}
