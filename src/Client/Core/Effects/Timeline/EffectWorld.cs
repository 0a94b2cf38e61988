namespace Veltrane.Client;

/// <summary>What the effect components share: their clock, their dice and the place for what leaves its parent.</summary>
static class EffectWorld
{
    /// <summary>Seconds that a doomed object is kept, so that calls scheduled for the next frame still find it.</summary>
    public static float Grace => 2 * Time.MaxDelta;

    /// <summary>From 0 to 1.</summary>
    public static float Chance => Random.Shared.NextSingle();

    /// <summary>The previews have a camera of that name, and no controller for it.</summary>
    public static Camera? FindMainCamera() => ZVCCamera.GetCamera() ?? World.Find("SCEN_MAIN_Camera")?.GetComponent<Camera>();

    public static SceneObject? FindHolder() => World.Find("ZVM_GLOBAL_EFFECT");

    public static float Between(float min, float max) => float.Lerp(min, max, Chance);

    /// <summary>After a hitch an effect rather runs late than is never seen.</summary>
    public static float Delta(UpdateMode mode) =>
        mode == UpdateMode.Normal ? Math.Min(Time.Delta, Time.MaxParticleDelta) : Time.UnscaledDelta;

    /// <summary>Calls the listeners by chance, if the layout names any, and tells whether it did.</summary>
    public static bool Fire(ListenerList listeners, float probability)
    {
        if (Chance >= probability || listeners.Authored.Count == 0)
        {
            return false;
        }

        listeners.Invoke();
        return true;
    }

    public static SceneObject RootOf(SceneObject part) => part.Parent is { } parent ? RootOf(parent) : part;

    /// <summary>The component's name and that of the top of its tree, for messages.</summary>
    public static string Whereabouts(Component part) => $"{part.Name} :: {RootOf(part.Object).Name}";

    /// <summary>Picks by weight; the last one where none has any.</summary>
    public static T Choose<T>(T[] candidates, Func<T, float> weightOf)
    {
        var rest = candidates.Sum(weightOf) * Chance;
        foreach (var candidate in candidates)
        {
            var weight = weightOf(candidate);
            if (rest < weight)
            {
                return candidate;
            }

            rest -= weight;
        }

        return candidates[^1];
    }

    public static void Warn(Component source, string message) => EngineLog.Warning($"{message} ({source})");
}
