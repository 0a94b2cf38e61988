using Veltrane.Bench;

// Each command prints a line a figure, "what: value unit, wanted limit", and makes the exit code 1 where one is missed.
// The class of each tells its options.
var commands = new Dictionary<string, (Func<string[], bool> Run, string About)>(StringComparer.OrdinalIgnoreCase)
{
    // Balance: for whoever changes the numbers of a fight.
    ["balance"] = (DungeonBalance.Run, "who wins the story's dungeons at which level; with a word, squads, medals, the arena, one dungeon"),
    ["hunts"] = (HuntBalance.Run, "the Great Hunt's bosses, for squads of the advised power"),
    ["modes"] = (ModesBalance.Run, "the battles of the other modes, for the company that has got there"),
    ["opening"] = (OpeningCommand.Run, "how long the opening takes a newcomer, also when it is broken off everywhere"),
    ["raids"] = (
        RaidBalance.Run,
        "the raids that a company's cities find, for the squads that 'story grower --told 10 FILE' has left: raids FILE"
    ),
    ["story"] = (StoryCommand.Run, "three players go through the whole story: victories, evenings, medals"),
    ["trims"] = (TrimBalance.Run, "every trim over its levels, for squads of the advised power"),
    // Random and damaged input: for whoever looks for faults.
    ["fuzz"] = (FuzzCommand.Run, "damaged frames against the receiving side"),
    ["kills"] = (KillsCommand.Run, "a download that is killed at random moments, and its next start"),
    ["monkey"] = (MonkeyCommand.Run, "random play from a seed, as any player or on any road"),
    ["shake"] = (ShakeCommand.Run, "the monkey everywhere, and which screens it has not seen"),
    // What is shown: checks along the roads.
    ["covered"] = (ShownCommand.Covered, "whether views that were covered for a moment are right again"),
    ["left"] = (ShownCommand.Left, "whether views that were left and opened again show the same"),
    ["old"] = (ShownCommand.Old, "whether views that stay open overnight show the new day"),
    ["proofs"] = (ProofsCommand.Run, "texts that do not fit, in both languages and three shapes of the window"),
    // Speed and memory.
    ["arena"] = (ArenaCommand.Run, "the arena: lobby, rankings, replays, memory over many matches"),
    ["assets"] = (AssetFigure.MeasureAll, "loading and unpacking of bundles, pictures and sounds"),
    ["battle"] = (BattleBench.Run, "the battle's rules alone, in duels and crowds"),
    ["codec"] = (CodecCommand.Run, "messages: their size, and how fast they are written and read"),
    ["dive"] = (DiveBench.Run, "the board of the longest dive"),
    ["effects"] = (EffectsBench.Run, "hits and blasts on the screen"),
    ["fight"] = (FightBench.Run, "the battle on the screen: frames, memory, drawing"),
    ["lists"] = (ListFigure.MeasureAll, "sorting and filtering of full lists"),
    ["model"] = (ModelBench.Run, "loading of the largest tables, and look-ups in them"),
    ["office"] = (OfficeBench.Run, "a crowded room of the office"),
    ["rules"] = (RulesBench.Run, "what has to be reckoned before a battle can begin"),
    ["runs"] = (RunsCommand.Run, "memory over many maps and races"),
    ["screens"] = (ScreensCommand.Run, "the frames of every screen along the roads, without drawing"),
    ["server"] = (ServerBench.Run, "how long others wait while the local server does slow things"),
    ["ui"] = (UiFigure.MeasureAll, "layout, texts and events of the canvas"),
    ["visits"] = (VisitsCommand.Run, "memory over many visits of the large screens"),
};

if (args.Length == 0 || !commands.TryGetValue(args[0], out var command))
{
    Console.Error.WriteLine("usage: bench NAME [options], with NAME one of:");
    foreach (var (name, (_, about)) in commands)
    {
        Console.Error.WriteLine($"  {name, -9}{about}");
    }

    return 2;
}

try
{
    return command.Run(args[1..]) ? 0 : 1;
}
catch (WrongArgument wrong)
{
    Console.Error.WriteLine($"{args[0]}: {wrong.Message}");
    return 2;
}
