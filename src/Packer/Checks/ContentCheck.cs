/*
 * Finds the classes of the assembly that implement IContentCheck by reflection and runs them in
 * ordinal order of their names, so AssetCheck comes before CastCheck. They share one
 * CheckedContent and one Findings. A new check needs no registration, only a public constructor
 * without parameters, but its name decides when it runs.
 */
namespace Veltrane.Packer;

/// <summary>Runs all checks in one go.</summary>
public static class ContentCheck
{
    public static IReadOnlyList<Finding> Run(ContentTree content) => Run(new CheckedContent(content));

    public static IReadOnlyList<Finding> Run(CheckedContent content)
    {
        var findings = new Findings(content.Tree.Root);
        var kinds = typeof(IContentCheck)
            .Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(IContentCheck)) && type.IsClass);
        foreach (var kind in kinds.OrderBy(static kind => kind.Name, StringComparer.Ordinal))
        {
            ((IContentCheck)Activator.CreateInstance(kind)!).Run(content, findings);
        }

        return findings.Sorted;
    }
}
