/*
 * Checks how ZVMLua turns Lua values into .NET numbers, texts, lists, enumerations and dates. Each
 * test runs a short script in its own ZVMLua, reads the globals or the fields of an opened table,
 * and then compares the collected log lines. The log matters as much as the values, because some
 * refusals are silent and others must be reported. An opened table stays the place where keys are
 * looked up until it is closed.
 */
namespace Veltrane.Model.Tests;

public sealed class ZVMLuaReadingTests : IDisposable
{
    /// <summary>
    /// The underlying type is short, so the readers must cope with enumerations that are not based
    /// on int.
    /// </summary>
    enum Colour : short
    {
        Red = 1,
        Green = 2,
    }

    readonly LogLines _log = new();
    readonly ZVMLua _lua = new();

    public void Dispose()
    {
        _lua.Dispose();
        _log.Dispose();
    }

    /// <summary>
    /// 9007199254740993 is 2^53 + 1, which a double cannot hold, so it arrives whole only if it is
    /// never turned into one. The last two rows are values that must be refused.
    /// </summary>
    [Theory]
    [InlineData("'12'", 12L)]
    [InlineData("2.9", 2L)]
    [InlineData("-2.9", -2L)]
    [InlineData("'1.5'", 1L)]
    [InlineData("4294967297", 4294967297)]
    [InlineData("9007199254740993", 9007199254740993)]
    [InlineData("true", null)]
    [InlineData("nil", null)]
    public void Integers_are_rounded_toward_zero_and_narrowed(string value, long? expected)
    {
        _lua.DoString($"v = {value}");
        var number = -1L;
        Assert.Equal(expected is not null, _lua.GetData("v", ref number));
        // After a refusal the ref argument must still hold the -1 it came with.
        Assert.Equal(expected ?? -1, number);
        // Narrowing keeps the low 32 bits: 4294967297 is 2^32 + 1 and becomes 1. A refused value
        // gives the fallback 7.
        Assert.Equal((int)(expected ?? 7), _lua.GetInt32("v", 7));
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void Texts_and_booleans_accept_only_their_kind()
    {
        _lua.DoString("t = { a = 7, b = '한글', c = 1.5, d = 'abc', e = true, f = 1 }");
        using (_lua.OpenTable("t", "no t"))
        {
            var text = "";
            Assert.True(_lua.GetData("a", ref text));
            Assert.Equal("7", text);
            Assert.True(_lua.GetData("c", ref text));
            Assert.Equal("1.5", text);
            Assert.Equal(("7", "한글", "", ""), (_lua.GetText("a"), _lua.GetText("b"), _lua.GetText("e"), _lua.GetText("none")));
            Assert.Equal("한글", _lua.GetString("b"));
            // Asks for the same string object, not just an equal one, so a repeated read must not
            // build a new text.
            Assert.Same(_lua.GetString("b"), _lua.GetString("b"));
            Assert.True(_lua.GetBoolean("e"));
            // The number 1 is not taken for true: the call fails and hands out its fallback.
            Assert.False(_lua.GetData("f", out var flag, true));
            Assert.True(flag);
            Assert.Empty(_log.Errors);

            // GetString refuses the number that GetText and GetData turned into "7" above, and
            // unlike them it logs the failure.
            Assert.Null(_lua.GetString("a"));
            Assert.Equal(0, _lua.GetInt32("d"));
        }

        Assert.Equal(
            ["get lua value failed. keyName:a filename: t", "WrongType: d filename: t", "get lua value failed. keyName:d filename: t"],
            _log.Errors
        );
        // The using block has already closed t, so there is no table left to close.
        Assert.False(_lua.CloseTable());
    }

    [Fact]
    public void Lists_end_at_the_first_gap_or_foreign_element()
    {
        _lua.DoString("a = {1, 2, nil, 4} b = {1, 'x', 3} c = {'Red', 'Green', 5} d = {'x', 1}");
        Assert.True(_lua.GetDataList("a", out List<int> numbers));
        Assert.Equal([1, 2], numbers);
        // The 'x' ends the list with a log line that names its index 2, and the 3 behind it is not
        // read. The call still succeeds with what came before.
        Assert.True(_lua.GetDataList("b", out numbers));
        Assert.Equal([1], numbers);
        Assert.Equal(["WrongType: 2 filename: b"], _log.Errors);
        Assert.False(_lua.GetDataList("none", out numbers));
        Assert.Empty(numbers);
        Assert.True(_lua.GetDataList("d", out List<string> texts));
        Assert.Equal(["x", "1"], texts);
        // With bClearList off, the Green already in the list stays in front of the two that are
        // read.
        var colours = new List<Colour> { Colour.Green };
        Assert.True(_lua.GetDataListEnum("c", colours, bClearList: false));
        Assert.Equal([Colour.Green, Colour.Red, Colour.Green], colours);
    }

    [Fact]
    public void Enumerations_are_read_by_their_exact_name()
    {
        _lua.DoString("a = 'Green' b = 'green' c = 2 d = {'Red', 'nix'}");
        Assert.True(_lua.GetData("a", out Colour colour));
        Assert.Equal(Colour.Green, colour);
        Assert.False(_lua.GetData("b", out colour));
        // A number is refused even where it equals a member's value, and without a log line, as
        // the full list of errors below shows.
        Assert.False(_lua.GetData("c", out colour));
        Assert.Equal(Colour.Red, _lua.GetEnum("c", Colour.Red));
        Assert.True(_lua.OpenTable("d"));
        Assert.True(_lua.GetExplicitEnum(1, out Colour? member));
        Assert.Equal(Colour.Red, member);
        Assert.False(_lua.GetExplicitEnum(2, out member));
        Assert.Null(member);
        Assert.Equal(
            [
                "[Colour] undefined type. key:b value:green filename:",
                "GetStringToEnum Fail. enumType:Colour data:nix message:no such member filename: d",
            ],
            _log.Errors
        );
    }

    [Fact]
    public void Dates_do_not_depend_on_the_players_culture()
    {
        // The Thai culture counts years in the Buddhist calendar, so parsing with it would not
        // take 2023 for the year 2023.
        var before = Thread.CurrentThread.CurrentCulture;
        Thread.CurrentThread.CurrentCulture = new("th-TH");
        try
        {
            _lua.DoString("a = '2023-05-07 13:04' b = 2.5 c = 'soon' d = '1.02:30:00' e = 1e300");
            Assert.Equal(new(2023, 5, 7, 13, 4, 0), _lua.GetDateTime("a"));
            // A number counts days from 30 December 1899: 2 gives 1 January 1900 and .5 gives
            // noon.
            Assert.Equal(new(1900, 1, 1, 12, 0, 0), _lua.GetDateTime("b"));
            Assert.Equal(new(26, 30, 0), _lua.GetTimeSpan("d"));
            Assert.Empty(_log.Errors);
            Assert.Equal(ServiceTime.Forever, _lua.GetDateTime("c", ServiceTime.Forever));
            // 1e300 days lie far outside the range of DateTime, so the fallback must come back
            // instead of an exception.
            Assert.Equal(ServiceTime.Forever, _lua.GetDateTime("e", ServiceTime.Forever));
            Assert.Equal(2, _log.Errors.Count);
        }
        finally
        {
            Thread.CurrentThread.CurrentCulture = before;
        }
    }
}
