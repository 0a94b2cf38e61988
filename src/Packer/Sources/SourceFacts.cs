using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>What has to be known of a source without reading it again.</summary>
/// <param name="Format">The extension, and for XML the root element.</param>
/// <param name="Names">The assets that a layout or material names as "bundle@ASSET".</param>
public sealed partial record SourceFacts(string Digest, string Format, string[] Names)
{
    public static readonly SourceFacts None = new("", "", []);

    public IEnumerable<string> NeededBundles => Names.Select(static name => name[..name.IndexOf('@')]);

    public static SourceFacts Of(SourceFile file)
    {
        var data = file.Read();
        string[] names =
            file.Extension == ".xml"
                ?
                [
                    .. AssetName()
                        .Matches(Encoding.UTF8.GetString(data))
                        .Select(static match => $"{match.Groups[1].Value.ToLowerInvariant()}@{match.Groups[2].Value}")
                        .Distinct(),
                ]
                : [];
        return new SourceFacts(Convert.ToHexStringLower(MD5.HashData(data)), AssetReaders.FormatOf(file.Extension, () => data), names);
    }

    /// <summary>Other texts look like it too, so the names found are compared with what there is.</summary>
    [GeneratedRegex(@"([\w./-]+)@(\w+)")]
    private static partial Regex AssetName();
}
