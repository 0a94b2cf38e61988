/*
 * Builds small XML files and elements for the other classes; Layout goes through Xml, which puts
 * off turning the tree into bytes until the file's content is asked for.
 */
using System.Text;
using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>The small files that every person has.</summary>
static class DerivedFiles
{
    /// <summary>
    /// The element is held until then, so a change made to it after this call would still reach the
    /// file.
    /// </summary>
    public static DerivedFile Xml(string name, XElement root) => new(name + ".xml", () => Encoding.UTF8.GetBytes(root.ToString()));

    /// <summary>One of the layouts in ab_figure around a skeleton.</summary>
    public static DerivedFile Layout(string name, string layout, string skeleton, string? ink = null) =>
        Xml(
            name,
            new XElement(
                "Use",
                new XAttribute("layout", $"ab_figure@{layout}"),
                new XAttribute("name", name),
                new XAttribute("skeleton", skeleton),
                ink is null ? null : new XAttribute("ink", ink)
            )
        );

    /// <summary>
    /// Nulls among the changes are ignored and sequences are flattened by XElement, so callers can
    /// pass optional tracks as they are.
    /// </summary>
    public static XElement Alias(string name, string movement, params object?[] changes) =>
        new("Animation", new XAttribute("name", name), new XAttribute("as", movement), changes);
}
