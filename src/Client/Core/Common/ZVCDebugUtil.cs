using System.Collections;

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

    public static string ToDebugString(IEnumerable? target) =>
        target is null ? "null" : $"{target.GetType().Name}[{string.Join(", ", target.Cast<object?>())}]";
}
