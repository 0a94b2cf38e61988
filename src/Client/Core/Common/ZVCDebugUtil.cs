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

    /// <summary>Lists the variables and tasks of a character's habits.</summary>
    public static void LogBehaivorTree(BehaviourTree? behaivor)
    {
        if (behaivor?.Data is not { } data)
        {
            return;
        }

        Log.Info("Behaivor name : " + data.Name);
        Log.Info(behaivor.Variables.Count > 0 ? "Behaivor Variables" : "Variables not initialized, or have no variables");
        foreach (var (name, variable) in behaivor.Variables)
        {
            Log.Info($"Variable {name}({variable.GetType().Name}) : {variable}");
        }

        Log.Info("Behaivor nodes");
        foreach (var (id, type) in data.Tasks.Index())
        {
            Log.Info($"Task ID : {id}, Type : {type.Name}");
        }
    }

    /// <summary>Marks a place for a developer's view. No build has one, so nothing is drawn.</summary>
    public static void DebugDrawRect(SceneObject area, Color color) { }

    /// <inheritdoc cref="DebugDrawRect"/>
    public static void DebugDrawCircle(Vector3 center, float radius, Color color) { }

    public static string ToDebugString(IEnumerable? target) =>
        target is null ? "null" : $"{target.GetType().Name}[{string.Join(", ", target.Cast<object?>())}]";
}
