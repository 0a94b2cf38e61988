using System.Security.Cryptography;
using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>A file of drawings: one of shared parts, or a person's own.</summary>
sealed class Sheet
{
    /// <param name="place">The path that mistakes are reported with.</param>
    public Sheet(string place, byte[] data)
    {
        var document = XDocument.Load(new MemoryStream(data), LoadOptions.SetLineInfo);
        document.AddAnnotation(place);
        (Root, Digest) = (document.Root!, Convert.ToHexStringLower(MD5.HashData(data)));
        foreach (var element in Root.Descendants())
        {
            if (element.Text("id") is { } id && !Named.TryAdd(id, element))
            {
                throw new ArtMistakeException(element, $"This file has another {id}");
            }
        }
    }

    public XElement Root { get; }

    public string Digest { get; }

    public Dictionary<string, XElement> Named { get; } = [];
}
