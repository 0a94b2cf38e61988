namespace Veltrane.Engine;

public static partial class World
{
    /// <summary>
    /// One frame, without drawing. The order is relied upon: hotkeys are collected before widgets read them, animators win over
    /// code that sets the same property, and what is laid out has been moved already.
    /// </summary>
    public static void Step(float seconds)
    {
        Time.Advance(seconds);
        Canvas.FitAll();
        PointerEvents.Step();
        RunStarting();
        LaterCalls.Run();
        RunFrameSteps();
        RunStarting();
        RunRoutines();
        Tweens.Step();
        Animators.Step();
        Mixer.Step();
        LateSteps.Run();
        LayoutPass.Run();
    }

    /// <summary>What follows the drawing of the frame.</summary>
    public static void EndFrame()
    {
        RunEndOfFrame();
        RunDestruction();
        RunOpening();
        Input.EndFrame();
    }

    /// <summary>A child of the object came, went, changed its size or its active flag: groups lay it out anew before drawing.</summary>
    public static void MarkLayout(SceneObject? parent)
    {
        if (parent is not null)
        {
            LayoutPass.MarkChildren(parent);
        }
    }

    /// <summary>The object stands elsewhere in the tree now: drawing and hit order may have changed.</summary>
    internal static void TreeChanged(SceneObject target) => TreeVersion++;

    /// <summary>Grows whenever an object moves within the tree.</summary>
    public static int TreeVersion { get; private set; }

    static void ResetSystems()
    {
        Canvas.Forget();
        PointerEvents.Reset();
        LaterCalls.Reset();
        Tweens.Reset();
        Animators.Reset();
        Mixer.Reset();
        LayoutPass.Reset();
        Input.Reset();
        Camera.Forget();
        Picture.Forget();
        DrawOrder.Forget();
        Screen.Reset();
        TemporaryTextures.Forget();
        App.Reset();
    }
}
