/*
 * Tells a unit from a damage effect as attacker; the default is NRT_INVALID.
 */
namespace Veltrane.Model;

/// <summary>What attacks.</summary>
public enum ZVM_REACTOR_TYPE
{
    NRT_INVALID,
    NRT_GAME_UNIT,
    NRT_DAMAGE_EFFECT,
}
