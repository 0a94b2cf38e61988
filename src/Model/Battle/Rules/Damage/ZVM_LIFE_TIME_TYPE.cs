/*
 * Tells three kinds of lifetime apart; an unset field holds NLTT_INFINITY, the zero value.
 */
namespace Veltrane.Model;

public enum ZVM_LIFE_TIME_TYPE
{
    NLTT_INFINITY,
    NLTT_TIME,
    NLTT_ANIM_COUNT,
}
