namespace Veltrane.Model;

/// <summary>A prefix tree of banned words. Letter case does not count.</summary>
public sealed class CFilter
{
    readonly Dictionary<char, CFilter> dic = [];
    bool isLeaf;

    public void AddFilterString(string data)
    {
        var node = this;
        foreach (var letter in data.Select(char.ToUpperInvariant))
        {
            node = node.dic.TryGetValue(letter, out var next) ? next : node.dic[letter] = new();
        }

        node.isLeaf = true;
    }

    /// <summary>Puts asterisks over each word; the longest wins.</summary>
    public string Filter(string? text)
    {
        var letters = (text ?? "").ToCharArray();
        for (var at = 0; at < letters.Length; )
        {
            var length = Match(letters.AsSpan(at), skipsFillers: true);
            letters.AsSpan(at, length).Fill('*');
            at += Math.Max(length, 1);
        }

        return new(letters);
    }

    /// <summary>True for a name without white space, without letters that the country forbids, and without a word.</summary>
    public bool CheckNickNameFilter(string name) =>
        Enumerable
            .Range(0, name.Length)
            .All(at => !char.IsWhiteSpace(name[at]) && StringValidSet.Valid(name[at]) && Match(name.AsSpan(at), skipsFillers: false) == 0);

    /// <summary>The length of the longest word with which the text begins. Fillers may stand within a word, but end one that is whole.</summary>
    int Match(ReadOnlySpan<char> text, bool skipsFillers)
    {
        var (node, length) = (this, 0);
        for (var at = 0; at < text.Length; at++)
        {
            if (node.dic.TryGetValue(char.ToUpperInvariant(text[at]), out var next))
            {
                (node, length) = (next, next.isLeaf ? at + 1 : length);
            }
            else if (!skipsFillers || node == this || length > 0 || !StringValidSet.Ignore(text[at]))
            {
                break;
            }
        }

        return length;
    }
}
