using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Model.ZVMDeckCondition;

namespace Veltrane.Client;

// Who may be put where: the options for the lists, from which the player or the automatic preparation chooses.
public sealed partial class EventDeckDraft
{
    /// <param name="bIsAutoSelect">Also keeps to the conditions on the whole deck, and replaces no guest by a weaker copy.</param>
    public UnitListOptions MakeUnitSelectOptions(int targetIndex, bool bIsAutoSelect)
    {
        var (slot, others) = (layout.GetUnitSlot(targetIndex), Slots.Where(index => index != targetIndex).ToList());
        var options = AnybodyOptions();
        options.setExcludeUnitUID = [.. Units.Values];
        options.setExcludeUnitBaseID = NamedUnits(others);
        options.setDuplicateUnitID = [.. others.Select(UnitAt).OfType<ZVMUnitData>().Select(static unit => unit.m_UnitID)];
        options.AdditionalUnitStateFunc = unit => CheckUnitCondition(unit, targetIndex, bIsAutoSelect);
        if (slot.NamesUnit)
        {
            options.setOnlyIncludeUnitBaseID = [slot.m_ID];
            options.AdditionalExcludeFilterFunc = bIsAutoSelect && slot.IsLent ? unit => unit.m_UnitLevel >= slot.m_Level : null;
        }
        else if (ZVMDungeonManager.GetUnitStyleTypeFromEventDeckType(slot.m_eType) is not ZVM_UNIT_STYLE_TYPE.NUST_INVALID and var style)
        {
            options.setOnlyIncludeFilterOption = [GetFilterOption(style)];
        }

        return options;
    }

    public UnitListOptions MakeShipSelectOptions(bool bIsAutoSelect = false)
    {
        var options = AnybodyOptions();
        options.setOnlyIncludeUnitBaseID = layout.ShipSlot.NamesUnit ? [layout.ShipSlot.m_ID] : null;
        options.setExcludeUnitUID = [ShipUid];
        options.AdditionalExcludeFilterFunc = ship =>
            !(bIsAutoSelect && IsKept(ship.m_UnitUID)) && IsOk(layout.m_DeckCondition?.CheckEventUnitCondition(ship, layout.ShipSlot));
        return options;
    }

    public ZVCOperatorSortSystem.OperatorListOptions MakeOperatorSelectOptions(bool bIsAutoSelect = false) =>
        new(ZVM_DECK_TYPE.NDT_NORMAL)
        {
            setFilterOption = [],
            lstSortOption = [ZVCOperatorSortSystem.eSortOption.Power_High],
            bIgnoreMissionState = true,
            setOnlyIncludeOperatorID = layout.OperatorSlot.NamesUnit ? [layout.OperatorSlot.m_ID] : null,
            setExcludeOperatorUID = [OperatorUid],
            AdditionalExcludeFilterFunc = one =>
                !(bIsAutoSelect && IsKept(one.uid)) && IsOk(layout.m_DeckCondition?.CheckEventOperatorCondition(one, layout.OperatorSlot)),
        };

    static bool IsOk(ZVM_ERROR_CODE? fault) => fault is null or ZVM_ERROR_CODE.NEC_OK;

    static eUnitState StateIf(bool isAllowed) => isAllowed ? eUnitState.NONE : eUnitState.DUNGEON_RESTRICTED;

    /// <summary>The strongest first, wherever else they serve.</summary>
    static UnitListOptions AnybodyOptions() =>
        new()
        {
            eDeckType = ZVM_DECK_TYPE.NDT_NORMAL,
            setFilterOption = [],
            lstSortOption = [eSortOption.Power_High],
            bDescending = true,
            bPushBackUnselectable = true,
            bIgnoreCityState = true,
            bIgnoreWorldMapLeader = true,
            bIgnoreMissionState = true,
        };

    HashSet<int> NamedUnits(IEnumerable<int> slots) =>
        [.. slots.Select(layout.GetUnitSlot).Where(static slot => slot.NamesUnit).Select(static slot => slot.m_ID)];

    eUnitState CheckUnitCondition(ZVMUnitData unit, int slotIndex, bool bCheckAllDeckCondition) =>
        StateIf(
            (!bCheckAllDeckCondition || (!IsKept(unit.m_UnitUID) && CanAddThisUnitToDeck(unit)))
                && IsOk(layout.m_DeckCondition?.CheckEventUnitCondition(unit, layout.GetUnitSlot(slotIndex)))
        );

    /// <summary>The total cost is left out: it is put right afterwards, by exchanges.</summary>
    bool CanAddThisUnitToDeck(ZVMUnitData unit) =>
        layout.m_DeckCondition is not { } conditions
        || (
            conditions
                .AllConditionEnumerator()
                .Where(static one => one is { IsAllDeckCondition: true, eCondition: not DECK_CONDITION.UNIT_COST_TOTAL })
                .All(one => one.CanAddThisUnit(unit, SumOf(one))) && IsOk(conditions.CheckUnitCondition(unit))
        );
}
