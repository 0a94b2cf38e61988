namespace Veltrane.Engine;

/// <summary>
/// Plays the named states of an animator file on its object and all below it. When the object becomes active again, it starts over with
/// the first state. After <see cref="SceneObject.ShowAgain"/> it does so only where it had gone its own way: a state that somebody has
/// chosen stays. Switched off (<see cref="Component.Enabled"/>) it holds its pose, and an owner may play and step it.
/// </summary>
public sealed partial class Animator : Component, IMoving
{
    readonly Dictionary<string, float> parameters = [];
    AnimatorLayer[] layers = [];
    AnimatorData? playing;
    int activations = -1;
    int entrances = -1;

    /// <summary>Asked for while the object was out of sight.</summary>
    (string State, int Layer, float Time)? asked;

    public AnimatorData? Data { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>State and parameters outlive the object's inactivity.</summary>
    public bool KeepsState { get; set; }

    /// <summary>Goes on at its own pace while the game is slowed down or stopped.</summary>
    public bool Unscaled { get; set; }

    public IReadOnlyList<AnimatorState> States => Data?.States ?? [];

    /// <summary>The state that the first layer is in, and how far it has come there.</summary>
    public AnimatorStateInfo Current => GetCurrent(0);

    int IMoving.MovingOrder => Animators.AnimatorOrder;

    public AnimatorStateInfo GetCurrent(int layer)
    {
        Wake();
        return layer >= 0 && layer < layers.Length ? layers[layer].Info : default;
    }

    public bool HasState(string name) => Data?.Find(name) is not null;

    /// <summary>The movement of that exact name, for its length.</summary>
    public AnimatorState? FindClip(string name) => Data?.Find(name);

    /// <summary>
    /// Makes the state current at once and starts it at a part of its length. A name that the file lacks is logged and stands for a
    /// short state without movement, so that whoever waits for its end goes on. Nothing happens on an inactive object, unless that is only
    /// covered: then it comes back in this state.
    /// </summary>
    public void Play(string state, int layer = -1, float normalizedTime = 0)
    {
        if (IsDestroyed || !Object.IsActive)
        {
            asked = (state, layer, normalizedTime);
            return;
        }

        Wake();
        if (Data?.Find(state) is { } found && (layer < 0 || layer == found.Layer))
        {
            layers[found.Layer].Enter(found, normalizedTime * found.Length);
            return;
        }

        LogOnce.Warning($"Animator {Data?.Name} on {Object.Name} has no state {state}");
        layers[Math.Clamp(layer, 0, layers.Length - 1)].Enter(AnimatorLayer.Missing(state), 0);
    }

    /// <summary>Moves on by hand and shows the result at once.</summary>
    public void Step(float seconds)
    {
        if (!IsDestroyed && Object.IsActive)
        {
            Advance(seconds, atFrame: false);
        }
    }

    void IMoving.StepFrame() => Advance(Unscaled ? Time.UnscaledDelta : Time.Delta, atFrame: true);

    protected override void OnActivated() => Wake();

    void Advance(float seconds, bool atFrame)
    {
        Wake();
        foreach (var layer in layers)
        {
            layer.Advance(seconds * Speed, atFrame);
        }
    }

    /// <summary>Starts over if the object was inactive since the last look, which a switched-off component is not told.</summary>
    void Wake()
    {
        if (IsDestroyed || (activations == Object.Activations && ReferenceEquals(playing, Data)))
        {
            return;
        }

        var isSame = playing is not null && ReferenceEquals(playing, Data);
        var wasCovered = isSame && entrances == Object.Entrances;
        var wanted = wasCovered ? asked : null;
        (activations, entrances, asked) = (Object.Activations, Object.Entrances, null);
        if (!(isSame && KeepsState) && !(wasCovered && IsChosen))
        {
            Restart();
        }

        if (wanted is var (state, layer, time))
        {
            Play(state, layer, time);
        }
    }

    /// <summary>Somebody has set a parameter, or played a state to which the first one does not lead by itself.</summary>
    bool IsChosen =>
        parameters.Any(one => one.Value != playing!.StartOf(one.Key))
        || layers.Index().Any(one => !playing!.LeadsByItself(one.Index, one.Item.State));

    void Restart()
    {
        parameters.Clear();
        foreach (var (name, value) in Data?.Parameters ?? [])
        {
            parameters[name] = value;
        }

        if (layers.Length == 0 || !ReferenceEquals(playing, Data))
        {
            var bindings = new AnimatorBindings(Object, Data?.Name ?? "");
            layers = [.. Enumerable.Range(0, Math.Max(1, Data?.Layers.Count ?? 0)).Select(_ => new AnimatorLayer(this, bindings))];
        }

        playing = Data;
        for (var i = 0; i < layers.Length; i++)
        {
            layers[i].Begin(Data?.FirstOf(i) ?? AnimatorLayer.Missing(""));
        }
    }
}
