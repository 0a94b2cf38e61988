using System.Diagnostics;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Veltrane.Hosting;

/// <summary>The checkout that this program was built in: its content, its other programs and the folder they work in.</summary>
public static class Repository
{
    static readonly string Configuration = typeof(Repository).Assembly.GetCustomAttribute<AssemblyConfigurationAttribute>()!.Configuration;

    public static string Root { get; } = ContentFolder.FindRepository(AppContext.BaseDirectory);

    public static string Content => Path.Combine(Root, "content");

    public static string Packed => Path.Combine(Work, "packed");

    /// <summary>What this process has spent on packing; no part of the game's own start.</summary>
    public static TimeSpan PackingTime { get; private set; }

    public static string Work => Path.Combine(Root, ".play");

    /// <summary>Whoever starts many programs has it packed once, and they need not look whether anything has changed.</summary>
    public static bool IsPacked { get; set; }

    /// <summary>Packs the content where it or the packer has changed. Of several processes one does it, and the others wait.</summary>
    /// <returns>The packed folder.</returns>
    public static string Pack()
    {
        if (IsPacked)
        {
            return Packed;
        }

        using var turn = Lock(Path.Combine(Directory.CreateDirectory(Work).FullName, "packing"));
        var (stampFile, stamp) = (Path.Combine(Packed, ".sources"), Stamp());
        if (File.Exists(stampFile))
        {
            if (File.ReadAllText(stampFile) == stamp)
            {
                return Packed;
            }

            // A packer that is killed leaves half of its work behind.
            File.Delete(stampFile);
        }

        var watch = Stopwatch.StartNew();
        var start = Program("Packer", Content, Packed);
        start.RedirectStandardError = true;
        using var packer = Process.Start(start)!;
        // Or it would write on beside the next start's.
        using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => packer.Kill());
        var findings = packer.StandardError.ReadToEnd();
        packer.WaitForExit();
        if (packer.ExitCode != 0)
        {
            throw new PlainFailure($"the content has mistakes:\n{findings}");
        }

        File.WriteAllText(stampFile, stamp);
        PackingTime += watch.Elapsed;
        return Packed;
    }

    /// <summary>Another program of the same build, with its output to be read.</summary>
    internal static ProcessStartInfo Program(string project, params string[] arguments) =>
        new("dotnet", [Path.Combine(Binaries(project), $"Veltrane.{project}.dll"), .. arguments]) { RedirectStandardOutput = true };

    public static void Remove(string folder)
    {
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (IOException)
        {
            // Another road is deleting it, or a log is still open. A later road will clear up.
        }
    }

    static string Binaries(string project) => Path.Combine(Root, "src", project, "bin", Configuration, "net10.0");

    /// <summary>Asking the packer itself whether anything has changed takes a second.</summary>
    static string Stamp()
    {
        var files = new DirectoryInfo(Content)
            .EnumerateFileSystemInfos("*", SearchOption.AllDirectories)
            .Concat(new DirectoryInfo(Binaries("Packer")).EnumerateFiles("Veltrane.*.dll"));
        return $"{files.Aggregate(0L, static (sum, file) => unchecked(sum + file.LastWriteTimeUtc.Ticks))}";
    }

    static FileStream Lock(string path)
    {
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Task.Delay(100).Wait();
            }
        }
    }
}
