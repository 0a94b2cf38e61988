/*
 * Builds the templet of a piece of equipment from a table row, then ties it to other tables and
 * checks it. LoadFromLUA stores IDs and numbers, Join looks up the stat groups and the hidden
 * option group and computes PresetType, and Validate reads that PresetType, so they must run in
 * this order. The stat groups have to be known to ZVMEquipTuningManager before Join. Most bad
 * references are collected in ZVMTempletError, but an unknown set option goes to Log.ErrorAndExit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEquipTemplet
{
    public static ZVMEquipTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row outside the current contents version is skipped without a message, unlike a row
        // that lacks a required column.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMEquipTemplet();
        if (!templet.LoadRequired(lua))
        {
            Log.Error($"ZVMEquipTemplet Load - {templet.m_ItemEquipID}");
            return null;
        }

        templet.LoadOptions(lua);
        templet.LoadCosts(lua);
        // Must follow LoadOptions, which reads m_bRelic; run earlier, the loop would end at once
        // and a relic would have no socket prices. Columns count from 1 and the array from 0, so
        // Socket1 goes to index 0.
        for (var number = 1; templet.m_bRelic && number <= SocketCount; number++)
        {
            templet.socketReqResource[number - 1] = LoadSocket(lua, number);
        }

        return templet;
    }

    public void Join()
    {
        if (IsEquipEnable)
        {
            PresetType = UnitStyleToEquipPreset(m_EquipUnitStyleType);
        }

        // Index 0 serves the first sub stat and index 1 the second; UpgradeEquip and GroupOf rely
        // on this order.
        statGroups[0] = FindStatGroup(m_StatGroupID);
        statGroups[1] = FindStatGroup(m_StatGroupID_2);
        if (!m_bRelic)
        {
            return;
        }

        // The prices were read as bare item IDs and counts, so each one has to be joined as well.
        foreach (var item in socketReqResource.SelectMany(static socket => socket ?? []))
        {
            item.Join();
        }

        PotentialOptionGroupTemplet = ZVMPotentialOptionGroupTemplet.Find(potentialOptionGroupId);
        if (PotentialOptionGroupTemplet is null)
        {
            ZVMTempletError.Add($"[EquipTemplet:{m_ItemEquipID}] 잠재옵션 그룹아이디가 유효하지 않음:{potentialOptionGroupId}");
        }
    }

    public void Validate()
    {
        // Join computes PresetType only for enabled equipment, so others are not judged by it. A
        // wrong preset ends the validation, and the units and set options below are then not
        // checked.
        if (IsEquipEnable && PresetType < ZVM_EQUIP_PRESET_TYPE.NEPT_COUNTER)
        {
            ZVMTempletError.Add($"[Equip:{m_ItemEquipID}] 장비 프리셋 타입 계산 오류. styleType:{m_EquipUnitStyleType}");
            return;
        }

        foreach (var unitId in m_lstPrivateUnitID)
        {
            if (ZVMUnitTempletBase.Find(unitId) is not { } unit)
            {
                ZVMTempletError.Add($"[Equip:{m_ItemEquipID}] 잘못된 유닛아이디(전용장비 대상):{unitId}");
            }
            else if (unit.IsRearmUnit)
            {
                ZVMTempletError.Add(
                    $"[Equip:{m_ItemEquipID}] 전용장비 대상 unitId에는 재무장 유닛id를 넣을 수 없음. unitId:{unitId} rearmGrade:{unit.m_RearmGrade}"
                );
            }
        }

        foreach (var setId in m_lstSetGroup ?? [])
        {
            // An entry of 0 is let through, as 0 stands for no set option in MakeSetOption too.
            if (setId != 0 && ZVMItemManager.GetEquipSetOptionTemplet(setId) is null)
            {
                Log.ErrorAndExit($"[EquipTemplet] 세트옵션이 존재하지 않음. m_ItemEquipID : {m_ItemEquipID}, SetOptionId:{setId}");
            }
        }
    }

    /// <summary>
    /// Lists the price of opening one socket: credits first, then the item. Parts with no credits
    /// or no item ID are left out, so a row without either gives an empty list, not null.
    /// </summary>
    static List<MiscItemUnit> LoadSocket(ZVMLua lua, int number)
    {
        var price = new List<MiscItemUnit>();
        lua.GetData($"Socket{number}_ReqResource", out long credit, 0);
        if (credit > 0)
        {
            price.Add(new(ZVMMain.IMI_CREDIT, credit));
        }

        lua.GetData($"Socket{number}_OpenCount", out long count, 0);
        if (lua.GetInt32($"Socket{number}_OpenItemID", 0) is > 0 and var itemId)
        {
            price.Add(new(itemId, count));
        }

        return price;
    }

    /// <summary>
    /// The single &amp; reads all columns even after one is missing, where &amp;&amp; would stop at
    /// the first. One missing column is enough to make the result false, and LoadFromLUA then drops
    /// the row.
    /// </summary>
    bool LoadRequired(ZVMLua lua) =>
        lua.GetData("m_ItemEquipID", ref m_ItemEquipID)
        & lua.GetData("m_ItemEquipStrID", ref m_ItemEquipStrID)
        & lua.GetData("m_ItemEquipName", ref m_ItemEquipName)
        & lua.GetData("m_ItemEquipDesc", ref m_ItemEquipDesc)
        & lua.GetData("m_ZVM_ITEM_GRADE", out m_ZVM_ITEM_GRADE)
        & lua.GetData("m_ZVM_ITEM_TIER", ref m_ZVM_ITEM_TIER)
        & lua.GetData("m_ItemEquipPosition", out m_ItemEquipPosition)
        & lua.GetData("m_EquipUnitStyleType", out m_EquipUnitStyleType)
        & lua.GetData("m_ItemEquipIconName", ref m_ItemEquipIconName)
        & lua.GetData("m_MaxEnchantLevel", ref m_MaxEnchantLevel)
        & lua.GetData("STAT_VALUE_1", ref m_StatData.m_fBaseValue)
        & lua.GetData("STAT_LEVELUP_VALUE_1", ref m_StatData.m_fLevelUpValue);

    void LoadOptions(ZVMLua lua)
    {
        for (var i = 1; i <= 2; i++)
        {
            var item = new OnRemoveItemData(lua.GetInt32($"m_OnRemoveItemID_{i}", 0), lua.GetInt32($"m_OnRemoveItemCount_{i}", 0));
            // A pair counts only if both numbers are above 0: an ID with count 0 gives nothing
            // when the piece is broken down.
            if (item is { m_ItemID: > 0, m_ItemCount: > 0 })
            {
                m_OnRemoveItemList.Add(item);
            }
        }

        lua.GetData("m_lstPrivateUnitID", m_lstPrivateUnitID);
        m_StatType = lua.GetEnum("STAT_TYPE_1", m_StatType);
        m_StatGroupID = lua.GetInt32("m_StatGroupID", 0);
        m_StatGroupID_2 = lua.GetInt32("m_StatGroupID_2", 0);
        m_FeedEXP = lua.GetInt32("m_FeedEXP", 0);
        m_bItemFirstLock = lua.GetBoolean("m_bItemFirstLock", false);
        m_bRelic = lua.GetBoolean("m_bRelic", false);
        potentialOptionGroupId = lua.GetInt32("m_PotentialOptionGroupID", 0);
        m_bShowEffect = lua.GetBoolean("m_bEffect", false);
        // Stays null when the column is absent, so readers of the list must allow for null, as
        // ValidSetOption and MakeSetOption do.
        m_lstSetGroup = lua.GetDataList("m_SetGroup", out List<int> sets) ? sets : null;
    }

    /// <summary>
    /// Costs are optional: an absent column is read as 0 and does not reject the row.
    /// </summary>
    void LoadCosts(ZVMLua lua)
    {
        m_PrecisionReqResource = lua.GetInt32("m_PrecisionReqResource", 0);
        m_PrecisionReqItem = lua.GetInt32("m_PrecisionReqItem", 0);
        m_RandomStatReqResource = lua.GetInt32("m_RandomStatReqResource", 0);
        m_RandomStatReqItem = lua.GetInt32("m_RandomStatReqItem", 0);
        m_RandomSetReqResource = lua.GetInt32("m_RandomSetReqResource", 0);
        m_RandomSetReqItemID = lua.GetInt32("m_RandomSetReqItemID", 0);
        m_RandomSetReqItemValue = lua.GetInt32("m_RandomSetReqItemValue", 0);
    }

    ZVMEquipStatGroupTemplet? FindStatGroup(int groupId)
    {
        // 0 or less means that the piece has no such sub stat, which is no error. Only a positive
        // ID without a group is reported.
        if (groupId <= 0)
        {
            return null;
        }

        if (!ZVMEquipTuningManager.TryGetStatGroupTemplet(groupId, out var group))
        {
            ZVMTempletError.Add($"[EquipTemplet:{m_ItemEquipID}] 랜덤스탯 그룹이 존재하지 않음 m_StatGroupID:{groupId}");
        }

        return group;
    }
}
