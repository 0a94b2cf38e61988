using Veltrane.Roads;

if (RoadCommand.Parse(LauncherPassport.TakeFrom(args)) is not { } command)
{
    Console.Error.WriteLine(RoadCommand.Usage);
    return 2;
}

if (command.ListsSteps)
{
    foreach (var step in Step.All)
    {
        Console.WriteLine($"{step.Usage, -34} {step.Help}");
    }

    return 0;
}

try
{
    GameProcess.Begin(command);
    if (command.Timings)
    {
        // Not for other roads: many of them run at once.
        GameProcess.CompileAhead(AppContext.BaseDirectory);
    }

    return UnattendedRun.Play(command);
}
catch (Exception fault) when (fault is PlainFailure or FileNotFoundException or DirectoryNotFoundException)
{
    Console.Error.WriteLine($"FAILED {fault.Message}");
    return 1;
}
