using System.Diagnostics;
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Plays the game's opening as a newcomer does. Plain, it tells how long that takes who reads every line. With <c>close</c>, <c>server</c> or
/// <c>connection</c> each thing that the newcomer meets is broken off so once: by closing the game, killing the server, or cutting the line.
/// He has to get to the end all the same.
/// </summary>
static class OpeningCommand
{
    const float MostMinutes = 12;
    const float HalfHour = 30 * 60;
    const int MostStarts = 300;
    const string OneStart = "--start";

    public static bool Run(string[] arguments) =>
        arguments switch
        {
            [] => Measure(),
            ["close"] => CloseEverywhere(RoadFolder.New()),
            ["close", var folder] => CloseEverywhere(folder),
            [OneStart, var folder] => PlayUntilClosed(folder),
            ["server"] => BreakOff(SessionSteps.RestartServer),
            ["connection"] => BreakOff(SessionSteps.CutConnection),
            _ => throw new WrongArgument("only close, close FOLDER, server or connection may follow."),
        };

    static bool Measure()
    {
        var (figures, seconds, before, met) = (new Figures(), 0f, 0f, "the first scene");
        var (opening, lastFight, pause, defeats) = (0f, 0f, 0f, 0);
        var code = Play(
            null,
            road =>
            {
                var newcomer = new Newcomer(road, isHurried: false);
                road.FrameEnded += () =>
                {
                    seconds += Road.IsBusy ? 0 : road.FrameTime;
                    if (newcomer.IsFighting)
                    {
                        (pause, lastFight) = (Math.Max(pause, seconds - lastFight), seconds);
                    }
                };
                newcomer.Meets += now =>
                {
                    Figures.Say($"{before / 60:0.00} min, {seconds - before:0} s", met);
                    if (newcomer.Outcome is { } outcome)
                    {
                        Figures.Say("  a battle", outcome);
                        defeats += newcomer.HasLost ? 1 : 0;
                    }

                    (before, met) = (seconds, now);
                };
                newcomer.Play();
                opening = seconds;
                newcomer.PlayOn(() => seconds > HalfHour);
            }
        );
        figures.AtMost("the opening, with every line read", opening / 60, "minutes", MostMinutes);
        figures.AtMost("the longest time between two fights of the first half hour", pause / 60, "minutes", 2);
        figures.AtLeast("battles lost in it", defeats, "", 1);
        return code == 0 && figures.AllMet;
    }

    static bool BreakOff(Action<Road> cause) => PlayHurriedly(null, [], (road, _) => cause(road));

    /// <param name="known">What has been met before.</param>
    /// <param name="onNew">At everything else.</param>
    static bool PlayHurriedly(string? folder, HashSet<string> known, Action<Road, string> onNew)
    {
        var code = Play(
            folder,
            road =>
            {
                var newcomer = new Newcomer(road, isHurried: true);
                newcomer.Guesses += static place => Figures.Say("  nobody leads on from", place);
                newcomer.Meets += now =>
                {
                    var isNew = known.Add(now);
                    Figures.Say(isNew ? "broken off at" : "  again", now);
                    if (isNew)
                    {
                        onNew(road, now);
                    }
                };
                newcomer.Play();
            }
        );
        return code == 0;
    }

    /// <summary>Each start is a process of its own, as for a player.</summary>
    /// <param name="folder">That of an earlier run goes on with it.</param>
    static bool CloseEverywhere(string folder)
    {
        for (var starts = 0; starts < MostStarts; starts++)
        {
            using var game = Process.Start(Environment.ProcessPath!, ["opening", OneStart, folder]);
            game.WaitForExit();
            if (game.ExitCode != 0)
            {
                Figures.Say("it stands in", folder);
                return false;
            }

            if (File.Exists(EndMark(folder)))
            {
                Figures.Say("the end is reached after starts", $"{starts + 1}");
                Repository.Remove(folder);
                return true;
            }
        }

        return false;
    }

    static bool PlayUntilClosed(string folder)
    {
        var (file, isClosed) = (Path.Combine(folder, "met"), false);
        var isSound = PlayHurriedly(folder, File.Exists(file) ? [.. File.ReadLines(file)] : [], Close);
        if (isSound && !isClosed)
        {
            File.WriteAllText(EndMark(folder), "");
        }

        return isSound;

        void Close(Road road, string met)
        {
            File.AppendAllLines(file, [met]);
            isClosed = true;
            App.Quit();
        }
    }

    static string EndMark(string folder) => Path.Combine(folder, "end");

    static int Play(string? folder, Action<Road> steps) =>
        Road.Play(
            new RoadOptions { Player = RoadOptions.NewPlayer, Folder = folder },
            road =>
            {
                (road.WatchesCutscenes, road.Patience) = (true, 60);
                road.SignIn();
                steps(road);
            }
        );
}
