namespace Veltrane.Model;

public sealed partial class ZVMDeckCondition
{
    /// <param name="lstValue">All values, where there are several; for a count of grades the grades.</param>
    public sealed record SingleCondition(DECK_CONDITION eCondition, MORE_LESS eMoreLess, int Value, List<int>? lstValue = null)
    {
        public bool IsAllDeckCondition => eCondition is >= DECK_CONDITION.UNIT_COST_TOTAL and <= DECK_CONDITION.UNIT_GRADE_COUNT;

        /// <summary>Whether the condition rules out everything that it names.</summary>
        public bool IsProhibited =>
            IsAllDeckCondition ? Value == 0 && eMoreLess is MORE_LESS.EQUAL or MORE_LESS.LESS : eMoreLess == MORE_LESS.NOT;

        public bool IsConditionApplyToOperator => eCondition == DECK_CONDITION.UNIT_ID_NOT;

        public bool IsValueOk(int currentValue) =>
            eMoreLess switch
            {
                MORE_LESS.NOT => !IsNamed(currentValue),
                MORE_LESS.MORE => currentValue >= Value,
                MORE_LESS.LESS => currentValue <= Value,
                _ => IsNamed(currentValue),
            };

        /// <summary>Judges one unit or ship.</summary>
        public ZVM_ERROR_CODE IsValueOk(ZVMUnitData? unitData) =>
            ZVMUnitManager.GetUnitTempletBase(unitData) is not { } templet || !IsAbout(templet) || IsUnitOk(unitData!, templet)
                ? ZVM_ERROR_CODE.NEC_OK
                : GetFailErrorCode();

        public ZVM_ERROR_CODE IsValueOk(ZVMOperator? operatorData) =>
            !IsConditionApplyToOperator
            || ZVMUnitManager.GetUnitTempletBase(operatorData) is not { } templet
            || !IsAbout(templet)
            || IsValueOk(operatorData!.id)
                ? ZVM_ERROR_CODE.NEC_OK
                : GetFailErrorCode();

        /// <summary>What a unit adds to the deck's sum.</summary>
        public int GetAllDeckConditionValue(ZVMUnitTempletBase? templet) =>
            templet is null
                ? 0
                : eCondition switch
                {
                    DECK_CONDITION.UNIT_COST_TOTAL => CostOf(templet),
                    DECK_CONDITION.AWAKEN_COUNT => templet.m_bAwaken ? 1 : 0,
                    DECK_CONDITION.UNIT_GROUND_COUNT => templet.m_bAirUnit ? 0 : 1,
                    DECK_CONDITION.UNIT_AIR_COUNT => templet.m_bAirUnit ? 1 : 0,
                    DECK_CONDITION.UNIT_GRADE_COUNT => lstValue!.Contains((int)templet.m_ZVM_UNIT_GRADE) ? 1 : 0,
                    _ => 0,
                };

        public int GetAllDeckConditionValue(ZVMUnitData? unitData) => GetAllDeckConditionValue(ZVMUnitManager.GetUnitTempletBase(unitData));

        /// <param name="currentValue">The deck's sum without the unit.</param>
        public bool CanAddThisUnit(ZVMUnitData? unitData, int currentValue) =>
            eMoreLess switch
            {
                MORE_LESS.MORE => true,
                MORE_LESS.NOT => currentValue + GetAllDeckConditionValue(unitData) != Value,
                // Whoever adds nothing is welcome, even if others are too many already.
                _ => GetAllDeckConditionValue(unitData) is var share && (share == 0 || currentValue + share <= Value),
            };

        public ZVM_ERROR_CODE GetFailErrorCode() =>
            eCondition switch
            {
                DECK_CONDITION.UNIT_STYLE => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_STYLE,
                DECK_CONDITION.UNIT_GRADE or DECK_CONDITION.UNIT_GRADE_COUNT => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_RARITY,
                DECK_CONDITION.UNIT_COST => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_COST,
                DECK_CONDITION.UNIT_ROLE => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_ROLE,
                DECK_CONDITION.UNIT_LEVEL => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_LEVEL,
                DECK_CONDITION.SHIP_STYLE => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_SHIP_STYLE,
                DECK_CONDITION.SHIP_LEVEL => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_SHIP_LEVEL,
                DECK_CONDITION.UNIT_ID_NOT => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_ID,
                DECK_CONDITION.UNIT_COST_TOTAL => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_COST_TOTAL,
                DECK_CONDITION.AWAKEN_COUNT => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_AWAKEN_COUNT,
                DECK_CONDITION.UNIT_GROUND_COUNT or DECK_CONDITION.UNIT_AIR_COUNT =>
                    ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION_UNIT_MOVE_TYPE,
                _ => ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_CONDITION,
            };

        static int CostOf(ZVMUnitTempletBase templet) =>
            ZVMUnitManager.GetUnitStatTemplet(templet.m_UnitID)?.GetRespawnCost(bLeader: false, null) ?? 0;

        bool IsNamed(int value) =>
            lstValue is not null && !IsMultiCountDeckCondition(eCondition) ? lstValue.Contains(value) : value == Value;

        bool IsAbout(ZVMUnitTempletBase templet) =>
            eCondition switch
            {
                DECK_CONDITION.SHIP_STYLE or DECK_CONDITION.SHIP_LEVEL => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP,
                DECK_CONDITION.UNIT_ID_NOT => templet.m_ZVM_UNIT_TYPE == TypeOfFirstID(),
                >= 0 and <= DECK_CONDITION.UNIT_GRADE_COUNT => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL,
                _ => false,
            };

        /// <summary>The type of the first unit listed. All units of a list are of one type.</summary>
        ZVM_UNIT_TYPE? TypeOfFirstID()
        {
            var first = ZVMUnitManager.GetUnitTempletBase(Value);
            if (first is null)
            {
                Log.Error($"Target Unit {Value} not exist!");
            }

            return first?.m_ZVM_UNIT_TYPE;
        }

        bool IsUnitOk(ZVMUnitData unitData, ZVMUnitTempletBase templet) =>
            eCondition switch
            {
                DECK_CONDITION.UNIT_STYLE or DECK_CONDITION.SHIP_STYLE => IsValueOk((int)templet.m_ZVM_UNIT_STYLE_TYPE),
                DECK_CONDITION.UNIT_GRADE => IsValueOk((int)templet.m_ZVM_UNIT_GRADE),
                DECK_CONDITION.UNIT_COST => IsValueOk(CostOf(templet)),
                DECK_CONDITION.UNIT_ROLE => IsValueOk((int)templet.m_ZVM_UNIT_ROLE_TYPE),
                DECK_CONDITION.UNIT_LEVEL or DECK_CONDITION.SHIP_LEVEL => IsValueOk(unitData.m_UnitLevel),
                DECK_CONDITION.UNIT_ID_NOT => IsValueOk(unitData.m_UnitID),

                // These are judged by the deck's sum. A single unit can fail only where none at all may come.
                DECK_CONDITION.UNIT_COST_TOTAL => true,
                _ => !IsProhibited || GetAllDeckConditionValue(templet) == 0,
            };
    }
}
