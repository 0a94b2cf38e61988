namespace Veltrane.Model;

/// <summary>The rules of an event deck: who may stand in its free slots, what the deck adds up to, and what changes in its battle.</summary>
public sealed partial class ZVMDeckCondition
{
    readonly List<SingleCondition> m_lstUnitCondition = [];

    /// <summary>Conditions on the deck as a whole, at most one of each kind.</summary>
    readonly List<SingleCondition> m_lstAllDeckCondition = [];
    readonly Dictionary<GAME_CONDITION, GameCondition> m_dicGameCondition = [];

    /// <summary>Up to <see cref="UNIT_ID_NOT"/> each unit is judged by itself, behind it the whole deck is.</summary>
    public enum DECK_CONDITION
    {
        UNIT_STYLE,
        UNIT_GRADE,
        UNIT_COST,
        UNIT_ROLE,
        UNIT_LEVEL,
        SHIP_STYLE,
        SHIP_LEVEL,
        UNIT_ID_NOT,
        UNIT_COST_TOTAL,
        AWAKEN_COUNT,
        UNIT_GROUND_COUNT,
        UNIT_AIR_COUNT,

        /// <summary>How many units have one of the listed grades.</summary>
        UNIT_GRADE_COUNT,
    }

    public enum GAME_CONDITION
    {
        /// <summary>The highest level at which the player's own units enter.</summary>
        LEVEL_CAP,

        MODIFY_START_COST,
    }

    public enum MORE_LESS
    {
        EQUAL,
        NOT,

        /// <summary>At least.</summary>
        MORE,

        /// <summary>At most.</summary>
        LESS,
    }

    /// <summary>The number of conditions on units and decks, without the game conditions.</summary>
    public int ConditionCount => m_lstUnitCondition.Count + m_lstAllDeckCondition.Count;

    public IEnumerable<SingleCondition> AllConditionEnumerator() => m_lstUnitCondition.Concat(m_lstAllDeckCondition);

    public SingleCondition? GetAllDeckCondition(DECK_CONDITION condition) => m_lstAllDeckCondition.Find(one => one.eCondition == condition);

    public GameCondition? GetGameCondition(GAME_CONDITION type) => m_dicGameCondition.GetValueOrDefault(type);

    public static bool IsMultiCountDeckCondition(DECK_CONDITION condition) => condition == DECK_CONDITION.UNIT_GRADE_COUNT;

    public sealed record GameCondition(GAME_CONDITION eCondition, int Value)
    {
        public bool IsPenalty => Value < 0;
    }
}
