/*
 * Names the possible limit break states; the default value is Invalid.
 */
namespace Veltrane.Model;

public enum UnitLimitBreakStatus
{
    Invalid,
    LimitBreakLevelNotEnough,
    CanLimitBreak,
    LimitBreakMax,
    TranscendenceLevelNotEnough,
    CanTranscendence,
    TranscendenceMax,
}
