using System.Text.Json;

namespace Veltrane.Engine;

/// <summary>Settings in one JSON file. A damaged one counts as missing.</summary>
public sealed class JsonSettings : ISettings
{
    readonly string path;
    readonly Action<string, Action<FileStream>> write;
    Content content = new();

    /// <param name="write">Puts a file in its place, and the folder where there is none. A crash must leave the old file whole.</param>
    public JsonSettings(string path, Action<string, Action<FileStream>> write)
    {
        (this.path, this.write) = (path, write);
        Read();
    }

    public int GetInt(string key, int fallback = 0) => content.Ints.GetValueOrDefault(key, fallback);

    public float GetFloat(string key, float fallback = 0) => content.Floats.GetValueOrDefault(key, fallback);

    public string GetString(string key, string fallback = "") => content.Texts.GetValueOrDefault(key, fallback);

    public void SetInt(string key, int value)
    {
        Delete(key);
        content.Ints[key] = value;
    }

    /// <summary>Keeps the value; one that JSON cannot hold (infinity, no number) is refused with an error line.</summary>
    public void SetFloat(string key, float value)
    {
        if (!float.IsFinite(value))
        {
            EngineLog.Error($"The setting {key} cannot hold {value}");
            return;
        }

        Delete(key);
        content.Floats[key] = value;
    }

    public void SetString(string key, string value)
    {
        Delete(key);
        content.Texts[key] = value;
    }

    public bool Has(string key) => content.Ints.ContainsKey(key) || content.Floats.ContainsKey(key) || content.Texts.ContainsKey(key);

    public void Delete(string key)
    {
        content.Ints.Remove(key);
        content.Floats.Remove(key);
        content.Texts.Remove(key);
    }

    public void Save()
    {
        try
        {
            write(
                path,
                file =>
                {
                    JsonSerializer.Serialize(file, content);
                    file.Flush(flushToDisk: true);
                }
            );
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The settings were not saved: {fault.Message}");
        }
    }

    void Read()
    {
        if (!File.Exists(path))
        {
            return;
        }

        try
        {
            using var file = File.OpenRead(path);
            content = JsonSerializer.Deserialize<Content>(file) is { Ints: not null, Floats: not null, Texts: not null } read
                ? read
                : new Content();
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The settings in {path} cannot be read and start anew: {fault.Message}");
        }
    }

    /// <summary>Apart by type, so that a whole float does not come back as an int.</summary>
    sealed class Content
    {
        public Dictionary<string, int> Ints { get; init; } = [];

        public Dictionary<string, float> Floats { get; init; } = [];

        public Dictionary<string, string> Texts { get; init; } = [];
    }
}
