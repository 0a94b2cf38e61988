using Veltrane;

if (ProgramOptions.Parse(LauncherPassport.TakeFrom(args)) is not { } options)
{
    Console.Error.WriteLine(ProgramOptions.Usage);
    return 2;
}

var report = new StartReport(options.Folder);
AppDomain.CurrentDomain.UnhandledException += (_, fault) => report.Fail((Exception)fault.ExceptionObject);
try
{
    report.Note("starts");
    GameProcess.Begin(options);
    GameProcess.CompileAhead(options.Folder);
    using var run = new AttendedRun(options, report);
    return run.Play();
}
catch (Exception fault)
{
    report.Fail(fault);
    return 1;
}
