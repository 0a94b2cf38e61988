using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veltrane.Packer;

/// <summary>What the last run has seen and written, so that the next one does only what has changed.</summary>
public sealed class PackState
{
    /// <summary>A sample of every packed form: another packer, another stamp, and everything is packed anew.</summary>
    public string Stamp { get; set; } = "";

    /// <summary>The code that has read the layouts for a try: another one may find other mistakes.</summary>
    public string CheckedBy { get; set; } = "";

    /// <summary>The version folder that the files lie in.</summary>
    public string Version { get; set; } = "";

    public Dictionary<string, SeenSource> Sources { get; set; } = [];

    public Dictionary<string, WrittenFile> Files { get; set; } = [];

    public static PackState Load(string path, string stamp)
    {
        try
        {
            if (
                File.Exists(path)
                && JsonSerializer.Deserialize(File.ReadAllBytes(path), PackStateJson.Default.PackState) is { } state
                && state.Stamp == stamp
            )
            {
                return state;
            }
        }
        catch (JsonException)
        {
            // Without a readable state, everything is packed anew.
        }

        return new PackState { Stamp = stamp };
    }

    public void Save(string path) => WholeFile.Write(path, file => JsonSerializer.Serialize(file, this, PackStateJson.Default.PackState));

    public sealed record SeenSource(long Length, long Changed, SourceFacts Facts);

    public sealed record WrittenFile(string Key, string Hash, long Size);
}

[JsonSerializable(typeof(PackState))]
sealed partial class PackStateJson : JsonSerializerContext;
