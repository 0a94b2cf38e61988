using SLOT_TYPE = Veltrane.Model.ZVMDungeonEventDeckTemplet.SLOT_TYPE;

namespace Veltrane.Model;

public sealed partial class ZVMDeckCondition
{
    public ZVM_ERROR_CODE CheckUnitCondition(ZVMUnitData? unitData) => Check(unitData, m_lstUnitCondition);

    /// <summary>Checks an ordinary deck. Its operator may be any.</summary>
    public ZVM_ERROR_CODE CheckDeckCondition(ZVMArmyData armyData, ZVMDeckData deckData)
    {
        var units = deckData.m_listDeckUnitUID.Select(armyData.GetUnitFromUID).ToList();
        var answer = FirstRefusal(units.Prepend(armyData.GetShipFromUID(deckData.m_ShipUID)).Select(CheckUnitCondition));
        return answer == ZVM_ERROR_CODE.NEC_OK ? CheckSums(condition => units.Sum(condition.GetAllDeckConditionValue)) : answer;
    }

    public ZVM_ERROR_CODE CheckEventDeckCondition(
        ZVMArmyData armyData,
        ZVMDungeonEventDeckTemplet eventDeckTemplet,
        ZVMEventDeckData eventDeckData,
        bool bOperatorEnabled
    )
    {
        var answer = CheckEventUnitCondition(armyData.GetShipFromUID(eventDeckData.m_ShipUID), eventDeckTemplet.ShipSlot);
        if (answer == ZVM_ERROR_CODE.NEC_OK && bOperatorEnabled)
        {
            answer = CheckEventOperatorCondition(armyData.GetOperatorFromUId(eventDeckData.m_OperatorUID), eventDeckTemplet.OperatorSlot);
        }

        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            return answer;
        }

        var places = Enumerable
            .Range(0, ZVMDungeonEventDeckTemplet.MaxUnitSlots)
            .Select(index => (Slot: eventDeckTemplet.GetUnitSlot(index), Unit: armyData.GetUnitFromUID(eventDeckData.GetUnitUID(index))))
            .ToList();
        answer = FirstRefusal(places.Select(place => CheckEventUnitCondition(place.Unit, place.Slot)));
        return answer == ZVM_ERROR_CODE.NEC_OK
            ? CheckSums(condition => places.Sum(place => condition.GetAllDeckConditionValue(WhoCounts(place.Slot, place.Unit))))
            : answer;
    }

    /// <summary>Unlike in ordinary decks, a condition that allows none of something refuses single units too.</summary>
    public ZVM_ERROR_CODE CheckEventUnitCondition(ZVMUnitData? unitData, ZVMDungeonEventDeckTemplet.EventDeckSlot eventDeckSlotData) =>
        Check(unitData, AllConditionEnumerator().Where(condition => !SlotConditionCheck(condition.eCondition, eventDeckSlotData.m_eType)));

    public ZVM_ERROR_CODE CheckEventOperatorCondition(ZVMOperator? operatorData, ZVMDungeonEventDeckTemplet.EventDeckSlot eventDeckSlotData)
    {
        if (operatorData is null)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        return ZVMUnitManager.GetUnitTempletBase(operatorData) is null
            ? ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID
            : FirstRefusal(
                AllConditionEnumerator()
                    .Where(condition => !SlotConditionCheck(condition.eCondition, eventDeckSlotData.m_eType))
                    .Select(condition => condition.IsValueOk(operatorData))
            );
    }

    /// <summary>Whether slots of this type are exempt: what the slot itself decides is nobody's fault.</summary>
    public static bool SlotConditionCheck(DECK_CONDITION eCondition, SLOT_TYPE slotType) =>
        eCondition switch
        {
            DECK_CONDITION.UNIT_COST_TOTAL => true,
            DECK_CONDITION.UNIT_LEVEL or DECK_CONDITION.SHIP_LEVEL or < 0 or > DECK_CONDITION.UNIT_GRADE_COUNT => false,
            DECK_CONDITION.UNIT_STYLE or DECK_CONDITION.SHIP_STYLE => slotType is not (SLOT_TYPE.ST_CLOSED or SLOT_TYPE.ST_FREE),
            _ => IsCertain(slotType),
        };

    static bool IsCertain(SLOT_TYPE slotType) => slotType is SLOT_TYPE.ST_FIXED or SLOT_TYPE.ST_GUEST or SLOT_TYPE.ST_NPC;

    /// <summary>In a slot for a certain unit that one counts, whatever form of it the player put there.</summary>
    static ZVMUnitTempletBase? WhoCounts(ZVMDungeonEventDeckTemplet.EventDeckSlot slot, ZVMUnitData? unit) =>
        slot.m_eType == SLOT_TYPE.ST_CLOSED ? null
        : IsCertain(slot.m_eType) ? ZVMUnitManager.GetUnitTempletBase(slot.m_ID)
        : ZVMUnitManager.GetUnitTempletBase(unit);

    static ZVM_ERROR_CODE Check(ZVMUnitData? unitData, IEnumerable<SingleCondition> conditions)
    {
        if (unitData is null)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        return ZVMUnitManager.GetUnitTempletBase(unitData) is null
            ? ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID
            : FirstRefusal(conditions.Select(condition => condition.IsValueOk(unitData)));
    }

    static ZVM_ERROR_CODE FirstRefusal(IEnumerable<ZVM_ERROR_CODE> answers) =>
        answers.FirstOrDefault(static answer => answer != ZVM_ERROR_CODE.NEC_OK);

    ZVM_ERROR_CODE CheckSums(Func<SingleCondition, int> sum) =>
        m_lstAllDeckCondition.Find(condition => !condition.IsValueOk(sum(condition)))?.GetFailErrorCode() ?? ZVM_ERROR_CODE.NEC_OK;
}
