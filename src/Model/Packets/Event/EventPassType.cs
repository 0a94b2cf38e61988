/*
 * Tells the normal pass from the core pass; Normal is the zero default.
 */
namespace ClientPacket.Event;

public enum EventPassType
{
    Normal,
    Core,
}
