/*
 * Serves scripts from an in-memory dictionary as an IScriptSource. Texts are set through the
 * indexer; ReadAsset and HasAsset drop a "_c" ending from the asked name and look it up without
 * case. ReadAsset enciphers the bytes, because a source must return them as stored.
 */
using System.Text;

namespace Veltrane.Model;

/// <summary>Data scripts given as plain text by their plain name, whatever bundle is asked: for tests and tools.</summary>
public sealed class ScriptTexts : IScriptSource
{
    const string CompiledPostfix = "_c";

    readonly Dictionary<string, string> _texts = new(StringComparer.OrdinalIgnoreCase);

    public ScriptForm Form { get; init; } = new(Compiled: false, ConvertedNames: false);

    /// <summary>
    /// Set texts without the "_c" ending: the setter keeps names whole, while lookups strip it.
    /// </summary>
    public string this[string fileName]
    {
        set => _texts[fileName] = value;
    }

    public byte[]? ReadLooseFile(string path) => null;

    public byte[]? ReadAsset(string bundleName, string assetName)
    {
        if (!_texts.TryGetValue(PlainName(assetName), out var text))
        {
            return null;
        }

        // Each call makes a new array, so enciphering in place leaves the kept text intact.
        var bytes = Encoding.UTF8.GetBytes(text);
        Crypto2.Encrypt(bytes, bytes.Length);
        return bytes;
    }

    public bool HasAsset(string bundleName, string assetName) => _texts.ContainsKey(PlainName(assetName));

    static string PlainName(string assetName) =>
        assetName.EndsWith(CompiledPostfix, StringComparison.OrdinalIgnoreCase) ? assetName[..^CompiledPostfix.Length] : assetName;
}
