using System.Numerics;

namespace Veltrane.Engine.Tests;

/// <summary>An empty world with a screen canvas of 1920 x 1080 units, and a hand that works the mouse. Places count from the lower left.</summary>
sealed class Stage
{
    public Stage()
    {
        World.Reset();
        Root = new SceneObject("canvas");
        Root.AddComponent<CanvasScaler>();
        Canvas = Root.AddComponent<Canvas>();
    }

    public SceneObject Root { get; }

    public Canvas Canvas { get; }

    /// <summary>A coloured area that lies at a place of its parent.</summary>
    public SceneObject Box(string name, Rect area, SceneObject? parent = null)
    {
        var box = Area(name, area, parent);
        box.AddComponent<Image>();
        return box;
    }

    /// <summary>A bare rectangle.</summary>
    public SceneObject Area(string name, Rect area, SceneObject? parent = null) =>
        new(name, parent ?? Root)
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.Zero,
            Pivot = Vector2.Zero,
            AnchoredPosition = area.Min,
            SizeDelta = area.Size,
        };

    public static void Frame(float seconds = 1f / 60)
    {
        World.Step(seconds);
        World.EndFrame();
    }

    public static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Frame();
        }
    }

    public static void Mouse(float x, float y, bool down)
    {
        Input.SetPointer(new Vector2(x, y), down);
        Frame();
    }

    public static void Click(float x, float y)
    {
        Mouse(x, y, down: true);
        Mouse(x, y, down: false);
    }

    public static void Wheel(float steps)
    {
        Input.Wheel = new Vector2(0, steps);
        Frame();
    }
}
