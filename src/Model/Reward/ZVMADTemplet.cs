/*
 * Holds one row of the advertisement table: the item it is tied to, the daily limit, the wait
 * between views and the reward. LoadFromLua reads the columns, Join resolves the item's
 * definition, and Validate checks the reward. EnableByTag stands apart from the rows: it asks for
 * one fixed tag and does not look at a row's OpenTag.
 */
namespace Veltrane.Model;

/// <summary>What watching an advertisement gives, and how often.</summary>
public sealed class ZVMADTemplet : IZVMTemplet
{
    const string internalOpenTag = "AD_REWARD";

    int idx;
    string openTag = "";
    string adRewardStrId = "";
    int adItemId;
    int dayLimit;
    int watchCoolTime;
    ZVM_REWARD_TYPE rewardItemType;
    int rewardItemId;
    int rewarditemValue;

    /// <summary>
    /// Asked anew at each read, so it follows the present state of the tag.
    /// </summary>
    public static bool EnableByTag => ZVMOpenTagManager.IsOpened(internalOpenTag);

    /// <summary>
    /// Find searches by the item's id, so two rows with the same item would collide even if their
    /// Idx differs.
    /// </summary>
    public int Key => adItemId;

    public int Idx => idx;

    public string OpenTag => openTag;

    public string AdRewardStrId => adRewardStrId;

    public int AdItemId => adItemId;

    public int DayLimit => dayLimit;

    /// <summary>Seconds between two views.</summary>
    public int WatchCoolTime => watchCoolTime;

    public ZVM_REWARD_TYPE RewardItemType => rewardItemType;

    public int RewardItemId => rewardItemId;

    public int RewarditemValue => rewarditemValue;

    /// <summary>
    /// Null until Join has run, and still null afterwards if the item id is unknown.
    /// </summary>
    public ZVMItemMiscTemplet? AdItemTemplet { get; private set; }

    public static ZVMADTemplet? Find(int adItemId) => ZVMTempletContainer<ZVMADTemplet>.Find(adItemId);

    public static ZVMADTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMADTemplet();
        // The && chain stops at the first failure: a row for another contents version has no
        // column read, and one missing column drops the whole row, with no log entry made here.
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("IDX", ref row.idx)
            && lua.GetData("OpenTag", ref row.openTag)
            && lua.GetData("AdRewardStrID", ref row.adRewardStrId)
            && lua.GetData("AdItemID", ref row.adItemId)
            && lua.GetData("DayLimit", ref row.dayLimit)
            && lua.GetData("WatchCoolTime", ref row.watchCoolTime)
            && lua.GetData("RewardItemType", out row.rewardItemType)
            && lua.GetData("RewardItemID", ref row.rewardItemId)
            && lua.GetData("RewardItemValue", ref row.rewarditemValue)
            ? row
            : null;
    }

    public void Join()
    {
        AdItemTemplet = ZVMItemManager.GetItemMiscTempletByID(adItemId);
        ZVMTempletError.Require(AdItemTemplet is not null, $"[ZVMADTemplet] AdItemId 의 ZVMItemMiscTemplet 없음. AdItemId:{adItemId}");
    }

    /// <summary>
    /// Type and id are checked together, since the type decides which definitions the id belongs
    /// to.
    /// </summary>
    public void Validate() =>
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(rewardItemType, rewardItemId),
            $"[ZVMADTemplet] AD 보상 정보가 없음. AdItemId:{adItemId}, RewardItemType:{rewardItemType}, RewardItemId:{rewardItemId} "
        );
}
