namespace Veltrane.Roads.Tests;

/// <summary>A check that has gone blind would let every road pass.</summary>
public sealed class ChecksTests
{
    [Fact]
    public async Task Faults_end_a_step_and_a_record_that_differs_ends_the_road()
    {
        var (exitCode, said) = await OwnProcess.Try(
            "hoarder",
            static road =>
            {
                Fails(road, "No Define String", static _ => ZVCStringTable.GetString("SI_" + "NOBODY_WROTE_THIS"));
                Fails(road, "NO_SUCH_PICTURE", static _ => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("kit", "NO_SUCH_PICTURE"));
                Fails(road, "NO_SUCH_LAYOUT", static _ => ZVCAssetResourceManager.OpenInstance<SceneObject>("kit", "NO_SUCH_LAYOUT"));
                road.Press(Key.Escape);
                Fails(road, "is covered by", static road => road.Click("Menu"));
                road.Press(Key.Escape);
                road.User.m_InventoryData.AddItemMisc(ZVMMain.IMI_CREDIT, 1, 0);
            }
        );

        Assert.Equal(1, exitCode);
        Assert.True(said.Contains("differs from a fresh sign-in in 1 places") && said.Contains("m_ItemMiscData[1]"), said);
    }

    [Fact]
    public async Task A_request_that_nobody_answers_ends_the_road()
    {
        var (exitCode, said) = await OwnProcess.Try(
            "rookie",
            static road => road.Game.GetConnectGame().RawSend(new ZVMPacket_HEART_BIT_ACK())
        );

        Assert.Equal(1, exitCode);
        Assert.Contains("nobody answers", said);
    }

    [Fact]
    public async Task A_road_that_ends_with_another_account_fails_and_says_how_to_accept_it()
    {
        var file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "gift.road");
        await File.WriteAllTextAsync(file, "server give RT_MISC 1 5; sign in again", TestContext.Current.CancellationToken);
        await File.WriteAllTextAsync(Path.ChangeExtension(file, ".account"), "ITEM_CREDIT +4", TestContext.Current.CancellationToken);

        var (exitCode, said) = await OwnProcess.TryFile(file);

        Assert.Equal(1, exitCode);
        Assert.True(said.Contains("- ITEM_CREDIT +4\n  + ITEM_CREDIT +5\n") && said.Contains("tools/accept gift"), said);
    }

    [Theory]
    [InlineData("wait 1\nclik Mail", "road:2 \"clik Mail\": there is no such step")]
    [InlineData("move clock 5 # no unit", "it is written: move clock SPAN")]
    [InlineData("drag \"A; B\"", "it is written: drag THING TARGET")]
    [InlineData("list; player veteran", "the player is named first")]
    public void Mistakes_are_told_before_the_game_starts(string text, string told) =>
        Assert.Contains(told, Assert.Throws<RoadFailure>(() => new RoadScript().Add(text, "road")).Message);

    static void Fails(Road road, string told, Action<Road> fault)
    {
        var failure = Assert.Throws<RoadFailure>(() =>
        {
            fault(road);
            road.Frame();
        });
        Assert.Contains(told, failure.Message);
    }
}
