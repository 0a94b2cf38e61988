using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Things put into words for logs.</summary>
public static class ZVCDebugUtil
{
    /// <summary>The names of an object and all above it.</summary>
    /// <param name="StopAtClone">Only up to the copy of a template that it belongs to.</param>
    public static string GetObjectPath(SceneObject? go, bool StopAtClone = false)
    {
        if (go is null)
        {
            return "null";
        }

        var path = go.Name;
        for (var above = go.Parent; above is not null; above = above.Parent)
        {
            path = $"{above.Name}/{path}";
            if (StopAtClone && above.Name.EndsWith("(Clone)", StringComparison.Ordinal))
            {
                break;
            }
        }

        return path;
    }

    // TODO(ZVCOfficeCharacter): LogBehaivorTree lists the variables and tasks of a character's behaviour tree

    /// <summary>Marks a place for a developer's view. No build has one, so nothing is drawn.</summary>
    public static void DebugDrawRect(SceneObject area, Color color) { }

    /// <inheritdoc cref="DebugDrawRect"/>
    public static void DebugDrawCircle(Vector3 center, float radius, Color color) { }

    public static string ToDebugString(IEnumerable? target) =>
        target is null ? "null" : $"{target.GetType().Name}[{string.Join(", ", target.Cast<object?>())}]";
}
