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
    if ((options.IsPlain ? Seat.TakeFirst(options.Folder) : Seat.Take(options.Folder, options.Joins)) is not { } seat)
    {
        report.Note("It runs already, and has come to the front");
        Console.WriteLine("The game runs already: see its window. A second person joins it with --join.");
        return 0;
    }

    GameProcess.CompileAhead(seat.Folder);
    using var run = new AttendedRun(options, seat, report);
    return run.Play();
}
catch (Exception fault)
{
    report.Fail(fault);
    return 1;
}
