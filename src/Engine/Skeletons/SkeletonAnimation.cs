namespace Veltrane.Engine;

/// <summary>
/// Moves a figure of the world; the <see cref="SkeletonRenderer"/> beside it draws it. Switched off it stands still and is still seen, and
/// an owner may step it.
/// </summary>
public sealed class SkeletonAnimation : Component, IMoving
{
    readonly FigureStart start = new();

    public SkeletonData? Data
    {
        get => start.Data;
        set => start.Data = value;
    }

    public string Skin
    {
        get => start.Skin;
        set => start.Skin = value;
    }

    /// <summary>What it plays from the start.</summary>
    public string Animation
    {
        get => start.Animation;
        set => start.Animation = value;
    }

    public bool Loop
    {
        get => start.Loop;
        set => start.Loop = value;
    }

    /// <summary>Null without data.</summary>
    public SkeletonFigure? Figure => start.Figure;

    public Skeleton? Skeleton => Figure?.Skeleton;

    public AnimationState? State => Figure?.State;

    /// <summary>For this figure alone: what is drawn with the first material gets the second.</summary>
    public Dictionary<Material, Material> MaterialOverrides { get; } = [];

    int IMoving.MovingOrder => Animators.SkeletonOrder;

    void IMoving.StepFrame() => Step(Time.Delta);

    /// <summary>Moves on and applies the pose; 0 shows at once what was set.</summary>
    public void Step(float seconds) => Figure?.Step(seconds, Object.Activations);

    /// <summary>Begins anew, with skin and animation as laid out.</summary>
    public void Initialize() => start.Forget();

    protected override void OnCreated()
    {
        if (GetComponent<SkeletonRenderer>() is null)
        {
            Object.AddComponent<SkeletonRenderer>();
        }
    }
}
