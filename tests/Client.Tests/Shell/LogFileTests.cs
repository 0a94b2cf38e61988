namespace Veltrane.Client.Tests;

public sealed class LogFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public LogFileTests()
    {
        EngineLog.ToConsole = false;
        ZVCLogManager.SavePath = folder;
        ZVCLogManager.Init();
    }

    public void Dispose()
    {
        EngineLog.ToConsole = true;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Every_line_is_on_disk_once_and_in_its_colour()
    {
        ZVCLogManager.Init();
        EngineLog.Warning("first\nsecond");
        var lines = File.ReadAllLines(ZVCLogManager.GetCurrentOpenedLogs()[^1]);
        Assert.Equal(2, lines.Length);
        Assert.Matches(@"^<color=#FFE400FF>\[.+\] first</color>$", lines[0]);
        Assert.Equal("<color=#FFE400FF>second</color>", lines[1]);
    }

    [Fact]
    public void Many_threads_fill_files_of_a_thousand_lines()
    {
        Parallel.For(0, 2500, static i => EngineLog.Info($"line {i}"));
        var written = ZVCLogManager.GetCurrentOpenedLogs().TakeLast(3).Select(static path => File.ReadAllLines(path)).ToList();
        Assert.Equal([1000, 1000, 500], written.Select(static lines => lines.Length));
        Assert.Equal(
            2500,
            written
                .SelectMany(static lines => lines)
                .Select(static line => line[line.IndexOf("line", StringComparison.Ordinal)..])
                .Distinct()
                .Count()
        );
    }

    [Fact]
    public void Logs_that_nobody_has_opened_for_three_days_go()
    {
        var (old, recent) = (Make(TimeSpan.FromDays(3.1)), Make(TimeSpan.FromDays(2.9)));
        ZVCLogManager.Init();
        Assert.Equal((false, true), (File.Exists(old), File.Exists(recent)));
    }

    [Fact]
    public void A_fault_in_every_frame_does_not_fill_the_disk()
    {
        var first = ZVCLogManager.GetCurrentOpenedLogs()[0];
        for (var i = 0; i < 600; i++)
        {
            ZVCLogManager.CreateNewLogFile();
        }

        var kept = ZVCLogManager.GetCurrentOpenedLogs();
        Assert.Equal((500, first), (kept.Count, kept[0]));
        Assert.InRange(Directory.GetFiles(ZVCLogManager.GetLogSavePath()).Length, 1, 500);
    }

    string Make(TimeSpan age)
    {
        var path = Path.Combine(ZVCLogManager.GetLogSavePath(), $"Veltrane_{age.Ticks}_Log.TXT");
        File.WriteAllText(path, "");
        File.SetLastAccessTime(path, DateTime.Now - age);
        return path;
    }
}
