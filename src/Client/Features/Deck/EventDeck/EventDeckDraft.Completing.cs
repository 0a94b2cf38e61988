using static Veltrane.Model.ZVMDeckCondition;

namespace Veltrane.Client;

public sealed partial class EventDeckDraft
{
    /// <summary>Fills what is empty with the strongest who may stand there. What the player has chosen stays.</summary>
    public void AutoPrepare(bool withOperator)
    {
        var open = Slots.Where(index => layout.GetUnitSlot(index).IsChoosable && !Units.ContainsKey(index)).ToList();
        // Those with the fewest candidates first, or a free slot would take the only one who fits them.
        foreach (var index in open.OrderBy(index => layout.GetUnitSlot(index).m_eType == ZVMDungeonEventDeckTemplet.SLOT_TYPE.ST_FREE))
        {
            Place(index, new ZVCUnitSort(user, MakeUnitSelectOptions(index, bIsAutoSelect: true)).AutoSelect(null)?.m_UnitUID ?? 0);
        }

        if (layout.m_DeckCondition?.GetAllDeckCondition(DECK_CONDITION.UNIT_COST_TOTAL) is { } total)
        {
            MeetTotalCost(total, open.FindAll(index => layout.GetUnitSlot(index).IsFree));
        }

        if (ShipUid == 0 && layout.ShipSlot.IsChoosable)
        {
            ShipUid = new ZVCShipSort(user, MakeShipSelectOptions(bIsAutoSelect: true)).AutoSelect(null)?.m_UnitUID ?? 0;
        }

        if (withOperator && OperatorUid == 0 && layout.OperatorSlot.IsChoosable)
        {
            OperatorUid = new ZVCOperatorSort(user, MakeOperatorSelectOptions(bIsAutoSelect: true)).AutoSelect(null)?.uid ?? 0;
        }
    }

    /// <summary>
    /// How good it is to change the total by that much; lower is better, none is no use. A bound is neared in the smallest step, an exact
    /// value in the largest that does not pass it.
    /// </summary>
    static int? RankOfChange(SingleCondition condition, int total, int change) =>
        condition.eMoreLess switch
        {
            MORE_LESS.MORE when change > 0 => change,
            MORE_LESS.LESS when change < 0 => -change,
            MORE_LESS.EQUAL
                when Math.Sign(change) == Math.Sign(condition.Value - total) && Math.Abs(change) <= Math.Abs(condition.Value - total) =>
                -Math.Abs(change),
            MORE_LESS.NOT when change != 0 => 0,
            _ => null,
        };

    void MeetTotalCost(SingleCondition condition, List<int> changeable)
    {
        var options = AnybodyOptions();
        options.setExcludeUnitBaseID = NamedUnits(Slots);
        options.AdditionalUnitStateFunc = unit => StateIf(!IsKept(unit.m_UnitUID) && CanAddThisUnitToDeck(unit));
        var candidates = new ZVCUnitSort(user, options);
        HashSet<long> tried = [.. Units.Values];
        var before = SumOf(condition);
        while (!condition.IsValueOk(SumOf(condition)) && candidates.AutoSelect(tried) is { } candidate)
        {
            tried.Add(candidate.m_UnitUID);
            if (
                !Slots.Any(index => UnitAt(index)?.IsSameBaseUnit(candidate.m_UnitID) == true)
                && FindTotalCostAutoSelectChangeableIndex(condition, candidate, changeable) is >= 0 and var exchanged
            )
            {
                Place(exchanged, candidate.m_UnitUID);
            }
        }

        // Whoever made way for somebody cheaper may now take the place of somebody dearer, and the other way round.
        if (!condition.IsValueOk(SumOf(condition)) && SumOf(condition) != before)
        {
            MeetTotalCost(condition, changeable);
        }
    }

    /// <summary>
    /// The place whose unit the candidate should replace to come nearest to the wanted total; of equally good ones that of the
    /// weakest unit. -1: none.
    /// </summary>
    int FindTotalCostAutoSelectChangeableIndex(SingleCondition condition, ZVMUnitData candidate, List<int> changeable)
    {
        var (total, cost) = (SumOf(condition), condition.GetAllDeckConditionValue(candidate));
        var exchanges =
            from index in changeable
            let unit = UnitAt(index)
            where unit is not null && ZVMDungeonEventDeckTemplet.IsUnitFitInSlot(layout.GetUnitSlot(index), candidate)
            let rank = RankOfChange(condition, total, cost - condition.GetAllDeckConditionValue(unit))
            where rank is not null
            orderby rank, unit.CalculateOperationPower(user.m_InventoryData)
            select index;
        return exchanges.FirstOrDefault(-1);
    }
}
