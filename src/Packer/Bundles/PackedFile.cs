using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Packer;

/// <summary>A file that players download. The same key promises the same bytes.</summary>
public sealed record PackedFile(string Name, string Key, Func<byte[]> Make)
{
    public static PackedFile Bundle(string name, IReadOnlyList<PackedEntry> entries) =>
        new(name, KeyOf(entries.Select(static entry => $"{entry.Name} {entry.Digest}")), () => BundleWriter.Write(name, entries));

    /// <summary>A file that players get as it is.</summary>
    public static PackedFile Raw(SourceFile file) => new(file.Path, file.Facts.Digest, file.Read);

    static string KeyOf(IEnumerable<string> parts) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(string.Join('\n', parts))));
}
