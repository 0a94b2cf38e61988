namespace Veltrane.Engine;

/// <summary>The states of an animator and the ways between them, as one file of the content describes them. Shared by all who play it.</summary>
public sealed class AnimatorData : IAsset
{
    readonly Dictionary<string, AnimatorState> byName;

    internal AnimatorData(
        string name,
        IReadOnlyList<string> layers,
        IReadOnlyList<AnimatorState> states,
        AnimatorTransition[] transitions,
        (string Name, float Value)[] parameters
    )
    {
        (Name, Layers, States, Transitions, Parameters) = (name, layers, states, transitions, parameters);
        byName = states.ToDictionary(static state => state.Name);
    }

    public string Name { get; }

    public IReadOnlyList<string> Layers { get; }

    /// <summary>All states. Each layer starts in the first one that belongs to it.</summary>
    public IReadOnlyList<AnimatorState> States { get; }

    internal AnimatorTransition[] Transitions { get; }

    /// <summary>The parameters that start with another value than 0.</summary>
    internal (string Name, float Value)[] Parameters { get; }

    internal AnimatorState? FirstOf(int layer)
    {
        // PERF: asked whenever a pooled effect starts, so without a closure.
        for (var i = 0; i < States.Count; i++)
        {
            if (States[i].Layer == layer)
            {
                return States[i];
            }
        }

        return null;
    }

    /// <summary>What a parameter is before anybody sets it.</summary>
    internal float StartOf(string parameter) => Array.Find(Parameters, one => one.Name == parameter).Value;

    /// <summary>Whether a layer comes from its first state to this one without anybody's doing.</summary>
    internal bool LeadsByItself(int layer, AnimatorState to)
    {
        var at = FirstOf(layer);
        for (var i = 0; i < States.Count && at is not null && !ReferenceEquals(at, to); i++)
        {
            at = at.Next is { } next ? Find(next) : null;
        }

        return ReferenceEquals(at, to);
    }

    /// <summary>All that can be played, triggered or set.</summary>
    public IEnumerable<string> Names =>
        [
            .. States.Select(static state => state.Name),
            .. Transitions.SelectMany(static way => way.Conditions).Select(static condition => condition.Parameter),
        ];

    public AnimatorState? Find(string state) => byName.GetValueOrDefault(state);
}
