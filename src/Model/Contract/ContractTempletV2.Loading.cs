/*
 * Builds a random-draw contract from its table row and later links it to grades, unit pool and
 * bonus group. LoadFromLua first needs the tab row, then reads prices, rewards and the optional
 * extra unit, keeping other tables' entries as ids. Join resolves those ids, so the grade and pool
 * tables must be loaded by then. Bonus groups have no table here: the first contract that names
 * one creates it during Join.
 */
namespace Veltrane.Model;

public sealed partial class ContractTempletV2
{
    public static ContractTempletV2? LoadFromLua(ZVMLua lua)
    {
        // Null means the row is excluded by version, has no id or lacks a tab row; returning null
        // leaves the contract out.
        if (ContractBaseData.Of(lua, "[Contract]") is not { } tab)
        {
            return null;
        }

        var contract = new ContractTempletV2(tab)
        {
            m_SingleTryRequireItems =
            [
                .. MiscItemColumns.Load(lua, "m_SingleTryRequireItemID_{0}", "m_SingleTryRequireItemValue_{0}", RequirementItemCount),
            ],
            m_ContractGetUnitClose = lua.GetBoolean("m_ContractGetUnitClose", false),
            m_FreeTryCnt = lua.GetInt32("m_FreeTryCnt", 0),
            m_FreeTryEventCnt = lua.GetInt32("m_FreeTryEventCnt", 0),
            m_EventDateStart = lua.GetDateTime("m_EventDateStart", DateTime.MinValue),
            m_EventDateEnd = lua.GetDateTime("m_EventDateEnd", DateTime.MinValue),
            m_expireDbData = lua.GetBoolean("m_expireDbData", false),
            m_ContractBounsItemReqireCount = lua.GetInt32("m_ContractBounsItemReqireCount", 0),
            m_ContractBonusCountGroupID = lua.GetInt32("m_ContractBonusCountGroupID", 0),
            m_RandomGradeId = lua.GetText("m_RandomGradeID"),
            m_UnitPoolId = lua.GetText("m_UnitPoolID"),
            m_ClassifiedBtnBool = lua.GetBoolean("m_ClassifiedBtnBool", false),
            m_ShortCutType = lua.GetEnum<ZVM_SHORTCUT_TYPE>("m_ShortCutType", default),
            m_ShortCut = lua.GetText("m_ShortCut"),
            m_TotalLimit = lua.GetInt32("m_TotalLimit", 0),
            m_DailyLimit = lua.GetInt32("m_DailyLimit", 0),
            m_resetFreeCount = lua.GetBoolean("m_resetFreeCount", true),
            m_freeCountDays = lua.GetInt32("m_freeCountDays", 0),
            EventCollectionMergeID = lua.GetInt32("CollectionMergeID", 0),
        };
        // Both reward pairs are optional, and those present keep this order in m_ResultRewards.
        contract.LoadReward(lua, 1, "보상 아이템 Type_1 로딩 오류.");
        contract.LoadReward(lua, 2, "보상 아이템 로딩 오류.");
        // The extra unit exists only when its id is filled in; its ratio and flags are not even
        // read otherwise.
        if (lua.GetText("m_addUnitStrId") is { Length: > 0 } unitId)
        {
            contract.addUnit = new(
                unitId,
                lua.GetInt32("m_addUnitRatio", 0),
                lua.GetBoolean("m_addUnitPickUp", false),
                lua.GetBoolean("m_addUnitRatioUp", false)
            );
        }

        // Read after construction because an object initializer cannot pass a member as out. The
        // contract is returned even if this column fails.
        lua.Expect(lua.GetData("m_ZVM_UNIT_TYPE", out contract.m_ZVM_UNIT_TYPE), $"{contract.DebugName} templet loading failed.");
        return contract;
    }

    public override void Join()
    {
        base.Join();
        foreach (var price in Prices)
        {
            price.Join();
        }

        if ((RandomGradeTemplet = RandomGradeTempletV2.Find(m_RandomGradeId)) is null)
        {
            Log.ErrorAndExit("[Contract] invalid randomGrade id:" + m_RandomGradeId);
        }

        // Without an extra unit, contracts naming the same pool share one pool object. With one,
        // the contract gets its own RandomUnitPoolIntrusive, so the unit does not show up in the
        // others; it is joined first so that the wrapper receives a resolved unit.
        if (RandomUnitPoolTempletV2.Find(m_UnitPoolId) is { } pool)
        {
            addUnit?.Join();
            UnitPoolTemplet = addUnit is null ? pool : new RandomUnitPoolIntrusive(pool, addUnit);
        }
        else
        {
            Log.ErrorAndExit("[Contract] invalid UnitPool id:" + m_UnitPoolId);
        }

        if (m_ContractBonusCountGroupID >= 1)
        {
            JoinBonusGroup();
        }
    }

    /// <summary>
    /// The number completes the column names, so 1 reads m_ContractResultRewardType_1 and its ID
    /// and Value. No type means no reward and no error; a type without id or count is reported and
    /// not added.
    /// </summary>
    void LoadReward(ZVMLua lua, int number, string error)
    {
        if (lua.GetData($"m_ContractResultRewardType_{number}", out ZVM_REWARD_TYPE type))
        {
            var complete =
                lua.GetData($"m_ContractResultRewardID_{number}", out int id, 0)
                & lua.GetData($"m_ContractResultRewardValue_{number}", out int count, 0);
            if (lua.Expect(complete, $"{DebugName} {error}"))
            {
                m_ResultRewards.Add(new(type, id, count));
            }
        }
    }

    void JoinBonusGroup()
    {
        // A group with a count below 1 is reported, but the contract still joins it.
        ZVMTempletError.Require(m_ContractBounsItemReqireCount >= 1, $"{DebugName} 천장 횟수 오류:{m_ContractBounsItemReqireCount}");
        BonusGroupTemplet = BonusGroupTemplet.Find(m_ContractBonusCountGroupID);
        // The first member to join fixes the group's count. If it says 150 and a later one 100,
        // the group keeps 150 and the difference is reported in validation.
        if (BonusGroupTemplet is null)
        {
            ZVMTempletContainer<BonusGroupTemplet>.Add(
                BonusGroupTemplet = new(m_ContractBonusCountGroupID, m_ContractBounsItemReqireCount)
            );
        }

        // Members are stored by contract key, so adding the same contract again does not raise
        // ShareCount.
        BonusGroupTemplet.Add(this);
    }
}
