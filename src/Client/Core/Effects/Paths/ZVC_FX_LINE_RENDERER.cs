/*
 * Checks once on creation that both end objects are set, then rewrites the points of the lines
 * each frame, in OnFrame or, with UseLateUpdate, in OnLateFrame.
 */
namespace Veltrane.Client;

/// <summary>Keeps straight lines stretched between two objects.</summary>
public sealed class ZVC_FX_LINE_RENDERER : Component
{
    bool init;

    /// <summary>Off: the lines get the two objects' local positions as they are.</summary>
    public bool UseWorldSpace;
    public bool UseLateUpdate;
    public SceneObject? Line_Head;
    public SceneObject? Line_Tail;
    public LineRenderer[] Lines = [];

    protected override void OnCreated() => Initialize();

    protected override void OnFrame()
    {
        if (!UseLateUpdate)
        {
            Execute();
        }
    }

    protected override void OnLateFrame()
    {
        if (UseLateUpdate)
        {
            Execute();
        }
    }

    void Initialize()
    {
        // Both ends must be assigned before OnCreated runs: ends set later leave init false, and
        // Execute then loops over an empty list.
        init = Line_Head != null && Line_Tail != null;
        if (!init)
        {
            EffectWorld.Warn(this, "Can not setup Line Point.");
        }
    }

    void Execute()
    {
        foreach (var line in init ? Lines : [])
        {
            // Without clearing, two more points would pile up each frame.
            line.Points.Clear();
            line.Points.Add(UseWorldSpace ? Line_Head!.Position : Line_Head!.LocalPosition);
            line.Points.Add(UseWorldSpace ? Line_Tail!.Position : Line_Tail!.LocalPosition);
        }
    }
}
