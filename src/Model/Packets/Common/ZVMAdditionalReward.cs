/*
 * Carries reward gains as deltas, not totals: guild exp, union points, event pass exp.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMAdditionalReward : ISerializable
{
    public long guildExpDelta;
    public long unionPointDelta;
    public long eventPassExpDelta;
}
