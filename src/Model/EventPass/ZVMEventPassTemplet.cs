namespace Veltrane.Model;

/// <summary>A season pass. The player's levels in it count for as long as its interval lasts.</summary>
public sealed partial class ZVMEventPassTemplet : IZVMTemplet
{
    public int EventPassId;
    public string EventPassTitleStrId = "";

    /// <summary>The reward that the season is shown with.</summary>
    public ZVM_REWARD_TYPE EventPassMainRewardType;

    public int EventPassMainReward;
    public int PassMaxLevel;

    /// <summary>For each level.</summary>
    public int PassLevelUpExp;

    public string m_OpenTag = "";
    string dateStrId = "";

    public int Key => EventPassId;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    /// <summary>Looked up each time: a client has the intervals only from its sign-in on.</summary>
    public ZVMIntervalTemplet IntervalTemplet => ZVMIntervalTemplet.Find(dateStrId) ?? ZVMIntervalTemplet.Unuseable;

    /// <summary>Both in service time.</summary>
    public DateTime EventPassStartDate => IntervalTemplet.GetStartDate();

    public DateTime EventPassEndDate => IntervalTemplet.GetEndDate();

    public static ZVMEventPassTemplet? Find(int key) => ZVMTempletContainer<ZVMEventPassTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMEventPassTemplet>.Load("AB_SCRIPT", "LUA_EVENT_PASS_TEMPLET", "EVENT_PASS_TEMPLET", LoadFromLUA);

    public static ZVMEventPassTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMEventPassTemplet();
        var isComplete =
            lua.GetData("EventPassID", ref templet.EventPassId)
            & lua.GetData("EventPassTitleStrID", ref templet.EventPassTitleStrId)
            & lua.GetData("EventPassMainRewardType", out templet.EventPassMainRewardType)
            & lua.GetData("EventPassMainReward", ref templet.EventPassMainReward)
            & lua.GetData("PassMaxLevel", ref templet.PassMaxLevel)
            & lua.GetData("PassLevelUpExp", ref templet.PassLevelUpExp)
            & lua.GetData("m_DateStrID", ref templet.dateStrId);
        if (ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_EVENTPASS))
        {
            isComplete &= lua.GetData("m_OpenTag", ref templet.m_OpenTag);
        }

        return isComplete ? templet : null;
    }

    /// <summary>The first level needs no experience.</summary>
    public int GetLevel(int totalExp) => PassLevelUpExp <= 0 ? 1 : Math.Min(PassMaxLevel, (totalExp / PassLevelUpExp) + 1);

    /// <summary>How far the player is to the next level, from 0 to 1; full at the last one.</summary>
    public float GetLevelProgress(int totalExp) =>
        PassLevelUpExp <= 0 || GetLevel(totalExp) >= PassMaxLevel ? 1 : (float)(totalExp % PassLevelUpExp) / PassLevelUpExp;

    public void Validate()
    {
        if (PassLevelUpExp <= 0 || PassMaxLevel <= 0)
        {
            ZVMTempletError.Add($"[EventPassTemplet:{EventPassId}] PassLevelUpExp:{PassLevelUpExp} PassMaxLevel:{PassMaxLevel}");
        }
    }
}
