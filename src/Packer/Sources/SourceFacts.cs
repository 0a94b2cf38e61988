using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>What has to be known of a source without reading it again: its digest, and the bundles that a layout or material names.</summary>
public sealed partial record SourceFacts(string Digest, string[] Needs)
{
    public static readonly SourceFacts None = new("", []);

    public static SourceFacts Of(SourceFile file)
    {
        var data = file.Read();
        string[] needs = file.Extension == ".xml"
            ? [.. AssetName().Matches(Encoding.UTF8.GetString(data)).Select(static match => match.Groups[1].Value.ToLowerInvariant()).Distinct()]
            : [];
        return new SourceFacts(Convert.ToHexStringLower(MD5.HashData(data)), needs);
    }

    /// <summary>"BUNDLE@ASSET". Other texts look like it too, so the bundles found are compared with those that exist.</summary>
    [GeneratedRegex(@"([\w./-]+)@\w")]
    private static partial Regex AssetName();
}
