/*
 * Pairs a rank with the score, a long, that goes with it.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMRankData : ISerializable
{
    public int rank;
    public long score;
}
