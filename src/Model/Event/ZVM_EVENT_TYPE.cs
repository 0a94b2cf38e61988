/*
 * Lists the values of an event tab's m_EventType, numbered from 0 by position.
 */
namespace Veltrane.Model;

public enum ZVM_EVENT_TYPE
{
    SIMPLE,
    BINGO,
    MISSION,
    ONTIME,
    CONTRACT,
    RACE,
    KAKAOEMOTE,
    KILLCOUNT,
    MISSION_ROW,
    BAR,
}
