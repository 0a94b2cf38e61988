/*
 * Gives the next UTC reset time of one shop tab, keyed by tab type and sub-index.
 */
namespace ClientPacket.Common;

public sealed partial class ShopChainTabNextResetData : ISerializable
{
    public string? tabType;
    public int subIndex;
    public DateTime nextResetUtc;
}
