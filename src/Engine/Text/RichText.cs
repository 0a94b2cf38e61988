/*
 * Cuts a text into runs of one look each and leaves the tags out. Split works in two passes over
 * static lists that it clears first: FindTags reads what follows each '<' and lets Pair match
 * closers with openers, then Split walks the tags and emits the text between the paired ones. Open
 * is a stack of indices into Tags in both passes, first for the matching and then for the looks in
 * force. The runs hold positions in the raw text, so later steps can still name the character a
 * glyph came from.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Finds the tags of a text: color, size, b and i, closed and properly nested. Whatever is not closed, cut in half or unknown is
/// ordinary text: texts that appear letter by letter cut right through their own tags.
/// </summary>
static class RichText
{
    /// <summary>
    /// The window searched for the end of a tag begins behind the '&lt;' and includes the '&gt;',
    /// so at most 63 characters fit between them.
    /// </summary>
    const int LongestTag = 64;
    const int MostReports = 50;

    static readonly Dictionary<string, Color> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = new(1, 0, 0),
        ["green"] = new(0, 0.5f, 0),
        ["blue"] = new(0, 0, 1),
        ["yellow"] = new(1, 1, 0),
        ["lime"] = new(0, 1, 0),
        ["cyan"] = new(0, 1, 1),
        ["aqua"] = new(0, 1, 1),
        ["magenta"] = new(1, 0, 1),
        ["black"] = Color.Black,
        ["white"] = Color.White,
        ["orange"] = new(1, 0.65f, 0),
        ["purple"] = new(0.5f, 0, 0.5f),
        ["brown"] = new(0.65f, 0.16f, 0.16f),
        ["grey"] = new(0.5f, 0.5f, 0.5f),
        ["gray"] = new(0.5f, 0.5f, 0.5f),
    };

    /// <summary>
    /// Finds a name by a slice of the text without making a string. It has to stand below Names, as
    /// static fields are set in the order they are written.
    /// </summary>
    static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> NamesBySpan = Names.GetAlternateLookup<
        ReadOnlySpan<char>
    >();

    static readonly HashSet<string> Reported = [];
    static readonly List<Tag> Tags = [];
    static readonly List<int> Open = [];

    enum Kind
    {
        None,
        Color,
        Size,
        Bold,
        Italic,
    }

    struct Tag
    {
        public Kind Kind;
        public int Start;
        /// <summary>
        /// The position behind the '&gt;': in "a&lt;b&gt;c" the tag has Start 1 and End 4.
        /// </summary>
        public int End;
        public bool Closes;
        /// <summary>
        /// Set by Pair on both halves. A tag without it stays in the text as typed.
        /// </summary>
        public bool Paired;
        public Color Color;
        public float Size;
    }

    /// <summary>Fills the list with the parts of the text that are shown.</summary>
    public static void Split(ReadOnlySpan<char> text, float size, FontStyle style, List<TextRun> runs)
    {
        runs.Clear();
        Tags.Clear();
        Open.Clear();
        FindTags(text);
        var plain = new TextRun(0, text.Length, style, size, null);
        var at = 0;
        // Openers that found no closer are still on the stack after the first pass and would
        // change the look of all that follows.
        Open.Clear();
        for (var i = 0; i < Tags.Count; i++)
        {
            var tag = Tags[i];
            if (!tag.Paired)
            {
                // The position stays where it is, so the characters of this tag fall into the run
                // around it.
                continue;
            }

            // The look is taken before the tag changes the stack, so the text in front of a tag
            // keeps the old one. "a<b>c</b>" gives 0 to 1 plain and 4 to 5 bold; the empty rest at
            // 9 is dropped by Add.
            Add(runs, Look(plain) with { Start = at, End = tag.Start });
            at = tag.End;
            if (tag.Closes)
            {
                // The last entry is the right opener because Pair discards whatever was opened in
                // between, so paired tags nest.
                Open.RemoveAt(Open.Count - 1);
            }
            else
            {
                Open.Add(i);
            }
        }

        Add(runs, plain with { Start = at });
    }

    static void Add(List<TextRun> runs, TextRun run)
    {
        if (run.End > run.Start)
        {
            runs.Add(run);
        }
    }

    /// <summary>The looks inside all open tags.</summary>
    static TextRun Look(TextRun run)
    {
        // The outermost tag comes first: an inner color or size replaces the outer one, while bold
        // and italic add up.
        foreach (var index in Open)
        {
            var tag = Tags[index];
            run = tag.Kind switch
            {
                Kind.Color => run with { Color = tag.Color },
                Kind.Size => run with { Size = tag.Size },
                Kind.Bold => run with { Style = run.Style | FontStyle.Bold },
                _ => run with { Style = run.Style | FontStyle.Italic },
            };
        }

        return run;
    }

    static void FindTags(ReadOnlySpan<char> text)
    {
        for (var at = text.IndexOf('<'); at >= 0; )
        {
            var rest = text[(at + 1)..];
            var length = rest[..Math.Min(rest.Length, LongestTag)].IndexOfAny('<', '>', '\n');
            // A length of 0 is "<>", and -1 means that nothing ended the tag within the window. A
            // '<' or a line break that comes before the '>' makes the first '<' ordinary text.
            if (length > 0 && rest[length] == '>' && TryRead(rest[..length], out var tag))
            {
                tag.Start = at;
                tag.End = at + length + 2;
                Pair(ref tag);
                Tags.Add(tag);
                // Stands on the '>', so that the search below goes on right behind the tag. A
                // refused tag leaves the position on its '<', and the search resumes one character
                // later.
                at = tag.End - 1;
            }

            var next = text[(at + 1)..].IndexOf('<');
            at = next < 0 ? -1 : at + 1 + next;
        }
    }

    /// <summary>A closing tag ends the nearest open one of its kind; tags that were opened since then stay unclosed.</summary>
    static void Pair(ref Tag tag)
    {
        if (!tag.Closes)
        {
            // The caller adds the tag after this call, so the present count is the index it will
            // get.
            Open.Add(Tags.Count);
            return;
        }

        for (var i = Open.Count - 1; i >= 0; i--)
        {
            // Tags are structs: without the reference only a copy of the opener would be marked.
            ref var opener = ref CollectionsMarshal.AsSpan(Tags)[Open[i]];
            if (opener.Kind == tag.Kind)
            {
                opener.Paired = tag.Paired = true;
                // In "<b><i>x</b></i>" the closing b also removes the open i, so the later closing
                // i finds no partner and both i tags are shown as text.
                Open.RemoveRange(i, Open.Count - i);
                return;
            }
        }
    }

    static bool TryRead(ReadOnlySpan<char> inner, out Tag tag)
    {
        // Reading the first character needs a text that is not empty, which FindTags ensures.
        tag = new Tag { Closes = inner[0] == '/' };
        if (tag.Closes)
        {
            inner = inner[1..];
        }

        var equals = inner.IndexOf('=');
        var name = equals < 0 ? inner : inner[..equals];
        var value = equals < 0 ? default : inner[(equals + 1)..].Trim('"');
        tag.Kind = KindOf(name);
        if (tag.Kind == Kind.None)
        {
            Report(name);
            return false;
        }

        // A closer must have no value, nor may b and i. A color is tried as Color reads it and
        // then by name. A size must lie between 0 and 1000, both excluded, which also keeps out
        // NaN. A known tag refused here is shown as text without a warning.
        return tag.Closes
            ? equals < 0
            : tag.Kind switch
            {
                Kind.Color => Color.TryParse(value, out tag.Color) || NamesBySpan.TryGetValue(value, out tag.Color),
                Kind.Size => float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out tag.Size)
                    && tag.Size is > 0 and < 1000,
                _ => equals < 0,
            };
    }

    static Kind KindOf(ReadOnlySpan<char> name) =>
        name switch
        {
            _ when name.Equals("color", StringComparison.OrdinalIgnoreCase) => Kind.Color,
            _ when name.Equals("size", StringComparison.OrdinalIgnoreCase) => Kind.Size,
            _ when name.Equals("b", StringComparison.OrdinalIgnoreCase) => Kind.Bold,
            _ when name.Equals("i", StringComparison.OrdinalIgnoreCase) => Kind.Italic,
            _ => Kind.None,
        };

    /// <summary>Data may hold tags that nobody told us of. Players type them, too, so the memory of the reported ones is bounded.</summary>
    static void Report(ReadOnlySpan<char> name)
    {
        // The range from 'A' to 'z' also holds the signs between the two alphabets, such as the
        // underscore. Digits and spaces lie outside it, so "h1" or "a b" is not reported.
        var isWord = name.Length > 0 && !name.ContainsAnyExceptInRange('A', 'z');
        if (isWord && Reported.Count < MostReports && Reported.Add(name.ToString()))
        {
            EngineLog.Warning($"The text tag <{name}> is unknown and shown as text");
        }
    }
}
