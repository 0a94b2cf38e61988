namespace Veltrane.Model;

/// <summary>
/// Where data scripts come from: the client reads the download folder and asset bundles, a server its packed
/// folder. All bytes are as stored: scripts are enciphered with <see cref="Crypto2"/>. The reader may change those of
/// loose files, not those of assets.
/// </summary>
public interface IScriptSource
{
    ScriptForm Form => ScriptForm.Packed;

    /// <summary>A loose file below the folder for extra downloads, such as "AB_SCRIPT/NAME_C.bytes", or null.</summary>
    byte[]? ReadLooseFile(string path);

    /// <summary>A text asset of a bundle, or null. Source and reader compare names without case.</summary>
    byte[]? ReadAsset(string bundleName, string assetName);

    /// <summary>Whether a loaded bundle holds the asset.</summary>
    bool HasAsset(string bundleName, string assetName);
}
