/*
 * Names the reset periods of a mission; ALWAYS is the zero default.
 */
namespace Veltrane.Model;

public enum ZVM_MISSION_RESET_INTERVAL
{
    ALWAYS,
    DAILY,
    WEEKLY,
    MONTHLY,
    NONE,
}
