using System.Text.Json;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

/// <summary>The JSON documents that tell a new program where its servers are.</summary>
static class ConfigDocuments
{
    public const string AddressFile = "VTConfigServerAddress.txt";
    public const string ConfigFile = "VTConfig.txt";

    public static string AddressPath => Path.Combine(
        BuiltInAssets.Folder, ZVCDefineManager.DEFINE_TL_GB ? AddressFile.ToLowerInvariant() : AddressFile);

    public static string ConfigPath => AssetBundleManager.GetStreamingAssetsPath() + ConfigFile;

    /// <summary>None where there is no such file, or it holds something else.</summary>
    public static JsonObject? Read(string path)
    {
        if (!ZVCPatchUtility.IsFileExists(path))
            return null;

        using var reader = new StreamReader(ZVCPatchUtility.Open(path));
        return Parse(reader.ReadToEnd());
    }

    public static JsonObject? Parse(string text)
    {
        try
        {
            return JsonNode.Parse(text) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Keeps the downloaded document for whoever reads it later in this run.</summary>
    public static void Save(string text)
    {
        WholeFile.Write(ConfigPath, stream => stream.Write(System.Text.Encoding.UTF8.GetBytes(text)));
        Log.Debug("Download saved to: " + ConfigPath);
    }

    extension(JsonObject document)
    {
        public string TextOf(string key) => (document[key] as JsonValue)?.ToString() ?? "";

        public IEnumerable<string> TextsOf(string key) => (document[key] as JsonArray)?.Select(static text => text?.ToString() ?? "") ?? [];
    }
}
