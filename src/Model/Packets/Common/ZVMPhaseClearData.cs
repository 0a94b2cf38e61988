/*
 * Reports a phase stage clear: two mission results, with mission, one-time and ordinary rewards
 * held separately.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMPhaseClearData : ISerializable
{
    public int stageId;
    public bool missionResult1;
    public bool missionResult2;
    /// <summary>
    /// Null when no mission reward is included; the other two reward fields are nullable too.
    /// </summary>
    public ZVMRewardData? missionReward;
    public bool missionRewardResult;
    public ZVMRewardData? oneTimeRewards;
    public List<bool> onetimeRewardResults = [];
    public ZVMRewardData? rewardData;
}
