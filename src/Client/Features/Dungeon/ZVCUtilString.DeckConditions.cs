using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVMDeckCondition;
using static Veltrane.Model.ZVMDeckCondition.DECK_CONDITION;

namespace Veltrane.Client;

/// <remarks>Whom a stage lets in, and by which rules they fight there.</remarks>
public static partial class ZVCUtilString
{
    public delegate string ConditionToString(int value);

    public static string GetDeckConditionString(SingleCondition condition)
    {
        var qualifier = GetMoreLessString(condition.eMoreLess);
        return (condition.eCondition, condition.IsProhibited) switch
        {
            (UNIT_STYLE, _) => Named(static value => GetUnitStyleName((ZVM_UNIT_STYLE_TYPE)value)),
            (UNIT_GRADE, _) => Named(GradeText),
            (UNIT_ROLE, _) => Named(static value => GetUnitRoleType((ZVM_UNIT_ROLE_TYPE)value, bAwaken: false)),
            (SHIP_STYLE, _) => Named(static value => GetUnitStyleType((ZVM_UNIT_STYLE_TYPE)value)),
            (UNIT_ID_NOT, _) => GetString("SI_DP_DECKCONDITION_UNIT_ID_NOT_ONE_PARAM", GetValueListString(condition, BarredUnitName)),
            (AWAKEN_COUNT, true) => GetString("SI_DP_DECKCONDITION_AWAKEN_ONE_PARAM", GetMoreLessString(MORE_LESS.NOT)),
            (AWAKEN_COUNT, _) => Counted("SI_DP_DECKCONDITION_AWAKEN_COUNTL_TWO_PARAM"),
            (UNIT_GROUND_COUNT, true) => GetString("SI_DP_DECKCONDITION_UNIT_GROUND_NOT"),
            (UNIT_AIR_COUNT, true) => GetString("SI_DP_DECKCONDITION_UNIT_AIR_NOT"),
            (UNIT_GRADE_COUNT, true) => GetString("SI_DP_DECKCONDITION_UNIT_GRADE_COUNT_NOT", GetValueListString(condition, GradeText)),
            (UNIT_GRADE_COUNT, _) => GetString(
                "SI_DP_DECKCONDITION_UNIT_GRADE_COUNT_THREE_PARAM",
                GetValueListString(condition, GradeText),
                condition.Value,
                qualifier
            ),
            (UNIT_COST or UNIT_LEVEL or SHIP_LEVEL or UNIT_COST_TOTAL or UNIT_GROUND_COUNT or UNIT_AIR_COUNT, _) => Counted(
                $"SI_DP_DECKCONDITION_{condition.eCondition}_TWO_PARAM"
            ),
            _ => "",
        };

        string Named(ConditionToString name) => $"{GetValueListString(condition, name)} {qualifier}";

        string Counted(string key) => GetString(key, GetValueListString(condition), qualifier);

        static string GradeText(int grade) => GetEventdeckGradeString((ZVM_UNIT_GRADE)grade);
    }

    public static string GetGameConditionString(GameCondition condition) =>
        condition switch
        {
            { eCondition: GAME_CONDITION.LEVEL_CAP } => GetString("SI_DP_DECKCONDITION_LEVEL_CAP_ONE_PARAM", condition.Value),
            { eCondition: GAME_CONDITION.MODIFY_START_COST, Value: not 0 } => GetString(
                "SI_DP_GAMECONDITION_START_COST_TWO_PARAM",
                Math.Abs(condition.Value),
                GetString(condition.Value > 0 ? "SI_DP_GAMECONDITION_INCREASE" : "SI_DP_GAMECONDITION_DECREASE")
            ),
            _ => "",
        };

    public static string GetValueListString(SingleCondition condition) => GetValueListString(condition, static value => $"{value}");

    public static string GetValueListString(SingleCondition condition, ConditionToString converter) =>
        string.Join(", ", (condition.lstValue ?? [condition.Value]).Select(converter.Invoke));

    public static string GetMoreLessString(MORE_LESS moreLess) =>
        GetString($"SI_DP_EVENTDECK_DECKCONDITION_{Enum.GetName(moreLess) ?? "EQUAL"}");

    public static string GetEventdeckGradeString(ZVM_UNIT_GRADE grade) =>
        GetString(
            $"SI_DP_UNIT_GRADE_STRING_{(grade is >= ZVM_UNIT_GRADE.NUG_R and <= ZVM_UNIT_GRADE.NUG_SSR ? grade : ZVM_UNIT_GRADE.NUG_N)}_FOR_EVENTDECK"
        );

    public static string GetUnitStyleType(ZVM_UNIT_STYLE_TYPE type) =>
        type is >= ZVM_UNIT_STYLE_TYPE.NUST_INVALID and <= ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ETC
            ? GetString($"SI_DP_UNIT_STYLE_TYPE_{type}")
            : GetString("SI_DP_UNIT_STYLE_TYPE_UNKNOWN");

    public static string GetUnitRoleType(ZVM_UNIT_ROLE_TYPE type, bool bAwaken) =>
        type switch
        {
            ZVM_UNIT_ROLE_TYPE.NURT_INVALID => GetString("SI_DP_UNIT_ROLE_TYPE_NURT_INVALID"),
            > ZVM_UNIT_ROLE_TYPE.NURT_INVALID and <= ZVM_UNIT_ROLE_TYPE.NURT_TOWER => GetString(
                $"SI_DP_UNIT_ROLE_TYPE_{type}{(bAwaken ? "_AWAKEN" : "")}"
            ),
            _ => GetString("SI_DP_UNIT_ROLE_TYPE_UNKNOWN"),
        };

    static string BarredUnitName(int unitID)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is { } unit)
        {
            return unit.GetUnitName();
        }

        EngineLog.Error($"UnitID {unitID} from deckCondition not found!");
        return "";
    }
}
