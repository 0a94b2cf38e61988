/*
 * Tells daily pass missions from weekly ones; Daily is 0, so an unset field reads as Daily.
 */
namespace ClientPacket.Event;

public enum EventPassMissionType
{
    Daily,
    Weekly,
}
