/*
 * Pins how ZVCStringTable turns a key into text, and how server messages and countdowns are built
 * on it. The constructor fills the static table with three English entries for each case, and
 * Dispose empties it.
 */
namespace Veltrane.Client.Tests;

public sealed class StringTableTests : IDisposable
{
    public StringTableTests()
    {
        ZVCStringTable.Clear();
        // The language is set before the entries, since strings of another language do not take
        // effect.
        ZVCStringTable.SetNationalCode(ZVM_NATIONAL_CODE.NNC_ENG);
        Add("SHIP", "the ship");
        Add("SOLD", "{0} was sold for {1}");
        Add("PRICE", "{0:N0} credits");
    }

    public void Dispose() => ZVCStringTable.Clear();

    /// <summary>
    /// An argument that is itself a key is replaced by its text: SHIP becomes "the ship", while 42
    /// stays. 10000 has to be read as a number for N0 to group it.
    /// </summary>
    [Theory]
    [InlineData("SHIP", "the ship")]
    [InlineData("NOBODY", "NOBODY")]
    [InlineData(null, "")]
    [InlineData("SOLD@@SHIP@@42", "the ship was sold for 42")]
    [InlineData("SOLD@@a@@", "a was sold for ")]
    [InlineData("PRICE@@10000", "10,000 credits")]
    public void A_key_gives_its_text_with_what_follows_filled_in(string? key, string text) =>
        Assert.Equal(text, ZVCStringTable.GetString(key));

    [Fact]
    public void Strings_of_other_languages_and_duplicates_change_nothing()
    {
        ZVCStringTable.AddString(ZVM_NATIONAL_CODE.NNC_KOREA, "SHIP", "배", true);
        Add("SHIP", "another");
        Assert.Equal("the ship", ZVCStringTable.GetString("SHIP"));

        // The last argument decides about a duplicate: false keeps the first text, true replaces
        // it.
        ZVCStringTable.AddString(ZVM_NATIONAL_CODE.NNC_ENG, "SHIP", "another", true);
        Assert.Equal("another", ZVCStringTable.GetString("SHIP"));
    }

    /// <summary>
    /// Unlike in GetString, SHIP stays as sent. Too few arguments or an id that cannot be resolved
    /// empty the whole text.
    /// </summary>
    [Theory]
    [InlineData("SOLD@@SHIP@@9", "SHIP was sold for 9")]
    [InlineData("SOLD@@SHIP", "")]
    [InlineData("SOLD@@<MiscId>x@@9", "")]
    [InlineData("SOLD@@<MoldId>999999@@9", "")]
    public void A_text_from_the_server_is_whole_or_empty(string sent, string text) =>
        Assert.Equal(text, ZVCServerStringFormatter.TranslateServerFormattedString(sent));

    /// <summary>
    /// 50 hours are 2 days and 2 hours, so a third word adds "0 min".
    /// </summary>
    [Theory]
    [InlineData(50 * 3600, 3, "2 d 2 h 0 min")]
    [InlineData(86400, 1, "1 d")]
    [InlineData(59, 2, "59 s")]
    [InlineData(0, 2, "over")]
    public void A_countdown_shows_its_largest_units(int seconds, int words, string text)
    {
        foreach (var (unit, word) in new[] { ("DAYS", "d"), ("HOURS", "h"), ("MINUTES", "min"), ("SECONDS", "s") })
        {
            Add("SI_DP_REMAIN_TIME_STRING_" + unit, "{0} " + word);
        }

        Add("SI_DP_QUIT", "over");
        Assert.Equal(text, ZVCUtilString.GetRemainTimeString(TimeSpan.FromSeconds(seconds), words));
    }

    static void Add(string key, string text) => ZVCStringTable.AddString(ZVM_NATIONAL_CODE.NNC_ENG, key, text, false);
}
