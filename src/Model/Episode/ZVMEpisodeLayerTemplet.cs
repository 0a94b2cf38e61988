namespace Veltrane.Model;

/// <summary>One difficulty of an episode: its acts, and what is given for completing shares of them.</summary>
public sealed class ZVMEpisodeLayerTemplet(ZVMEpisodeTemplet owner, EPISODE_DIFFICULTY difficulty)
{
    public readonly Dictionary<int, ZVMActTemplet> m_Acts = [];
    public readonly CompletionReward?[] m_CompletionReward = new CompletionReward?[3];

    public ZVMEpisodeTemplet Owner => owner;

    public EPISODE_DIFFICULTY Difficulty => difficulty;

    public IEnumerable<ZVMStageTemplet> Stages => m_Acts.Values.SelectMany(static act => act.Stages);

    /// <summary>Up to the first empty slot.</summary>
    public IEnumerable<CompletionReward> CompletionRewards => m_CompletionReward.TakeWhile(static reward => reward is not null)!;

    /// <summary>A slot that the row leaves out keeps what it has.</summary>
    public void LoadFromLUA(ZVMLua lua)
    {
        for (var n = 1; n <= m_CompletionReward.Length; n++)
        {
            if (lua.GetInt32($"m_CompleteRate_{n}", 0) is not 0 and var rate)
            {
                m_CompletionReward[n - 1] = new(
                    rate,
                    ZVMRewardInfo.Read(lua, $"m_RewardType_{n}", $"m_RewardID_{n}", $"m_RewardValue_{n}")
                );
            }
        }
    }

    /// <param name="m_CompleteRate">In percent.</param>
    /// <param name="m_RewardInfo">What is given.</param>
    public sealed record CompletionReward(int m_CompleteRate, ZVMRewardInfo m_RewardInfo);
}
