using Veltrane.Bench;

// Each command prints a line a figure, "what: value unit, wanted limit", and makes the exit code 1 where one is missed.
var commands = new Dictionary<string, Func<string[], bool>>(StringComparer.OrdinalIgnoreCase)
{
    ["arena"] = ArenaCommand.Run,
    ["assets"] = AssetFigure.MeasureAll,
    ["balance"] = DungeonBalance.Run,
    ["battle"] = BattleBench.Run,
    ["codec"] = CodecCommand.Run,
    ["covered"] = ShownCommand.Covered,
    ["dive"] = DiveBench.Run,
    ["effects"] = EffectsBench.Run,
    ["fight"] = FightBench.Run,
    ["fuzz"] = FuzzCommand.Run,
    ["hunts"] = HuntBalance.Run,
    ["kills"] = KillsCommand.Run,
    ["left"] = ShownCommand.Left,
    ["lists"] = ListFigure.MeasureAll,
    ["model"] = ModelBench.Run,
    ["modes"] = ModesBalance.Run,
    ["monkey"] = MonkeyCommand.Run,
    ["office"] = OfficeBench.Run,
    ["old"] = ShownCommand.Old,
    ["opening"] = OpeningCommand.Run,
    ["proofs"] = ProofsCommand.Run,
    ["rules"] = RulesBench.Run,
    ["runs"] = RunsCommand.Run,
    ["screens"] = ScreensCommand.Run,
    ["server"] = ServerBench.Run,
    ["shake"] = ShakeCommand.Run,
    ["story"] = StoryCommand.Run,
    ["trims"] = TrimBalance.Run,
    ["ui"] = UiFigure.MeasureAll,
    ["visits"] = VisitsCommand.Run,
};

if (args.Length == 0 || !commands.TryGetValue(args[0], out var command))
{
    Console.Error.WriteLine($"usage: bench NAME [options], with NAME one of: {string.Join(", ", commands.Keys)}");
    return 2;
}

return command(args[1..]) ? 0 : 1;
