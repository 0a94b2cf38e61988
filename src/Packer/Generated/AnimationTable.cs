using System.Globalization;
using System.Text;

namespace Veltrane.Packer;

/// <summary>
/// The battle is computed without its pictures, yet it has to know how long every movement lasts: a script tells it, written from the
/// skeletons. Units name the layout that shows them, so each layout has the movements of the skeleton in it.
/// </summary>
public static class AnimationTable
{
    public const string Bundle = "ab_script_anim_data";
    public const string Name = "LUA_ANIM_DATA";

    const string SkeletonFormat = "<Skeleton>";

    public static string Write(CheckedContent content)
    {
        var loader = AssetSource.Loader;
        AssetSource.Loader = content.Load;
        try
        {
            var table = new StringBuilder("m_dicUnitAnim = {\n");
            foreach (var file in content.Assets.OrderBy(static file => file.Path, StringComparer.Ordinal))
            {
                if (FindSkeleton(file, content) is { } skeleton)
                    Add(table, file, skeleton);
            }

            return table.Append("}\n").ToString();
        }
        finally
        {
            AssetSource.Loader = loader;
        }
    }

    static SkeletonData? FindSkeleton(SourceFile file, CheckedContent content) => file.Facts.Format == SkeletonFormat
        ? content.Load(file, typeof(SkeletonData)) as SkeletonData
        : file.Facts.Names.Select(static name => name.Split('@'))
            .Where(name => content.Has(name[0], name[1], typeof(SkeletonData)))
            .Select(name => content.Load(name[0], name[1], typeof(SkeletonData)) as SkeletonData)
            .FirstOrDefault();

    static void Add(StringBuilder table, SourceFile file, SkeletonData skeleton)
    {
        table.Append(CultureInfo.InvariantCulture, $"{{ bundleName = \"{BundleNames.WithoutVariant(file.Folder)}\", animName = \"{file.Name}\"");
        foreach (var (name, clip) in skeleton.Animations.OrderBy(static animation => animation.Key, StringComparer.Ordinal))
            table.Append(CultureInfo.InvariantCulture, $", {{ \"{name}\", {clip.Duration} }}");
        table.Append(" },\n");
    }
}
