using System.Security.Cryptography;

namespace Veltrane.Roads.Tests;

public sealed class RepetitionTests
{
    /// <summary>Four at once disturb each other as a loaded machine would.</summary>
    [Fact]
    public async Task A_battle_takes_the_same_course_in_every_run()
    {
        var runs = await Task.WhenAll(Enumerable.Range(0, 4).Select(static _ => OwnProcess.Try("veteran", static road => Fight(road))));
        Assert.All(runs, static run => Assert.True(run.ExitCode == 0, run.Said));
        Assert.StartsWith("course of ", Assert.Single(runs.Select(static run => run.Said).Distinct()));
    }

    /// <summary>Sums up what the server has told of each frame. The client guesses ahead, and not always the same.</summary>
    static void Fight(Road road)
    {
        var (course, packs) = (IncrementalHash.CreateHash(HashAlgorithmName.SHA256), 0);
        Connection.Received += (_, message) =>
        {
            if (message is ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
            {
                course.AppendData(message.ToBytes());
                packs++;
            }
        };
        road.StartDungeon("ZVM_DUNGEON_FISH_MARKET");
        for (var count = 0; count < 3; count++)
        {
            road.Deploy("35%,65%");
        }

        road.FightAutomatically();
        road.Frames(40);
        Console.Error.WriteLine($"course of {packs} packs: {Convert.ToHexString(course.GetHashAndReset())}");
    }
}
