using System.Globalization;

namespace Veltrane.Model;

// A line of conditions such as "UNIT_LEVEL MORE 30 UNIT_STYLE NOT NUST_SOLDIER NUST_MECHANIC LEVEL_CAP 80".
public sealed partial class ZVMDeckCondition
{
    static readonly char[] separators = [',', ' ', '\t', '\n'];

    /// <summary>No text is no condition.</summary>
    public static bool ParseDeckCondition(string? strCondition, out ZVMDeckCondition? deckCondition)
    {
        deckCondition = null;
        if (string.IsNullOrEmpty(strCondition))
        {
            return true;
        }

        var tokens = new Queue<string>(strCondition.Split(separators, StringSplitOptions.RemoveEmptyEntries));
        var parsed = new ZVMDeckCondition();
        try
        {
            while (tokens.Count > 0)
            {
                parsed.ParseNext(tokens);
            }
        }
        catch (FormatException exception)
        {
            Log.Error(exception.Message);
            return false;
        }

        parsed.m_lstUnitCondition.Sort(
            static (a, b) => (a.eCondition, a.eMoreLess, a.Value).CompareTo((b.eCondition, b.eMoreLess, b.Value))
        );
        deckCondition = parsed;
        return true;
    }

    void ParseNext(Queue<string> tokens)
    {
        var token = Take(tokens);
        if (EnumNames<DECK_CONDITION>.TryParse(token, out var kind))
        {
            Add(ParseSingleCondition(kind, tokens));
        }
        else if (!EnumNames<GAME_CONDITION>.TryParse(token, out var gameKind))
        {
            throw new FormatException("Parse Error - Unexpected Token : condition token parse failed");
        }
        else if (!m_dicGameCondition.TryAdd(gameKind, new(gameKind, TakeValue(gameKind, tokens, Number))))
        {
            throw Repeated(gameKind);
        }
    }

    void Add(SingleCondition condition)
    {
        if (!condition.IsAllDeckCondition)
        {
            m_lstUnitCondition.Add(condition);
        }
        else if (GetAllDeckCondition(condition.eCondition) is null)
        {
            m_lstAllDeckCondition.Add(condition);
        }
        else
        {
            throw Repeated(condition.eCondition);
        }
    }

    static SingleCondition ParseSingleCondition(DECK_CONDITION kind, Queue<string> tokens) =>
        kind switch
        {
            DECK_CONDITION.UNIT_STYLE or DECK_CONDITION.SHIP_STYLE => ParseValues(
                kind,
                TakeSense(kind, tokens),
                tokens,
                Member<ZVM_UNIT_STYLE_TYPE>
            ),
            DECK_CONDITION.UNIT_GRADE => ParseValues(kind, TakeSense(kind, tokens), tokens, Member<ZVM_UNIT_GRADE>),
            DECK_CONDITION.UNIT_ROLE => ParseValues(kind, TakeSense(kind, tokens), tokens, Member<ZVM_UNIT_ROLE_TYPE>),
            DECK_CONDITION.UNIT_ID_NOT => ParseValues(kind, MORE_LESS.NOT, tokens, Number),
            DECK_CONDITION.UNIT_GRADE_COUNT => ParseGradeCount(tokens),
            <= DECK_CONDITION.UNIT_GRADE_COUNT and >= 0 => ParseValues(kind, TakeSense(kind, tokens), tokens, Number),

            // A stray number names a kind that nobody knows, and refuses nobody.
            _ => new(kind, MORE_LESS.EQUAL, 0),
        };

    /// <summary>Reads a comparison. Where something has to be equal or not, there may be several values.</summary>
    static SingleCondition ParseValues(DECK_CONDITION kind, MORE_LESS sense, Queue<string> tokens, Func<string, int?> read)
    {
        List<int> values = [TakeValue(kind, tokens, read)];
        while (sense is MORE_LESS.EQUAL or MORE_LESS.NOT && tokens.TryPeek(out var token) && read(token) is { } value)
        {
            values.Add(value);
            tokens.Dequeue();
        }

        return new(kind, sense, values[0], values.Count > 1 ? values : null);
    }

    /// <summary>Reads a count of grades, which names the grades before the comparison.</summary>
    static SingleCondition ParseGradeCount(Queue<string> tokens)
    {
        const DECK_CONDITION kind = DECK_CONDITION.UNIT_GRADE_COUNT;
        List<int> grades = [];
        MORE_LESS sense;
        while (!EnumNames<MORE_LESS>.TryParse(Peek(tokens), out sense))
        {
            grades.Add(TakeValue(kind, tokens, Member<ZVM_UNIT_GRADE>));
        }

        tokens.Dequeue();
        return new(kind, sense, TakeValue(kind, tokens, Number), grades);
    }

    static MORE_LESS TakeSense(DECK_CONDITION kind, Queue<string> tokens)
    {
        if (!EnumNames<MORE_LESS>.TryParse(Take(tokens), out var sense))
        {
            throw Unexpected(kind);
        }

        var isAdmitted = kind switch
        {
            DECK_CONDITION.UNIT_STYLE or DECK_CONDITION.SHIP_STYLE or DECK_CONDITION.UNIT_ROLE => sense is MORE_LESS.EQUAL or MORE_LESS.NOT,
            DECK_CONDITION.AWAKEN_COUNT => sense != MORE_LESS.NOT,
            _ => true,
        };
        return isAdmitted ? sense : throw new FormatException($"Equal More or Less is not permitted for {kind}");
    }

    static int TakeValue(Enum kind, Queue<string> tokens, Func<string, int?> read) => read(Take(tokens)) ?? throw Unexpected(kind);

    static string Take(Queue<string> tokens)
    {
        var token = Peek(tokens);
        tokens.Dequeue();
        return token;
    }

    static string Peek(Queue<string> tokens) =>
        tokens.TryPeek(out var token)
            ? token
            : throw new FormatException("Parse Error : deck condition detail token parse failed! token count not match.");

    static int? Number(string token) =>
        int.TryParse(token, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value) ? value : null;

    static int? Member<T>(string token)
        where T : struct, Enum => EnumNames<T>.TryParse(token, out var value) ? Convert.ToInt32(value, CultureInfo.InvariantCulture) : null;

    static FormatException Unexpected(Enum kind) => new($"unexpected Token after {kind}");

    static FormatException Repeated(Enum kind) => new($"deck condition {kind} is there twice");
}
