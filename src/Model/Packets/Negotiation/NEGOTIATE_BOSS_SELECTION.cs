/*
 * Names the offer a boss can make in a negotiation request.
 */
namespace ClientPacket.Negotiation;

/// <summary>
/// Values run from 0 to 2 in declaration order, so a request that leaves the choice unset means
/// RAISE.
/// </summary>
public enum NEGOTIATE_BOSS_SELECTION
{
    RAISE,
    OK,
    PASSION,
}
