/*
 * Gives both kinds of contract one face over their tab row, to which nearly all the properties
 * pass straight through. Join resolves the opening condition into a stage or an earlier contract,
 * and subclasses add their own lookups, prices and checks. Because an earlier contract may be of
 * either kind, the container of this base type must be filled with both before any Join runs.
 */
namespace Veltrane.Model;

/// <summary>A recruitment offer. Both kinds are joined and checked through the container of this type.</summary>
public abstract class ContractTempletBase(ContractBaseData baseData) : IZVMTemplet
{
    public int Key => baseData.Key;

    public string ContractStrID => baseData.m_ContractStrID;

    public string DebugName => $"[{Key}]{ContractStrID}";

    public int Order => baseData.m_Order;

    public bool PickUp => baseData.m_bPickUp;

    public string ContractNameId => baseData.m_ContractName;

    public string ContractDescId => baseData.m_ContractDesc;

    public CONTRACT_CONDITION OpenCondition => baseData.m_OpenCond;

    public int OpenConditionValue => baseData.m_OpenCondValue;

    public string MainBannerName => baseData.m_MainBannerFileName;

    public string ContractBannerNameID => baseData.m_ContractBannerName;

    public string ContractBannerDescID => baseData.m_ContractBannerDesc;

    public int Category => baseData.m_ContractCategory;

    public string ImageName => baseData.m_Image;

    public int Priority => baseData.m_Priority;

    public bool MissionCountIgnore => baseData.m_MissionCountIgnore;

    /// <summary>
    /// Asked anew on each access, so a change of the open tags shows at once without reloading the
    /// contract.
    /// </summary>
    public bool EnableByTag => ZVMOpenTagManager.IsOpened(baseData.m_OpenTag);

    /// <summary>
    /// Read through the tab row instead of being copied, so an interval joined later is seen here
    /// and by the date methods below.
    /// </summary>
    public ZVMIntervalTemplet EventIntervalTemplet => baseData.EventIntervalTemplet;

    /// <summary>The one that has to be finished first, if that is the condition.</summary>
    public ContractTempletBase? PreviousContract { get; private set; }

    /// <summary>The stage that has to be cleared first, if that is the condition.</summary>
    public ZVMStageTemplet? StageCondition { get; private set; }

    /// <summary>Whether a player can use the contract up. The others never close for him.</summary>
    public abstract bool IsClosingType { get; }

    /// <summary>
    /// Searches contracts of both kinds, unlike Find on ContractTempletV2, which sees only its own.
    /// </summary>
    public static ContractTempletBase? FindBase(int key) => ZVMTempletContainer<ContractTempletBase>.Find(key);

    public static ContractTempletBase? Find(string strId) => ZVMTempletContainer<ContractTempletBase>.Find(strId);

    public bool IsAvailableTime(DateTime serviceTime) => EventIntervalTemplet.IsValidTime(serviceTime);

    public DateTime GetDateStart() => EventIntervalTemplet.GetStartDate();

    public DateTime GetDateEnd() => EventIntervalTemplet.GetEndDate();

    public DateTime GetDateStartUtc() => EventIntervalTemplet.GetStartDateUtc();

    public DateTime GetDateEndUtc() => EventIntervalTemplet.GetEndDateUtc();

    public abstract HashSet<int> GetPriceItemIDSet();

    /// <summary>
    /// Only STAGE_CLEARED and CONTRACT_FINISH are resolved; for NONE and WARFARE_CLEARED both
    /// references stay null and the value is left unchecked.
    /// </summary>
    public virtual void Join()
    {
        // The assignment sits behind &&, so the lookup happens only for this condition and another
        // condition's value is never mistaken for a stage id.
        if (OpenCondition == CONTRACT_CONDITION.STAGE_CLEARED && (StageCondition = ZVMStageTemplet.Find(OpenConditionValue)) is null)
        {
            Log.ErrorAndExit($"[ContractTemplet] 선행조건 스테이지 아이디 오류:{OpenConditionValue}");
        }

        // The contract found may not have joined yet, which is why only the reference is stored;
        // whether it can be finished at all is checked in Validate of ContractTempletV2.
        if (OpenCondition == CONTRACT_CONDITION.CONTRACT_FINISH && (PreviousContract = FindBase(OpenConditionValue)) is null)
        {
            Log.ErrorAndExit($"[ContractTemplet] 선행조건 채용 아이디 오류:{OpenConditionValue}");
        }
    }

    public abstract void Validate();

    public override string ToString() => $"[{Key}] {ContractStrID}";
}
