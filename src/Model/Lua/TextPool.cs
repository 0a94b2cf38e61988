using System.Text;

namespace Veltrane.Model;

/// <summary>
/// Equal texts of the tables share one instance: rows repeat ids, tags and asset names thousands of times.
/// Main thread only, like all table loading.
/// </summary>
static class TextPool
{
    const int MaxStackChars = 512;

    static readonly HashSet<string> Texts = new(StringComparer.Ordinal);
    static readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> Lookup = Texts.GetAlternateLookup<ReadOnlySpan<char>>();

    public static string Get(ReadOnlySpan<byte> utf8)
    {
        if (utf8.IsEmpty)
        {
            return "";
        }

        Span<char> buffer = utf8.Length <= MaxStackChars ? stackalloc char[utf8.Length] : new char[utf8.Length];
        var text = buffer[..Encoding.UTF8.GetChars(utf8, buffer)];
        if (Lookup.TryGetValue(text, out var pooled))
        {
            return pooled;
        }

        pooled = text.ToString();
        Texts.Add(pooled);
        return pooled;
    }
}
