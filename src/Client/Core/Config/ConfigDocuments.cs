/*
 * Reads, downloads and stores the JSON documents of the configuration. The usual path is to Read
 * the address file, pass it to Fetch, which saves the downloaded text at ConfigPath, and then Read
 * that path. A missing file or unusable JSON comes back as null and a failed download as false, so
 * callers must check both. The extension methods return empty values for absent keys instead of
 * failing.
 */
using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

/// <summary>The JSON documents that tell a new program where its servers are.</summary>
static class ConfigDocuments
{
    public const string AddressFile = "VTConfigServerAddress.txt";
    public const string ConfigFile = "VTConfig.txt";

    /// <summary>
    /// Ten requests with a second between them, so nine pauses at most.
    /// </summary>
    const int StubbornTries = 10;

    public static string AddressPath =>
        Path.Combine(BuiltInAssets.Folder, ZVCDefineManager.DEFINE_TL_GB ? AddressFile.ToLowerInvariant() : AddressFile);

    public static string ConfigPath => AssetBundleManager.GetStreamingAssetsPath() + ConfigFile;

    /// <summary>None where there is no such file, or it holds something else.</summary>
    public static JsonObject? Read(string path)
    {
        if (!ZVCPatchUtility.IsFileExists(path))
        {
            return null;
        }

        using var reader = new StreamReader(ZVCPatchUtility.Open(path));
        return Parse(reader.ReadToEnd());
    }

    public static JsonObject? Parse(string text)
    {
        try
        {
            // Valid JSON that is no object, such as a bare list, becomes null through the cast;
            // only malformed text gets to the catch.
            return JsonNode.Parse(text) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>For routines: fetches the document that the file names.</summary>
    public static IEnumerator Fetch(JsonObject addressFile, bool isStubborn, Action<bool> onEnd)
    {
        for (var triesLeft = isStubborn ? StubbornTries : 1; triesLeft > 0; triesLeft--)
        {
            using var request = WebRequest.Text(addressFile.TextOf("address"));
            yield return request;
            if (request.IsSuccess)
            {
                // Saved before the callback, so that the caller can read the file as soon as it
                // hears of the success.
                Save(request.Body);
                onEnd(true);
                yield break;
            }

            Log.Error(request.Error);
            if (triesLeft > 1)
            {
                yield return Wait.RealSeconds(1);
            }
        }

        onEnd(false);
    }

    /// <summary>Keeps the downloaded document for whoever reads it later in this run.</summary>
    static void Save(string text)
    {
        WholeFile.Write(ConfigPath, stream => stream.Write(System.Text.Encoding.UTF8.GetBytes(text)));
        Log.Debug("Download saved to: " + ConfigPath);
    }

    extension(JsonObject document)
    {
        // A number comes back as its digits, 22000 as "22000"; a missing key, a null, a list or an
        // object gives "".
        public string TextOf(string key) => (document[key] as JsonValue)?.ToString() ?? "";

        public IEnumerable<string> TextsOf(string key) => (document[key] as JsonArray)?.Select(static text => text?.ToString() ?? "") ?? [];
    }
}
