/*
 * Tells which kind of event the map should warn of; Announce derives it from the event's type,
 * with NWMWT_NONE for anything but raids and dives.
 */
namespace Veltrane.Client;

public enum ZVC_WORLD_MAP_WARNING_TYPE
{
    NWMWT_NONE,
    NWMWT_DIVE,
    NWMWT_RAID,
}
