namespace Veltrane.Engine;

/// <summary>Connects the tracks of the states with the objects below one animator.</summary>
sealed class AnimatorBindings(SceneObject root, string name)
{
    readonly Dictionary<(string Path, string Property), AnimatedProperty?> properties = [];
    readonly Dictionary<AnimatorState, AnimatedProperty?[]> states = [];

    /// <summary>The properties of the state's tracks, in their order; null where the object is missing.</summary>
    public AnimatedProperty?[] Of(AnimatorState state)
    {
        if (
            !states.TryGetValue(state, out var bound)
            || Array.Exists(bound, static property => property is null or { Owner.IsDestroyed: true })
        )
        {
            states[state] = bound = [.. state.Tracks.Select(Find)];
        }

        return bound;
    }

    /// <summary>Puts back what the state before has moved and the new one does not.</summary>
    public static void Restore(AnimatedProperty?[] before, AnimatedProperty?[] now)
    {
        foreach (var property in before)
        {
            if (property is { IsMoved: true } && Array.IndexOf(now, property) < 0)
            {
                property.Restore();
            }
        }
    }

    AnimatedProperty? Find(AnimationTrack track)
    {
        var key = (track.Path, track.Property);
        if (!properties.TryGetValue(key, out var property) || property is null or { Owner.IsDestroyed: true })
        {
            var target = track.Path.Length == 0 ? root : root.Find(track.Path);
            properties[key] = property = target is null ? null : AnimatedProperties.Bind(target, track.Property);
            if (property is null)
            {
                LogOnce.Warning($"Animator {name}: {root.Name} has no {track.Path} with {track.Property}");
            }
        }

        return property;
    }
}
