namespace Veltrane.Engine;

/// <summary>
/// An element with its attributes. The typed getters give the fallback for a missing attribute and report one that cannot be read;
/// <see cref="ReportUnread"/> then finds misspelt ones.
/// </summary>
public sealed class MarkupElement(MarkupFile file, string name, int line)
{
    readonly List<MarkupAttribute> attributes = [];
    readonly List<MarkupElement> children = [];
    ulong read;

    public MarkupFile File { get; } = file;

    public string Name { get; } = name;

    public int Line { get; } = line;

    /// <summary>The text between the tags, as it stands.</summary>
    public string Text { get; internal set; } = "";

    public IReadOnlyList<MarkupAttribute> Attributes => attributes;

    public IReadOnlyList<MarkupElement> Children => children;

    public bool Has(string attribute) => Find(attribute) >= 0;

    /// <summary>The attribute's text, or null where it is missing.</summary>
    public string? Get(string attribute)
    {
        var index = Find(attribute);
        return index < 0 ? null : attributes[index].Value;
    }

    public string Get(string attribute, string fallback) => Get(attribute) ?? fallback;

    /// <summary>Any kind that <see cref="TextValue"/> knows: numbers, flags, enums, colours, vectors, curves.</summary>
    public T Get<T>(string attribute, T fallback)
    {
        var index = Find(attribute);
        return index < 0 ? fallback : Parse(attributes[index], fallback);
    }

    /// <summary>The value of one of the attributes; one that cannot be read is reported and gives the fallback.</summary>
    public T Parse<T>(MarkupAttribute attribute, T fallback)
    {
        if (TextValue.TryParse(typeof(T), attribute.Value, out var value))
        {
            return (T)value!;
        }

        File.Report(attribute.Line, $"{attribute.Name}=\"{attribute.Value}\" is no {TextValue.Describe(typeof(T))}");
        return fallback;
    }

    /// <summary>The attribute must be there: its absence is reported.</summary>
    public string Require(string attribute)
    {
        var value = Get(attribute);
        if (value is null)
        {
            Report($"<{Name}> needs {attribute}");
        }

        return value ?? "";
    }

    public void Report(string message) => File.Report(Line, message);

    /// <summary>Reports every attribute that nobody asked for.</summary>
    public void ReportUnread()
    {
        for (var i = 0; i < attributes.Count; i++)
        {
            if (i < 64 && (read & (1UL << i)) == 0)
            {
                File.Report(attributes[i].Line, $"<{Name}> has no attribute {attributes[i].Name}");
            }
        }
    }

    internal void Add(MarkupAttribute attribute) => attributes.Add(attribute);

    internal void Add(MarkupElement child) => children.Add(child);

    int Find(string attribute)
    {
        for (var i = 0; i < attributes.Count; i++)
        {
            if (attributes[i].Name == attribute)
            {
                read |= 1UL << i;
                return i;
            }
        }

        return -1;
    }
}
