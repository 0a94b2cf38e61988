/*
 * Reads unlock conditions from a Lua table, either one condition from plain columns or a list from
 * numbered ones. Each test hands its columns and a reader to Read, which runs them in a fresh
 * ZVMLua and returns what the reader made of them.
 */
namespace Veltrane.Model.Tests;

public sealed class UnlockInfoTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose() => log.Dispose();

    /// <summary>
    /// The type decides which columns count: m_ContentsValue 7 wins over 5 for a stage, and a date
    /// goes to the date field and leaves the text empty. A date that cannot be read stays at year 1
    /// without an error. Without a type, the value 5 is ignored.
    /// </summary>
    [Theory]
    [InlineData("m_UnlockReqType='SURT_PLAYER_LEVEL', m_UnlockReqValue=5", STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL, 5, "", 0)]
    [InlineData(
        "m_UnlockReqType='SURT_START_DATETIME', m_UnlockReqValueStr='2024-05-01'",
        STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME,
        0,
        "",
        2024
    )]
    [InlineData("m_UnlockReqType='SURT_START_DATETIME', m_UnlockReqValueStr='soon'", STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME, 0, "", 1)]
    [InlineData(
        "m_UnlockReqType='SURT_UNLOCK_STAGE', m_UnlockReqValue=5, m_ContentsValue=7",
        STAGE_UNLOCK_REQ_TYPE.SURT_UNLOCK_STAGE,
        7,
        "",
        1
    )]
    [InlineData("m_UnlockReqType='SURT_CONTENT_TAG', m_UnlockReqValueStr='SPRING'", STAGE_UNLOCK_REQ_TYPE.SURT_CONTENT_TAG, 0, "SPRING", 1)]
    [InlineData("m_UnlockReqValue=5", STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED, 0, "", 1)]
    public void A_row_names_one_condition(string columns, STAGE_UNLOCK_REQ_TYPE type, int value, string text, int year)
    {
        var condition = Read(columns, lua => UnlockInfo.LoadFromLua(lua, nullable: true));
        // An unset DateTime has year 1, so a 0 in the rows also means no date.
        Assert.Equal(
            (type, value, text, Math.Max(year, 1)),
            (condition.eReqType, condition.reqValue, condition.reqValueStr, condition.reqDateTime.Year)
        );
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void Numbered_conditions_end_at_the_first_gap()
    {
        // The first condition takes its text from the column without a number. Type 3 is missing,
        // so type 4 is never reached.
        var conditions = Read(
            "m_UnlockReqType1='SURT_CONTENT_TAG', m_UnlockReqType2='SURT_START_DATETIME', m_UnlockReqValueStr2='2024-05-01',"
                + " m_UnlockReqValueStr='SPRING', m_UnlockReqType4='SURT_PLAYER_LEVEL'",
            UnlockInfo.LoadFromLua2
        );
        Assert.Equal(
            [
                new(STAGE_UNLOCK_REQ_TYPE.SURT_CONTENT_TAG, 0, "SPRING"),
                new(STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME, 0, new DateTime(2024, 5, 1)),
            ],
            conditions
        );
    }

    static T Read<T>(string columns, Func<ZVMLua, T> read)
    {
        using var lua = new ZVMLua();
        lua.DoString($"T = {{ {columns} }}");
        lua.OpenTable("T");
        // The Lua state is disposed on return, so a reader has to finish reading before it hands
        // back its result.
        return read(lua);
    }
}
