namespace Veltrane.Bench;

/// <summary>
/// Three players go through the main story with only what the game gives, ten companies each: <c>story</c>, or <c>story 30</c>. With one of
/// them, <c>story thinker 7</c>, it tells of each stage what it took the seventh.
/// <c>story new FOLDER</c> plays it through the real client from a first start, and leaves the company there, for
/// <c>./play --player new --folder FOLDER --do "sign in; ..."</c>; <c>story rookie</c> begins behind the tutorials.
/// </summary>
static class StoryCommand
{
    const int Companies = 10;

    public static bool Run(string[] arguments) =>
        arguments switch
        {
            [] => Compare(Companies),
            [var first, ..] when int.TryParse(first, out var companies) => Compare(companies),
            [var first, .. var rest] when Enum.TryParse<StoryPlayer>(first, ignoreCase: true, out var player) => StoryPlays.Run(
                player,
                rest
            ),
            _ => ClientStory.Run(arguments[0], arguments.ElementAtOrDefault(1)),
        };

    static bool Compare(int companies)
    {
        var players = Enum.GetValues<StoryPlayer>().Select(player => Task.Run(() => StoryPlays.Start(player, companies))).ToList();
        var table = new StoryTable(players[0].Result, players[1].Result, players[2].Result);
        var figures = new Figures();
        table.Print();
        table.Measure(figures);
        return figures.AllMet;
    }
}
