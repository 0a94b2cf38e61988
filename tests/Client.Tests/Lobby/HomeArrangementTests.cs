/*
 * Covers the saved arrangement of the home screen and the jukebox's search for the next piece. A
 * preset must come back from decoding and encoding unchanged, units missing from the army leave an
 * empty place, and unreadable text gives null. FindNeighbour takes a start index from 0 but
 * returns a piece number from 1, with 0 for none. Going back from the first of "oo-" gives 2 even
 * without wraps, while going forward past the last open piece needs wraps to reach 1.
 */
using System.Globalization;

namespace Veltrane.Client.Tests;

public sealed class HomeArrangementTests
{
    const string Preset =
        """BgInfo={bgID=9001,bgmID=3,{uid="1234567",type=2,size=1.5,face=2,X=-120.25,Y=1E-05,back=true,skinOption=1,},}""";

    [Fact]
    public void APresetIsReadAndWrittenAlikeInEveryLanguage()
    {
        // The army has to hold unit 1234567, as decoding clears the place of a unit that it cannot
        // find.
        var army = new ZVMArmyData { m_dicMyUnit = { [1234567] = new() { m_UnitUID = 1234567 } } };
        var before = CultureInfo.CurrentCulture;
        // A comma as the decimal separator would turn 1.5 into 1,5, and the comma already
        // separates the fields of the preset.
        CultureInfo.CurrentCulture = new("") { NumberFormat = { NumberDecimalSeparator = "," } };
        try
        {
            Assert.Equal(Preset, LobbyPresetText.EncodeBGInfo(LobbyPresetText.DecodeBGInfo(Preset, army)!));
        }
        finally
        {
            // The culture belongs to the thread, which goes on to run other tests.
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void ADismissedUnitLeavesItsPlaceEmpty()
    {
        var place = Assert.Single(LobbyPresetText.DecodeBGInfo(Preset, new())!.unitInfoList);
        // Uid, type and face are cleared for a unit that the empty army does not have, but the
        // size 1.5 of the place is kept.
        Assert.Equal((0, ZVM_UNIT_TYPE.NUT_INVALID, 0, 1.5f), (place.unitUid, place.unitType, place.unitFace, place.unitSize));
    }

    /// <summary>
    /// The rows are a text that breaks off, one with another name, one with the uid 'x' and one
    /// whose place has no uid.
    /// </summary>
    [Theory]
    [InlineData("BgInfo={")]
    [InlineData("Other={}")]
    [InlineData("BgInfo={{uid='x'}}")]
    [InlineData("BgInfo={{type=2}}")]
    public void AnUnreadablePresetIsNone(string text) => Assert.Null(LobbyPresetText.DecodeBGInfo(text, new()));

    // The pieces are numbered from 1; "o" is open, "-" locked.
    [Theory]
    [InlineData("o-o", 0, true, false, 3)]
    [InlineData("oo-", 1, true, false, 0)]
    [InlineData("oo-", 1, true, true, 1)]
    [InlineData("oo-", 0, false, false, 2)]
    [InlineData("---", 1, true, true, 0)]
    [InlineData("---", 1, false, false, 0)]
    public void TheJukeboxSkipsLockedPiecesAndGivesUp(string pieces, int start, bool forward, bool wraps, int expected) =>
        Assert.Equal(expected, ZVCUIJukeBox.FindNeighbour([.. pieces.Select((piece, i) => (i + 1, piece == 'o'))], start, forward, wraps));
}
