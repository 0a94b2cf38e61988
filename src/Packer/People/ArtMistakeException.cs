using System.Xml;
using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>Something wrong in a person's file or a sheet of parts. It ends the work on that person only.</summary>
sealed class ArtMistakeException(XElement element, string message) : Exception(message)
{
    public Mistake Mistake { get; } = new(element.Document!.Annotation<string>()!, ((IXmlLineInfo)element).LineNumber, message);
}
