/*
 * Checks how contents versions are parsed and compared, and how region tags decide whether a data
 * row exists. The version manager and the script source are static, so tags are dropped before and
 * after each test, and the current version and the source are reset as well. Rows are written as
 * Lua text and go through Check, which opens them the way the manager reads them.
 */
namespace Veltrane.Model.Tests;

public sealed class ContentsVersionTests : IDisposable
{
    readonly LogLines _log = new();

    /// <summary>
    /// Tags that other code left in the static manager would change the answers, so each test
    /// begins without them.
    /// </summary>
    public ContentsVersionTests() => ZVMContentsVersionManager.Drop();

    public void Dispose()
    {
        ZVMContentsVersionManager.Drop();
        ZVMContentsVersionManager.CurrentVersion = null;
        // An empty set of scripts takes the place of the one a test has put in.
        ZVMLua.Source = new ScriptTexts();
        _log.Dispose();
    }

    /// <summary>
    /// The version may stand inside a longer text and use dashes, which come back as dots. It takes
    /// one digit, another number and a single small letter, so 12.1.a, 1.2.A and 1.2.ab give null.
    /// </summary>
    [Theory]
    [InlineData("1.2.a", "1.2.a")]
    [InlineData("version 1-2-a", "1.2.a")]
    [InlineData("1.2.A", null)]
    [InlineData("12.1.a", null)]
    [InlineData("1.2.ab", null)]
    [InlineData("", null)]
    public void A_version_is_found_in_a_text(string text, string? literal) =>
        Assert.Equal(literal, ZVMContentsVersion.Create(text)?.Literal);

    [Fact]
    public void Versions_compare_by_component()
    {
        ZVMContentsVersion[] ascending =
        [
            ZVMContentsVersion.MinValue,
            new(1, 2, 'a'),
            new(1, 2, 'b'),
            new(1, 3, 'a'),
            new(2, 0, 'a'),
            ZVMContentsVersion.MaxValue,
        ];
        // The list is reversed before it is sorted, so the expected order can only come from the
        // comparison itself.
        Assert.Equal(ascending, ascending.Reverse().Order());
        Assert.True(ascending[1] == ZVMContentsVersion.Create("1.2.a"));
        Assert.True(ascending[1] < ascending[2] && ascending[2] >= ascending[1]);
        ZVMContentsVersion? none = null;
        // Null sorts below every version, even below MinValue, and equals only null.
        Assert.True(none == null && none != ascending[1] && none < ascending[1] && none <= null && !(none > ascending[0]));
    }

    /// <summary>
    /// One matching tag is enough for the allow list, and upper and lower case differ. An entry
    /// that is not text keeps the JPN behind it from counting. One tag on the ignore list hides the
    /// row even if the same tag is allowed.
    /// </summary>
    [Theory]
    [InlineData("", "", true)]
    [InlineData("listContentsTagAllow={'KOR','JPN'}", "JPN", true)]
    [InlineData("listContentsTagAllow={'KOR','JPN'}", "CHN", false)]
    [InlineData("listContentsTagAllow={'KOR','JPN'}", "", false)]
    [InlineData("listContentsTagAllow={'KOR',{},'JPN'}", "JPN", false)]
    [InlineData("listContentsTagAllow={'kor'}", "KOR", false)]
    [InlineData("listContentsTagIgnore={'CHN'}", "CHN OPEN_TAG", false)]
    [InlineData("listContentsTagAllow={'CHN'},listContentsTagIgnore={'CHN'}", "CHN", false)]
    public void Rows_exist_under_their_tags(string row, string tags, bool expected)
    {
        foreach (var tag in tags.Split(' '))
        {
            ZVMContentsVersionManager.AddTag(tag);
        }

        Assert.Equal(expected, Check(row));
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_text_in_place_of_a_tag_list_is_reported_and_ignored()
    {
        // The wrong type is logged and then treated as if no list were given, so the row exists.
        // The start version is only logged as deprecated.
        Assert.True(Check("listContentsTagAllow='KOR', m_ContentsVersionStart='1.2.a'"));
        Assert.Equal(["[ContentsVersion] 데이터 포맷 오류. 리스트 타입이어야 함. keyName:listContentsTagAllow value:KOR"], _log.Errors);
        Assert.Equal(["[ContentsVersion] deprecated. start:1.2.a end:"], _log.Others);
    }

    [Fact]
    public void The_first_region_in_fixed_order_wins()
    {
        ZVMContentsVersionManager.AddTag("OPEN_TAG");
        // A tag that names no region leaves the country empty.
        Assert.Equal("", ZVMContentsVersionManager.GetCountryTag());
        // JPN is added first and KOR still wins, so the order of adding does not matter.
        ZVMContentsVersionManager.AddTag("JPN");
        ZVMContentsVersionManager.AddTag("KOR");
        Assert.Equal("KOR", ZVMContentsVersionManager.GetCountryTag());
        Assert.True(ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG));
        // A blank tag passes the validity check but makes HasTag throw.
        Assert.True(ZVMContentsVersionManager.CheckIfValid(" "));
        Assert.Throws<ArgumentException>(() => ZVMContentsVersionManager.HasTag(" "));
    }

    [Fact]
    public void The_data_names_the_default_version()
    {
        ZVMLua.Source = new ScriptTexts { ["LUA_CONTENTS_VERSION"] = "ContentsVersion = '1.2.a'" };
        ZVMContentsVersionManager.LoadDefaultVersion();
        Assert.Equal("version:1.2.a #tags:0", ZVMContentsVersionManager.Dump());

        // A value that cannot be parsed clears the version loaded before, so 1.2.a does not stay
        // in force.
        ZVMLua.Source = new ScriptTexts { ["LUA_CONTENTS_VERSION"] = "ContentsVersion = 'new'" };
        ZVMContentsVersionManager.LoadDefaultVersion();
        Assert.Null(ZVMContentsVersionManager.CurrentVersion);
        Assert.Equal(["[ContentsVersion] parsing version value failed:new"], _log.Errors);
    }

    /// <summary>
    /// The manager reads from the table that is open at the moment, so the row is wrapped in a
    /// named table and opened first.
    /// </summary>
    static bool Check(string row)
    {
        using var lua = new ZVMLua();
        lua.DoString($"row = {{ {row} }}");
        lua.OpenTable("row");
        return ZVMContentsVersionManager.CheckContentsVersion(lua);
    }
}
