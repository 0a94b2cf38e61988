/*
 * Holds one row of the attendance reward table: LoadFromLUA fills the fields, and Validate then
 * checks that type and ID together name a valid reward.
 */
namespace Veltrane.Model;

/// <summary>What one day of a calendar gives, and the mail in which it comes.</summary>
public sealed class ZVMAttendanceRewardTemplet
{
    public int rewardGroup;

    /// <summary>Which check-in, from 1.</summary>
    public int loginDate;

    public ZVM_REWARD_TYPE rewardType;
    public int rewardID;
    public string rewardStrID = "";
    public int rewardValue;
    public string mailTitle = "";
    public string mailDesc = "";

    /// <summary>
    /// The single &amp; reads every column even after one has failed, where &amp;&amp; would stop
    /// at the first. True means that all eight were there.
    /// </summary>
    public bool LoadFromLUA(ZVMLua lua) =>
        lua.GetData("m_RewardGroup", ref rewardGroup)
        & lua.GetData("m_LoginDate", ref loginDate)
        & lua.GetData("m_RewardType", out rewardType)
        & lua.GetData("m_RewardID", ref rewardID)
        & lua.GetData("m_RewardStrID", ref rewardStrID)
        & lua.GetData("m_RewardValue", ref rewardValue)
        & lua.GetData("m_MailTitle", ref mailTitle)
        & lua.GetData("m_MailDesc", ref mailDesc);

    public void Validate() =>
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(rewardType, rewardID),
            $"Invalid reward data. type:{rewardType} id:{rewardID}"
        );
}
