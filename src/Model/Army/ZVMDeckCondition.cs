using System.Globalization;

namespace Veltrane.Model;

/// <summary>The rules of an event deck. Only its game conditions are read so far; it refuses nobody.</summary>
public sealed partial class ZVMDeckCondition
{
    static readonly char[] separators = [',', ' ', '\t', '\n'];

    readonly Dictionary<GAME_CONDITION, GameCondition> m_dicGameCondition = [];

    public enum GAME_CONDITION
    {
        /// <summary>The highest level at which the player's own units enter.</summary>
        LEVEL_CAP,

        MODIFY_START_COST,
    }

    /// <summary>No text is no condition.</summary>
    public static bool ParseDeckCondition(string? strCondition, out ZVMDeckCondition? deckCondition)
    {
        deckCondition = null;
        if (string.IsNullOrEmpty(strCondition))
            return true;
        deckCondition = new();
        var tokens = strCondition.Split(separators, StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < tokens.Length; i++)
        {
            if (!EnumNames<GAME_CONDITION>.TryParse(tokens[i], out var kind) || int.TryParse(tokens[i], out _))
                continue;
            if (++i == tokens.Length || !int.TryParse(tokens[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value))
            {
                Log.Error($"unexpected Token after {kind}");
                return false;
            }

            deckCondition.m_dicGameCondition[kind] = new(kind, value);
        }

        return true;
    }

    public GameCondition? GetGameCondition(GAME_CONDITION eCondition) => m_dicGameCondition.GetValueOrDefault(eCondition);

    public ZVM_ERROR_CODE CheckEventDeckCondition(
        ZVMArmyData armyData, ZVMDungeonEventDeckTemplet eventDeckTemplet, ZVMEventDeckData eventDeckData, bool bOperatorEnabled) =>
        ZVM_ERROR_CODE.NEC_OK;

    public sealed record GameCondition(GAME_CONDITION eCondition, int Value);
}
