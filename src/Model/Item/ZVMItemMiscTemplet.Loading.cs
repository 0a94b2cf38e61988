/*
 * Turns a Lua row into an item, then links and checks it. LoadFromLUA skips rows of other content
 * versions and has Load read the fields; Join resolves the ids into templets, and Validate judges
 * the result. Join needs the tables that it searches to be loaded, and Validate needs Join to have
 * run, because it counts the groups found there. Load refuses a row by returning false, while the
 * later steps collect their errors in ZVMTempletError and carry on.
 */
namespace Veltrane.Model;

public partial class ZVMItemMiscTemplet
{
    /// <summary>
    /// Inclusive: Validate accepts 10 groups and reports 11.
    /// </summary>
    const int MaxCustomPackageGroupCount = 10;

    public static ZVMItemMiscTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMItemMiscTemplet();
        return templet.Load(lua) ? templet : null;
    }

    protected virtual bool Load(ZVMLua lua)
    {
        m_OpenTag = lua.GetString("m_OpenTag", null);
        m_ItemMiscID = lua.GetInt32("m_ItemMiscID", 0);
        m_ItemMiscStrID = lua.GetString("m_ItemMiscStrID", "");
        m_ItemMiscName = lua.GetString("m_ItemMiscName", "");
        m_ItemMiscIconName = lua.GetString("m_ItemMiscIconName", "");
        m_ItemMiscDesc = lua.GetString("m_ItemMiscDesc", "");
        m_ItemMiscSubType = lua.GetEnum("m_ItemMiscSubType", ZVM_ITEM_MISC_SUBTYPE.NONE);
        // The single & reads both fields even when the first is missing. Either one missing
        // refuses the row, and the log can name it because m_ItemMiscStrID was read before.
        if (!(lua.GetData("m_ItemMiscType", out m_ItemMiscType) & lua.GetData("m_ZVM_ITEM_GRADE", out m_ZVM_ITEM_GRADE)))
        {
            Log.Error($"ZVMItemMiscTemplet.LoadFromLUA fail - {m_ItemMiscStrID}");
            return false;
        }

        m_RewardGroupID = lua.GetInt32("m_RewardGroupID", 0);
        m_BannerImage = lua.GetString("m_BannerImage", "");
        m_RandomBoxRatioBool = lua.GetBoolean("m_RandomBoxRatioBool", false);
        // Passing the field's own value as the default keeps "TAB_NONE" when the column is absent.
        m_ShortCutShopTabID = lua.GetString("m_ShortCutShopTabID", m_ShortCutShopTabID);
        m_ShortCutShopIndex = lua.GetInt32("m_ShortCutShopIndex", 0);
        m_MorlenLogSubType = lua.GetString("m_MorlenLogSubType", "");
        m_lstRecommandProductItemIfNotEnough = lua.GetDataList("m_PopupDisplayProductID", out List<int> products) ? products : null;
        lua.GetData("m_CustomRewardGroupID", customRewardGroupId);
        m_typeValue = lua.GetInt32("m_typeValue", 0);
        m_ItemDropInfo = lua.GetBoolean("m_ItemDropInfo", false);
        dateStrId = lua.GetString("m_DateStrID", null);
        return true;
    }

    public virtual void Join()
    {
        // Clearing first lets Join run again without doubling the groups. An unknown id is
        // reported and left out, so later groups move up: of ids 5, 6 and 7 with 6 unknown, group
        // 7 ends at index 1.
        customRewardTemplets.Clear();
        foreach (var groupId in customRewardGroupId)
        {
            if (ZVMCustomPackageGroupTemplet.Find(groupId) is { } group)
            {
                customRewardTemplets.Add(group);
            }
            else
            {
                ZVMTempletError.Add($"[MiscItem] CustomRewardGroupId가 올바르지 않음. miscId:{DebugName} groupId:{groupId}");
            }
        }

        if (IsContractItem)
        {
            // Find is the static method of the type that shares the property's name, so it works
            // while the property is still null.
            MiscContractTemplet = MiscContractTemplet.Find(m_typeValue);
            if (MiscContractTemplet is null)
            {
                ZVMTempletError.Add($"[MiscItem] 채용 아이디가 올바르지 않음. miscId:{DebugName} typeValue:{m_typeValue}");
            }
        }

        if (ZVMUtil.IsServer && !string.IsNullOrEmpty(dateStrId))
        {
            IntervalTemplet = ZVMIntervalTemplet.Find(dateStrId);
            if (IntervalTemplet is null)
            {
                ZVMTempletError.Add($"[MiscItem] 잘못된 인터벌 아이디. miscId:{DebugName} dateStrId:{dateStrId}");
            }
        }
    }

    public virtual void Validate()
    {
        // Items whose tag is closed skip these checks, though Join has already reported their
        // broken ids.
        if (!EnableByTag)
        {
            return;
        }

        if (!IsCustomPackageItem)
        {
            if (customRewardTemplets.Count > 0)
            {
                ZVMTempletError.Add($"[MiscItem] 커스텀패키지가 아닌데 선택보상 정보를 갖고있음. miscId:{DebugName}");
            }

            if (IsContractItem)
            {
                // A contract that is not found is passed over silently here, since Join reports
                // it.
                MiscContractTemplet = MiscContractTemplet.Find(m_typeValue);
                MiscContractTemplet?.ValidateMiscContract();
            }
        }
        else if (customRewardTemplets.Count == 0)
        {
            ZVMTempletError.Add($"[MiscItem] 커스텀패키지 선택보상 정보가 비어있음. miscId:{DebugName}");
        }
        else if (customRewardTemplets.Count > MaxCustomPackageGroupCount)
        {
            ZVMTempletError.Add($"[MiscItem] 커스텀패키지 선택보상 최대개수 초과. miscId:{DebugName} count:{customRewardTemplets.Count}");
        }
    }
}
