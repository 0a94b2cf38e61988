/*
 * Reports a trim run's outcome: win flag, level, score and optional reward.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMTrimClearData : ISerializable
{
    public bool isWin;
    public int trimId;
    public int trimLevel;
    public int score;
    public ZVMRewardData? rewardData;
}
