namespace Veltrane.Model;

/// <summary>A contract that draws at random: first a pick grade, then a unit of that grade.</summary>
[SkipDerivedClassJoin]
public sealed partial class ContractTempletV2(ContractBaseData baseData) : ContractTempletBase(baseData)
{
    public const int RequirementItemCount = 3;

    /// <summary>By one request.</summary>
    public const int MostTries = 10;

    /// <summary>The price of one try, a slot for each way of paying: ticket, money, and one that only screens show.</summary>
    public MiscItemUnit?[] m_SingleTryRequireItems = new MiscItemUnit?[RequirementItemCount];

    /// <summary>Given with every try.</summary>
    public List<RewardUnit> m_ResultRewards = [];

    /// <summary>It closes once its featured unit has been drawn.</summary>
    public bool m_ContractGetUnitClose;

    public int m_FreeTryCnt;
    public int m_FreeTryEventCnt;
    public DateTime m_EventDateStart;
    public DateTime m_EventDateEnd;

    /// <summary>The tries after which a featured unit is certain.</summary>
    public int m_ContractBounsItemReqireCount;

    /// <summary>The contracts of a group count those tries together. Below 1: none.</summary>
    public int m_ContractBonusCountGroupID;

    public string m_RandomGradeId = "";
    public string m_UnitPoolId = "";
    public ZVM_UNIT_TYPE m_ZVM_UNIT_TYPE;
    public bool m_ClassifiedBtnBool;
    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    public string m_ShortCut = "";

    /// <summary>0 for no limit.</summary>
    public int m_TotalLimit;

    /// <inheritdoc cref="m_TotalLimit"/>
    public int m_DailyLimit;

    /// <summary>The player's record of it ends with its interval.</summary>
    public bool m_expireDbData;

    /// <summary>Free tries that were not used are lost each day; otherwise they add up over <see cref="m_freeCountDays"/>.</summary>
    public bool m_resetFreeCount = true;

    public int m_freeCountDays;

    RandomUnitTempletV2? addUnit;

    public static IReadOnlyCollection<ContractTempletV2> Values => ZVMTempletContainer<ContractTempletV2>.Values;

    public int EventCollectionMergeID { get; private init; }

    /// <summary>Null only where the join has reported it.</summary>
    public RandomGradeTempletV2? RandomGradeTemplet { get; private set; }

    /// <inheritdoc cref="RandomGradeTemplet"/>
    public IRandomUnitPool? UnitPoolTemplet { get; private set; }

    public BonusGroupTemplet? BonusGroupTemplet { get; private set; }

    public override bool IsClosingType => m_ContractGetUnitClose || m_TotalLimit > 0;

    public bool IsFreeOnlyContract => !Prices.Any();

    public bool IsActiveEvent => m_EventDateStart != DateTime.MinValue && m_EventDateEnd != DateTime.MinValue;

    public DateTime ExpireDbDate => m_expireDbData ? EventIntervalTemplet.EndDate : ServiceTime.Forever;

    IEnumerable<MiscItemUnit> Prices => m_SingleTryRequireItems.OfType<MiscItemUnit>();

    public static ContractTempletV2? Find(int key) => ZVMTempletContainer<ContractTempletV2>.Find(key);

    public override HashSet<int> GetPriceItemIDSet() => [.. Prices.Select(static price => price.ItemId)];

    /// <summary>Null where it cannot be paid that way. A free try has no price to ask for.</summary>
    public MiscItemUnit? GetRequireItem(ContractCostType costType) =>
        costType switch
        {
            ContractCostType.FreeChance => throw new ArgumentException($"[Contract] invalid costType:{costType}"),
            ContractCostType.Ticket => m_SingleTryRequireItems[0],
            _ => m_SingleTryRequireItems[1],
        };

    public bool IsAvailableEventTime(DateTime serviceTime) => m_EventDateStart <= serviceTime && serviceTime < m_EventDateEnd;

    /// <summary>The free tries granted up to that service time, used or not.</summary>
    public int CalculateTotalFreeCount(DateTime now)
    {
        if (m_resetFreeCount)
        {
            return m_FreeTryCnt;
        }

        if (!EventIntervalTemplet.IsValid || !IsAvailableTime(now))
        {
            return 0;
        }

        var days = (now - DailyReset.CalcLastReset(EventIntervalTemplet.CalcStartDate(now))).Days + 1;
        return Math.Min(days, m_freeCountDays) * m_FreeTryCnt;
    }

    public void RecalculateIntrusivePool() => (UnitPoolTemplet as RandomUnitPoolIntrusive)?.Recalculate();
}
