using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Three players go through the main story with only what the game gives, twenty companies each: ten leave too much to luck.
/// <c>story</c>, or <c>story 30</c>. With one of them, <c>story thinker 7</c>, it tells of each stage what it took the seventh.
/// <c>story new FOLDER</c> takes the real client through it, from a first start, and leaves the company there, for
/// <c>./play --player new --folder FOLDER --do "sign in; ..."</c>; <c>story rookie</c> begins behind the tutorials. The grower plays it then,
/// unless another is named before: <c>story thinker new</c>. A number behind the folder brings another company's luck.
/// </summary>
static class StoryCommand
{
    const int Companies = 20;
    const string ClientSeed = "7";

    public static bool Run(string[] arguments)
    {
        if (!Enum.TryParse<StoryPlayer>(arguments.FirstOrDefault(), ignoreCase: true, out var player) || int.TryParse(arguments[0], out _))
        {
            return arguments is [] or [_] && int.TryParse(arguments.FirstOrDefault($"{Companies}"), out var companies)
                ? Compare(companies)
                : ClientStory.Run(StoryPlayer.Grower, arguments[0], arguments.ElementAtOrDefault(1), SeedAt(2));
        }

        return arguments is [_, RoadOptions.NewPlayer or "rookie", ..]
            ? ClientStory.Run(player, arguments[1], arguments.ElementAtOrDefault(2), SeedAt(3))
            : StoryPlays.Run(player, arguments[1..]);

        int SeedAt(int place) => int.Parse(arguments.ElementAtOrDefault(place) ?? ClientSeed);
    }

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
