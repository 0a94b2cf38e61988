/*
 * Pairs a reward with its chance and draws on it. Load reads one numbered set of columns from a
 * stage row, IsValid checks the reward, ValidateServerOnly checks the chance, and MakeDecision
 * makes the draw. Nothing here remembers an earlier grant, so granting it only once is up to the
 * caller.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>A reward that a stage grants once, with a probability.</summary>
/// <param name="probability">In hundredths of a percent.</param>
public sealed partial class ZVMOnetimeRewardTemplet(ZVMRewardInfo rewardInfo, int probability)
{
    /// <summary>
    /// The full scale of a probability: 10000 is certain and 2500 is one in four.
    /// </summary>
    public const int MAX_PROBABILITY = 10000;

    /// <summary>The reward in the stage row's columns of that index, from 0; null when one of them is missing.</summary>
    public static ZVMOnetimeRewardTemplet? Load(ZVMLua lua, int index)
    {
        // The columns count from 1, so index 0 reads m_OneTimeRewardType_1 and its neighbours.
        var number = index + 1;
        var reward = new ZVMRewardInfo();
        // Not part of the completeness test below: a missing probability becomes 0, and the reward
        // loads but is never drawn.
        lua.GetData($"m_OneTimeRewardProbability_{number}", out int probability, 0);
        var complete =
            lua.GetData($"m_OneTimeRewardType_{number}", out reward.rewardType)
            & lua.GetData($"m_OneTimeRewardId_{number}", ref reward.ID)
            & lua.GetData($"m_OneTimeRewardCount_{number}", ref reward.Count);
        return complete ? new(reward, probability) : null;
    }

    public ZVMRewardInfo GetRewardInfo() => rewardInfo;

    /// <summary>
    /// Logs the problem and leaves the consequence to the caller. A count of 0 passes; only a
    /// negative one is refused.
    /// </summary>
    public bool IsValid()
    {
        if (!ZVMRewardTemplet.IsValidReward(rewardInfo.rewardType, rewardInfo.ID))
        {
            Log.Error($"[OneTimeReward] 보상 정보가 유효하지 않음 Type:{rewardInfo.rewardType} Id:{rewardInfo.ID}");
            return false;
        }

        if (rewardInfo.Count >= 0)
        {
            return true;
        }

        Log.Error(
            $"[OneTimeReward] 보상 갯수는 0보다 작을 수 없음 Type:{rewardInfo.rewardType} Id:{rewardInfo.ID} Count:{rewardInfo.Count}"
        );
        return false;
    }

    public void ValidateServerOnly()
    {
        if (probability is < 0 or > MAX_PROBABILITY)
        {
            ZVMTempletError.Add(
                $"[OneTimeReward] 보상 확률은 0보다 작거나 {MAX_PROBABILITY}보다 클 수 없음 Type:{rewardInfo.rewardType} Id:{rewardInfo.ID} Probability:{probability}"
            );
        }
    }

    /// <summary>Draws whether the reward is granted.</summary>
    public bool MakeDecision([NotNullWhen(true)] out ZVMRewardInfo? granted)
    {
        // The comparison is strict, so a probability of 2500 wins on draws from 0 to 2499, and one
        // of 0 wins on none.
        granted = RandomGenerator.Next(MAX_PROBABILITY) < probability ? rewardInfo : null;
        return granted is not null;
    }
}
