using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Somebody, or something, that is drawn. What the own file lacks comes from those it is like, then from the shared sheets.</summary>
sealed class Person(string name, IReadOnlyList<Sheet> sheets)
{
    const int LongestColorChain = 8;

    public string Name => name;

    public XElement Root => sheets[0].Root;

    /// <summary>Changes with every file that the person may be drawn from.</summary>
    public string Digest { get; } = string.Concat(sheets.Select(static sheet => sheet.Digest[..12]));

    public XElement? Section(string tag) => Sections(tag).FirstOrDefault();

    /// <summary>An attribute of the nearest section that has it.</summary>
    public string? Setting(string tag, string attribute) =>
        Sections(tag).Select(section => section.Text(attribute)).FirstOrDefault(static value => value is not null);

    /// <summary>All elements of that name, the nearest first.</summary>
    public IEnumerable<XElement> Find(string id) => sheets.Select(sheet => sheet.Named.GetValueOrDefault(id)).OfType<XElement>();

    /// <param name="text">"#4A68A8 #30437A", the first of the two alone, a name of the colours, or that with ":shade".</param>
    public Tone ToneOf(string text, XElement user, int depth = 0)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words is [['#', ..], ..] && SKColor.TryParse(words[0], out var lit) && SKColor.TryParse(words[^1], out var shade))
        {
            return words.Length > 1 ? new Tone(lit, shade) : Tone.Of(lit);
        }

        var isShade = text.EndsWith(":shade", StringComparison.Ordinal);
        var key = isShade ? text[..^":shade".Length] : text;
        if (depth > LongestColorChain || key.Length == 0 || !key.All(char.IsAsciiLetter) || Setting("Colors", key) is not { } named)
        {
            throw new ArtMistakeException(user, $"{name} has no colour \"{text}\"");
        }

        var tone = ToneOf(named, user, depth + 1);
        return isShade ? Tone.Of(tone.Shade) : tone;
    }

    IEnumerable<XElement> Sections(string tag) => sheets.SelectMany(sheet => sheet.Root.Elements(tag));
}
