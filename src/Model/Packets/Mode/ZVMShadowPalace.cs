/*
 * Holds a user's whole shadow palace state: the current palace, the life left, per-palace progress
 * and the reward multiplier, which starts at 1.
 */
namespace ClientPacket.Mode;

public sealed partial class ZVMShadowPalace : ISerializable
{
    /// <summary>0 outside a palace.</summary>
    public int currentPalaceId;

    public int life;
    public List<ZVMPalaceData> palaceDataList = [];
    public int rewardMultiply = 1;
}
