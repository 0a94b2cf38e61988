using System.Diagnostics;
using System.Globalization;
using Veltrane.Packer;

const string Usage = """
    usage: packer CONTENT OUT [--platform NAME]   packs what has changed in the folder CONTENT into OUT, as players download it
           packer CONTENT --check                 only looks for mistakes
           packer CONTENT --draw PNG ...          draws people: see tools/people
    """;

// What it writes is the same everywhere, and some calendars end before our tables do.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var watch = Stopwatch.StartNew();
switch (args)
{
    case [var content, "--check"]:
        return Check(content);
    case [var content, "--draw", var file, "--moving", var name, .. var movements]:
        new ProofSheet(content).DrawMovements(name, movements, file);
        return 0;
    case [var content, "--draw", var file, "--together", .. var names]:
        new ProofSheet(content).DrawTogether(names.Length > 0 ? names : [.. new Cast(content).Names], file);
        return 0;
    case [var content, "--draw", var file, .. var names] when names.Length > 0:
        new ProofSheet(content).DrawClosely(names, file);
        return 0;
    case [var content, var target, "--platform", var platform]:
        return Pack(content, target, platform);
    case [var content, var target]:
        return Pack(content, target, Utility.GetPlatformName());
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

static int Check(string folder)
{
    var content = new CheckedContent(ContentTree.Read(folder));
    var sources = Path.GetRelativePath(".", Path.Combine(folder, "..", "src"));
    var findings = ContentCheck.Run(content);
    // A table that cannot be read would leave the code without a hundred things, and these would hide the mistake itself.
    return Report(findings.Count > 0 || !Directory.Exists(sources) ? findings : CodeCheck.Run(content, sources));
}

int Pack(string content, string target, string platform)
{
    var result = new ContentPacker(content, target, platform).Pack();
    if (Report(result.Findings) != 0)
    {
        return 1;
    }

    Console.WriteLine($"{result.Folder}: {result.Written} of {result.Files} files written in {watch.Elapsed.TotalSeconds:0.0} s");
    return 0;
}

static int Report(IReadOnlyList<Finding> findings)
{
    foreach (var finding in findings)
    {
        Console.Error.WriteLine(finding);
    }

    return findings.Count > 0 ? 1 : 0;
}
