namespace Veltrane.Packer;

/// <summary>Gives the sources of data scripts, and notes which of those asked for do not exist.</summary>
sealed class NotingScripts : IScriptSource
{
    readonly ScriptTexts texts = new();
    readonly Dictionary<string, SourceFile> files = new(StringComparer.OrdinalIgnoreCase);

    public NotingScripts(IEnumerable<SourceFile> scripts)
    {
        foreach (var file in scripts)
        {
            files[file.Name] = file;
            texts[file.Name] = file.ReadText();
        }
    }

    public HashSet<string> Absent { get; } = new(StringComparer.OrdinalIgnoreCase);

    public HashSet<string> Read { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The one read last.</summary>
    public string? Last { get; private set; }

    /// <summary>False for a folder that holds something else than the game, with few of its tables or none.</summary>
    public bool AreOfAGame => Read.Count > Absent.Count;

    public ScriptForm Form => texts.Form;

    /// <summary>Adds a script that the packer has written itself.</summary>
    public string this[string name]
    {
        set => texts[name] = value;
    }

    public SourceFile? Find(string name) => files.GetValueOrDefault(name);

    public byte[]? ReadLooseFile(string path) => null;

    public byte[]? ReadAsset(string bundleName, string assetName)
    {
        var script = texts.ReadAsset(bundleName, assetName);
        var name = assetName.EndsWith("_c", StringComparison.OrdinalIgnoreCase) ? assetName[..^2] : assetName;
        (script is null ? Absent : Read).Add(name);
        Last = name;
        return script;
    }

    public bool HasAsset(string bundleName, string assetName) => texts.HasAsset(bundleName, assetName);
}
