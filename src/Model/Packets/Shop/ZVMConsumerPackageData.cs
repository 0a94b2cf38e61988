/*
 * Tracks one consumer package: the amount spent so far and the level already rewarded.
 */
namespace ClientPacket.Shop;

public sealed partial class ZVMConsumerPackageData : ISerializable
{
    public int productId;
    public int rewardedLevel;
    public long spendCount;
}
