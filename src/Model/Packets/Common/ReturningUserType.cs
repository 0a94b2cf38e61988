/*
 * Classifies returning users; the explicit 15 leaves 1 to 14 undefined.
 */
namespace ClientPacket.Common;

public enum ReturningUserType
{
    None,
    Return15 = 15,
}
