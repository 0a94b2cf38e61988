namespace Veltrane.Model;

/// <summary>What the texts are by which an interaction names who may play it.</summary>
public enum ActTargetType
{
    Invalid,
    Group,
    Unit,
    Skin,
}
