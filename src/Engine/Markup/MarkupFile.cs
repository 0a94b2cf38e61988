using System.Text;
using System.Xml;

namespace Veltrane.Engine;

/// <summary>
/// An XML file of the content, read into elements that know their lines. Whoever makes sense of it reports what is wrong with
/// <see cref="Report"/> and goes on, so that the author sees all mistakes at once.
/// </summary>
public sealed class MarkupFile
{
    static readonly XmlReaderSettings Settings = new()
    {
        IgnoreComments = true,
        IgnoreProcessingInstructions = true,
        IgnoreWhitespace = true,
        DtdProcessing = DtdProcessing.Prohibit,
    };

    readonly List<Mistake> mistakes = [];

    MarkupFile(string name) => Name = name;

    /// <summary>The file's path as messages show it.</summary>
    public string Name { get; }

    /// <summary>Null where the file is no XML.</summary>
    public MarkupElement? Root { get; private set; }

    public IReadOnlyList<Mistake> Mistakes => mistakes;

    public static MarkupFile Parse(string name, string text) => Parse(name, new StringReader(text));

    public static MarkupFile Parse(string name, ReadOnlyMemory<byte> utf8) =>
        Parse(name, new StringReader(Encoding.UTF8.GetString(utf8.Span).TrimStart('\uFEFF')));

    /// <summary>The name of the root element, which says what kind of thing the file describes; empty where it is no XML.</summary>
    public static string PeekRoot(ReadOnlyMemory<byte> utf8)
    {
        // Most files begin with it or with a comment, and a reader's buffers weigh more than the file.
        var text = utf8.Span;
        while (text.StartsWith("<!--"u8) && text.IndexOf("-->"u8) is > 0 and var close)
        {
            text = text[(close + "-->".Length)..].TrimStart(" \t\r\n"u8);
        }

        if (text is [(byte)'<', >= (byte)'A' and <= (byte)'Z', ..] && text.IndexOfAny(" \t\r\n/>"u8) is > 0 and var end)
        {
            return Encoding.UTF8.GetString(text[1..end]);
        }

        try
        {
            using var reader = XmlReader.Create(new MemoryStream(utf8.ToArray()), Settings);
            return reader.MoveToContent() == XmlNodeType.Element ? reader.LocalName : "";
        }
        catch (XmlException)
        {
            return "";
        }
    }

    public void Report(int line, string message)
    {
        var mistake = new Mistake(Name, line, message);
        if (!mistakes.Contains(mistake))
        {
            mistakes.Add(mistake);
        }
    }

    /// <summary>Writes all mistakes to the log, in the order of their lines, and says whether there were none.</summary>
    public bool LogMistakes()
    {
        if (mistakes.Count == 0)
        {
            return true;
        }

        foreach (var mistake in mistakes.OrderBy(static mistake => mistake.Line))
        {
            EngineLog.Error(mistake.ToString());
        }

        return false;
    }

    static MarkupFile Parse(string name, TextReader text)
    {
        var file = new MarkupFile(name);
        try
        {
            using var reader = XmlReader.Create(text, Settings);
            file.Root = file.ReadElements(reader);
        }
        catch (XmlException fault)
        {
            file.Root = null;
            file.Report(fault.LineNumber, fault.Message);
        }

        return file;
    }

    MarkupElement? ReadElements(XmlReader reader)
    {
        var lines = (IXmlLineInfo)reader;
        var open = new Stack<MarkupElement>();
        MarkupElement? root = null;
        while (reader.Read())
        {
            switch (reader.NodeType)
            {
                case XmlNodeType.Element:
                    var element = new MarkupElement(this, reader.LocalName, lines.LineNumber);
                    root ??= element;
                    if (open.TryPeek(out var parent))
                    {
                        parent.Add(element);
                    }

                    if (!reader.IsEmptyElement)
                    {
                        open.Push(element);
                    }

                    ReadAttributes(reader, lines, element);
                    break;
                case XmlNodeType.EndElement:
                    open.Pop();
                    break;
                case XmlNodeType.Text or XmlNodeType.CDATA:
                    open.Peek().Text += reader.Value;
                    break;
            }
        }

        return root;
    }

    static void ReadAttributes(XmlReader reader, IXmlLineInfo lines, MarkupElement element)
    {
        while (reader.MoveToNextAttribute())
        {
            element.Add(new MarkupAttribute(reader.LocalName, reader.Value, lines.LineNumber));
        }
    }
}
