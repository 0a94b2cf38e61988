/*
 * Load fills a reward from the first-reward columns of a stage row, and Validate checks its type
 * and id against the reward definitions. The results of the reads are ignored, so a row without
 * these columns still yields an object, never null.
 */
namespace Veltrane.Model;

/// <summary>What the first clear of a stage grants.</summary>
public sealed class FirstRewardData
{
    /// <summary>
    /// One shared instance; only Load writes the fields, and only on objects it has just made.
    /// </summary>
    public static readonly FirstRewardData Empty = new();

    ZVM_REWARD_TYPE type;
    int rewardId;
    string strId = "";
    int rewardQuantity;

    public ZVM_REWARD_TYPE Type => type;

    public int RewardId => rewardId;

    public string StrId => strId;

    public int RewardQuantity => rewardQuantity;

    public static FirstRewardData Load(ZVMLua lua)
    {
        var reward = new FirstRewardData();
        lua.GetData("m_FirstReward_Type", out reward.type, ZVM_REWARD_TYPE.RT_NONE);
        lua.GetData("m_FirstReward_ID", ref reward.rewardId);
        lua.GetData("m_FirstReward_StrID", ref reward.strId);
        lua.GetData("m_FirstRewardQuantity", ref reward.rewardQuantity);
        return reward;
    }

    public void Validate()
    {
        // A type of RT_NONE or an id below 1 counts as no reward and passes.
        if (type != ZVM_REWARD_TYPE.RT_NONE && rewardId >= 1 && !ZVMRewardTemplet.IsValidReward(type, rewardId))
        {
            Log.ErrorAndExit($"[WarfareTemplet] 첫 클리어 보상 정보가 존재하지 않음 m_FirstReward_Type:{type} m_FirstReward_ID:{rewardId}");
        }
    }
}
