/*
 * Numbered from 0 in the order written, so an unset field holds NRT_INVALID, not NRT_NO.
 */
namespace Veltrane.Model;

/// <summary>How a hit unit reacts.</summary>
public enum ZVM_REACT_TYPE
{
    NRT_INVALID,
    NRT_NO,
    NRT_NO_ACTION,
    NRT_REVENGE,
    NRT_DAMAGE_CATCH,
    NRT_DAMAGE_A,
    NRT_DAMAGE_B,
    NRT_DAMAGE_DOWN,
    NRT_DAMAGE_UP,
    NRT_DAMAGE_FLY,
    NRT_INVINCIBLE,
}
