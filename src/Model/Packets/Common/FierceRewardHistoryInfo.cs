/*
 * Identifies one fierce reward by pairing its type with its id.
 */
namespace ClientPacket.Common;

public sealed partial class FierceRewardHistoryInfo : ISerializable
{
    public FierceRewardType fierceRewardType;
    public int fierceRewardId;
}
