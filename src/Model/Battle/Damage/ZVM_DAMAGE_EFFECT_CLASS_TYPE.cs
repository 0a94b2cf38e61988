/*
 * Tells two classes of damage effect apart; NDECT_ZVM is the default.
 */
namespace Veltrane.Model;

public enum ZVM_DAMAGE_EFFECT_CLASS_TYPE
{
    NDECT_ZVM,
    NDECT_ZVC,
}
