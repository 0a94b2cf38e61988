using System.Globalization;

namespace Veltrane.Model;

/// <summary>What a content, stage, mission or product waits for before it opens.</summary>
/// <param name="eReqType">The kind of test.</param>
/// <param name="reqValue">An id, a level, a count or a number of days, by type.</param>
/// <param name="reqValueStr">The test's text, if it has one.</param>
/// <param name="reqDateTime">For the types that wait for a date.</param>
public readonly record struct UnlockInfo(STAGE_UNLOCK_REQ_TYPE eReqType, int reqValue, string reqValueStr, DateTime reqDateTime)
{
    const string TypeKey = "m_UnlockReqType";
    const string ValueKey = "m_UnlockReqValue";
    const string TextKey = "m_UnlockReqValueStr";

    static readonly UnlockInfo AlwaysUnlocked = new(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED, 0);

    public UnlockInfo(STAGE_UNLOCK_REQ_TYPE eReqType, int reqValue, string reqValueStr = "")
        : this(eReqType, reqValue, reqValueStr, DateTime.MinValue) { }

    public UnlockInfo(STAGE_UNLOCK_REQ_TYPE eReqType, int reqValue, DateTime reqDateTime)
        : this(eReqType, reqValue, "", reqDateTime) { }

    public static bool IsDateTimeData(STAGE_UNLOCK_REQ_TYPE reqType) =>
        reqType
            is STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME
                or STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE_START_DATETIME
                or STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON_START_DATETIME
                or STAGE_UNLOCK_REQ_TYPE.SURT_REGISTER_DATE;

    /// <summary>The condition of the open row. A row without one is always unlocked.</summary>
    /// <param name="nullable">The row may do without a condition.</param>
    public static UnlockInfo LoadFromLua(ZVMLua lua, bool nullable)
    {
        if (!lua.GetDataEnum(TypeKey, out STAGE_UNLOCK_REQ_TYPE type))
        {
            if (!nullable)
            {
                Log.ErrorAndExit($"invalid m_UnlockReqType filename:{lua.Place}");
            }

            return AlwaysUnlocked;
        }

        lua.GetData(ValueKey, out int value, 0);
        lua.GetData(TextKey, out var text, "");
        if (IsDateTimeData(type))
        {
            return new(type, value, ParseDate(text));
        }

        // In a stage's own row, the condition is about the stage that the row names as its content.
        if (type == STAGE_UNLOCK_REQ_TYPE.SURT_UNLOCK_STAGE)
        {
            value = lua.GetInt32("m_ContentsValue", value);
        }

        return new(type, value, text);
    }

    /// <summary>The numbered conditions of the open row. Those that wait for no date share one text.</summary>
    public static List<UnlockInfo> LoadFromLua2(ZVMLua lua)
    {
        var conditions = new List<UnlockInfo>();
        for (var i = 1; lua.GetDataEnum($"{TypeKey}{i}", out STAGE_UNLOCK_REQ_TYPE type); i++)
        {
            var isDate = IsDateTimeData(type);
            lua.GetData($"{ValueKey}{i}", out int value, 0);
            lua.GetData(isDate ? $"{TextKey}{i}" : TextKey, out var text, "");
            conditions.Add(isDate ? new(type, value, ParseDate(text)) : new(type, value, text));
        }

        return conditions;
    }

    static DateTime ParseDate(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : DateTime.MinValue;
}
