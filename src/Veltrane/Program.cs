using System.Runtime;
using Veltrane;

if (ProgramOptions.Parse(LauncherPassport.TakeFrom(args)) is not { } options)
{
    Console.Error.WriteLine(ProgramOptions.Usage);
    return 2;
}

if (options.ListsSteps)
{
    foreach (var step in Step.All)
    {
        Console.WriteLine($"{step.Usage, -34} {step.Help}");
    }

    return 0;
}

if (!options.Headless && !RaylibPlatform.HasDisplay)
{
    Console.Error.WriteLine("There is no display. ./play brings a virtual one; --headless runs without.");
    return 1;
}

if (!options.IsUnattended || options.Timings)
{
    // Another core compiles what the last start needed, before it is asked for. Not for roads: many of them run at once.
    ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
    ProfileOptimization.StartProfile("start.profile");
}

if (options.IsForDevelopers)
{
    ZVCDefineManager.BeForDevelopers();
}

try
{
    return options.IsUnattended ? UnattendedRun.Play(options) : AttendedRun.Play(options);
}
catch (Exception fault) when (fault is RoadFailure or FileNotFoundException or DirectoryNotFoundException)
{
    Console.Error.WriteLine($"FAILED {fault.Message}");
    return 1;
}
