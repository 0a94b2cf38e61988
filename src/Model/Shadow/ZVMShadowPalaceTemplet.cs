/*
 * Describes a palace: what unlocks it, what entering costs, which battle group it plays and what
 * completing it gives. LoadFromLUA turns a table row into a palace or rejects it with null, and
 * Find looks loaded palaces up by PALACE_ID. The battles are not held here; ZVMShadowPalaceManager
 * joins them through BATTLE_GROUP_ID. Validate then checks the reward multiply limit.
 */
namespace Veltrane.Model;

/// <summary>A chain of battles that is played as one attempt.</summary>
public sealed class ZVMShadowPalaceTemplet : IZVMTemplet
{
    const int RewardColumns = 3;

    public int PALACE_ID;
    public STAGE_UNLOCK_REQ_TYPE STAGE_UNLOCK_REQ_TYPE;
    public int STAGE_UNLOCK_REQ_VALUE;
    public int STAGE_REQ_ITEM_ID;

    /// <summary>Times the reward multiply.</summary>
    public int STAGE_REQ_ITEM_COUNT;

    public int BATTLE_GROUP_ID;
    public List<ZVMRewardInfo> COMPLETE_REWARDS = [];
    public int MaxRewardMultiply;
    public string PALACE_NAME = "";
    public string PALACE_NAME_SUB = "";
    public int PALACE_NUM_UI;
    public string BUTTON_Prefab = "";
    public string? MUSIC_ASSET_BUNDLE_NAME;
    public string? STAGE_MUSIC_NAME;
    public int RECOMMEND_OPERATION_POWER;
    public string? PALACE_IMG;

    public int Key => PALACE_ID;

    public string PlaceName => PALACE_NAME;

    public string PlaceSubName => PALACE_NAME_SUB;

    public UnlockInfo UnlockInfo => new(STAGE_UNLOCK_REQ_TYPE, STAGE_UNLOCK_REQ_VALUE);

    public static ZVMShadowPalaceTemplet? Find(int key) => ZVMTempletContainer<ZVMShadowPalaceTemplet>.Find(key);

    public static ZVMShadowPalaceTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // These three may be missing: they stay null and do not cause the row to be rejected.
        var palace = new ZVMShadowPalaceTemplet
        {
            MUSIC_ASSET_BUNDLE_NAME = lua.GetString("MUSIC_ASSET_BUNDLE_NAME", null),
            STAGE_MUSIC_NAME = lua.GetString("STAGE_MUSIC_NAME", null),
            PALACE_IMG = lua.GetString("PALACE_IMG", null),
        };
        // Columns are numbered from 1. An id of 0, which is also what a missing column reads as,
        // marks an unused place and is skipped. With columns 1 and 3 filled the list has two
        // entries, so a position in it does not tell the column.
        for (var n = 1; n <= RewardColumns; n++)
        {
            var reward = ZVMRewardInfo.Read(lua, $"COMPLETE_REWARD_TYPE_{n}", $"COMPLETE_REWARD_ID_{n}", $"COMPLETE_REWARD_QUANTITY_{n}");
            if (reward.ID != 0)
            {
                palace.COMPLETE_REWARDS.Add(reward);
            }
        }

        // The single & reads on after a missing column, where && would stop. One missing column is
        // still enough to reject the palace.
        var complete =
            lua.GetData("PALACE_ID", ref palace.PALACE_ID)
            & lua.GetData("STAGE_UNLOCK_REQ_TYPE", out palace.STAGE_UNLOCK_REQ_TYPE)
            & lua.GetData("STAGE_UNLOCK_REQ_VALUE", ref palace.STAGE_UNLOCK_REQ_VALUE)
            & lua.GetData("STAGE_REQ_ITEM_ID", ref palace.STAGE_REQ_ITEM_ID)
            & lua.GetData("STAGE_REQ_ITEM_COUNT", ref palace.STAGE_REQ_ITEM_COUNT)
            & lua.GetData("BATTLE_GROUP_ID", ref palace.BATTLE_GROUP_ID)
            & lua.GetData("m_RewardMultiplyMax", ref palace.MaxRewardMultiply)
            & lua.GetData("PALACE_NAME", ref palace.PALACE_NAME)
            & lua.GetData("PALACE_NUM_UI", ref palace.PALACE_NUM_UI)
            & lua.GetData("PALACE_NAME_SUB", ref palace.PALACE_NAME_SUB)
            & lua.GetData("BUTTON_Prefab", ref palace.BUTTON_Prefab)
            & lua.GetData("RECOMMEND_OPERATION_POWER", ref palace.RECOMMEND_OPERATION_POWER);
        return complete ? palace : null;
    }

    public void Validate()
    {
        // A limit of 1 is refused as well; 2 is the smallest that passes.
        if (MaxRewardMultiply <= 1)
        {
            Log.ErrorAndExit($"보상 배수 맥스 수치가 1을 초과해야 합니다. palaceId: {PALACE_ID}");
        }
    }
}
