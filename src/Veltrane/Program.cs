using Veltrane;

if (ProgramOptions.Parse(LauncherPassport.TakeFrom(args)) is not { } options)
{
    Console.Error.WriteLine(ProgramOptions.Usage);
    return 2;
}

if (!GameProcess.CanBegin(options))
{
    return 1;
}

GameProcess.CompileAhead(options.Folder);
try
{
    using var run = new AttendedRun(options);
    return run.Play();
}
catch (Exception fault) when (fault is PlainFailure or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"FAILED {fault.Message}");
    return 1;
}
