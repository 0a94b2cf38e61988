namespace Veltrane.Model;

/// <summary>The outcome of a finished warfare run.</summary>
public sealed partial class ZVMWarfareClearData : ISerializable
{
    public int m_WarfareID;
    public bool m_mission_result_1;
    public bool m_mission_result_2;
    public ZVMRewardData? m_RewardDataList;

    /// <summary>From the containers picked up on the map.</summary>
    public ZVMRewardData? m_ContainerRewards;

    public int m_enemiesKillCount;
    public ZVMRewardData? m_MissionReward;
    public bool m_MissionRewardResult;
    public ZVMRewardData? m_OnetimeRewards;

    /// <summary>For each one-time reward whether it was granted.</summary>
    public List<bool> m_OnetimeRewardResults = new(3);

    public ZVMStagePlayData? m_StagePlayData;
}
