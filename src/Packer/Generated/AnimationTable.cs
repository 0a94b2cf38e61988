using System.Globalization;
using System.Text;

namespace Veltrane.Packer;

/// <summary>
/// The battle is computed without its pictures, yet it has to know how long every movement lasts: a script tells it, written from the
/// skeletons, and for effects from their animators. Battles name the layout that shows a unit or an effect, so each layout has the movements
/// of what is in it.
/// </summary>
public static class AnimationTable
{
    public const string Bundle = "ab_script_anim_data";
    public const string Name = "LUA_ANIM_DATA";

    const string SkeletonFormat = "<Skeleton>";
    const string EffectBundles = "ab_fx_";

    public static string Write(CheckedContent content)
    {
        var loader = AssetSource.Loader;
        AssetSource.Loader = content.Load;
        try
        {
            var table = new StringBuilder("m_dicUnitAnim = {\n");
            foreach (var file in content.Assets.OrderBy(static file => file.Path, StringComparer.Ordinal))
            {
                if (Find<SkeletonData>(file, content) is { } skeleton)
                {
                    Add(table, file, skeleton.Animations.Select(static animation => (animation.Key, animation.Value.Duration)));
                }
                else if (
                    file.Folder.StartsWith(EffectBundles, StringComparison.Ordinal) && Find<AnimatorData>(file, content) is { } animator
                )
                {
                    Add(table, file, animator.States.Select(static state => (state.Name, state.Length)));
                }
            }

            return table.Append("}\n").ToString();
        }
        finally
        {
            AssetSource.Loader = loader;
        }
    }

    /// <summary>The file itself, or the first one that it names.</summary>
    static T? Find<T>(SourceFile file, CheckedContent content)
        where T : class =>
        typeof(T) == typeof(SkeletonData) && file.Facts.Format == SkeletonFormat
            ? content.Load(file, typeof(T)) as T
            : file
                .Facts.Names.Select(static name => name.Split('@'))
                .Where(name => content.Has(name[0], name[1], typeof(T)))
                .Select(name => content.Load(name[0], name[1], typeof(T)) as T)
                .FirstOrDefault();

    static void Add(StringBuilder table, SourceFile file, IEnumerable<(string Name, float Length)> movements)
    {
        table.Append(
            CultureInfo.InvariantCulture,
            $"{{ bundleName = \"{BundleNames.WithoutVariant(file.Folder)}\", animName = \"{file.Name}\""
        );
        foreach (var (name, length) in movements.OrderBy(static movement => movement.Name, StringComparer.Ordinal))
        {
            table.Append(CultureInfo.InvariantCulture, $", {{ \"{name}\", {length} }}");
        }

        table.Append(" },\n");
    }
}
