/*
 * Separates fierce rewards by rank (0) from those by points (1).
 */
namespace ClientPacket.Common;

public enum FierceRewardType
{
    Rank,
    Point,
}
