/*
 * Answers whether the game's rules allow a request, mostly by looking up a template and passing
 * the question to the manager that knows the rule. NEC_OK means it may go out;
 * ZVCPacketSender.SendIf shows the player any other code instead of sending. The methods are
 * virtual and hold no state, so a subclass assigned to ZVCPacketSender.Rules can replace single
 * answers.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>
/// The game's rules that a request asks before it goes out. An answer that is still fixed here leaves the decision to the server
/// alone; it moves to the class that knows the rule.
/// </summary>
public class RequestRules
{
    public virtual ZVM_ERROR_CODE GetCanDeleteUnit(ZVMUnitData unit, ZVMUserData userData) =>
        ZVMUnitManager.GetCanDeleteUnit(unit, userData);

    public virtual ZVM_ERROR_CODE GetCanDeleteOperator(ZVMOperator operatorData, ZVMUserData userData) =>
        ZVMUnitManager.GetCanDeleteOperator(operatorData, userData);

    /// <summary>
    /// Without a user there is nothing to check against, so the answer is NEC_OK and the server
    /// decides.
    /// </summary>
    public virtual ZVM_ERROR_CODE CanLimitBreak(ZVMUserData? userData, ZVMUnitData? unit, List<long> consumedUnits) =>
        userData is null ? NEC_OK : ZVMUnitLimitBreakManager.CanLimitBreak(userData, unit, consumedUnits, out _);

    public virtual ZVM_ERROR_CODE CanTrainSkill(ZVMUserData userData, ZVMUnitData unit, int skillID) =>
        ZVMUnitSkillManager.CanTrainSkill(userData, unit, skillID);

    public virtual ZVM_ERROR_CODE CanStartNegotiate(
        ZVMUserData? userData,
        ZVMUnitData unit,
        NEGOTIATE_BOSS_SELECTION bossSelection,
        List<MiscItemData> materials
    ) => ZVCNegotiateManager.CanStartNegotiate(userData, unit, bossSelection, materials);

    /// <summary>
    /// CanStart takes bJump last, behind the time. City and stage are both plain ints, so swapping
    /// them would still compile.
    /// </summary>
    public virtual ZVM_ERROR_CODE CanStartDive(
        int cityID,
        int stageID,
        List<int> deckIndexes,
        bool bJump,
        ZVMUserData? userData,
        DateTime utcNow
    ) => ZVCDiveManager.CanStart(cityID, stageID, deckIndexes, userData, utcNow, bJump);

    public virtual ZVM_ERROR_CODE CanTryContract(ZVMUserData? userData, int contractID, ContractCostType costType, int count) =>
        ZVCContractDataMgr.CanTryContract(userData, ContractTempletV2.Find(contractID), costType, count);

    public virtual ZVM_ERROR_CODE CanBuyFixShop(ZVMUserData? userData, int productID) =>
        ZVCShopManager.CanBuyFixShop(userData, ShopItemTemplet.Find(productID));

    /// <summary>
    /// OfType drops null entries: a list with item 1 at 150 and one null yields just (1, 150). An
    /// unknown contract yields an empty sequence, not null. The prices are read only when the
    /// caller enumerates.
    /// </summary>
    public virtual IEnumerable<(int itemID, long count)> GetSingleTryRequireItems(int contractID) =>
        ContractTempletV2
            .Find(contractID)
            ?.m_SingleTryRequireItems.OfType<MiscItemUnit>()
            .Select(static price => (price.ItemId, price.Count))
        ?? [];

    public virtual bool IsSelectableContract(int contractID) => SelectableContractTemplet.Find(contractID) is not null;

    public virtual bool HasCompletableMission(ZVMUserData userData, int missionTabID) =>
        userData.m_MissionData.CheckCompletableMission(userData, missionTabID);

    public virtual bool CanGiveupDungeon(int dungeonID) => ZVCTutorialManager.CanGiveupDungeon(dungeonID);

    /// <summary>What remains of a price after the company buffs' discount on changes of equipment.</summary>
    public virtual long GetTuningCredit(ZVMUserData userData, int credit)
    {
        // The discount is written into this method's own copy of credit, so the caller's price
        // stays as it was and only the return value carries the reduction.
        ZVCCompanyBuff.SetDiscountOfCreditInEnchantTuning(userData.m_companyBuffDataList, ref credit);
        return credit;
    }
}
