/*
 * Checks one CFilter, filled with a short list, both as a mask for texts and as a verdict on
 * names.
 */
namespace Veltrane.Client.Tests;

public sealed class WordFilterTests
{
    readonly CFilter filter = new();

    public WordFilterTests()
    {
        StringValidSet.Init();
        Array.ForEach(["bad", "BADGUY", ""], filter.AddFilterString);
    }

    /// <summary>
    /// The longest word wins, so "badguy" loses six letters, not three. Case is ignored, and dots
    /// between the letters are masked with them.
    /// </summary>
    [Theory]
    [InlineData("badguy!", "******!", false)]
    [InlineData("bad guy", "*** guy", false)]
    [InlineData("xBaDx", "x***x", false)]
    [InlineData(".b.a.d.", ".*****.", true)]
    [InlineData("Hello ba", "Hello ba", false)]
    [InlineData("bda", "bda", true)]
    public void Banned_words_are_masked_in_texts_and_refused_in_names(string text, string masked, bool isName)
    {
        Assert.Equal(masked, filter.Filter(text));
        Assert.Equal(isName, filter.CheckNickNameFilter(text));
    }
}
