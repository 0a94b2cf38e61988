/*
 * Three choices and their count; FAST, as zero, is the initial one.
 */
namespace Veltrane.Client;

public enum ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO
{
    FAST,
    NORMAL,
    SLOW,
    ENUM_COUNT,
}
