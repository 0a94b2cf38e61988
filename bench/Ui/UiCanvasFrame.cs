/*
 * Holds a frame of a large widget tree to 2 ms and no garbage. Build makes the tree under one
 * canvas, FrameTimes runs the loop over it for a median time and a mean of allocated bytes, and
 * the tree is destroyed before the loop is closed. Runner keeps some dots moving, so that frames
 * have changes to deal with.
 */
using System.Numerics;

namespace Veltrane.Bench;

/// <summary>A frame of a full screen: 1,000 pictures and texts in panels, 100 of them moving.</summary>
public sealed class UiCanvasFrame : UiFigure
{
    const int Widgets = 1000;
    const int Moving = 100;

    public override void Measure(Figures figures)
    {
        using var loop = new GameLoop(new NullPlatform());
        var root = Build();
        var frames = FrameTimes.Measure(loop.RunFrame);
        figures.AtMost("frame with 1,000 widgets, 100 moving", frames.Milliseconds, "ms", 2);
        figures.AtMost("garbage of such a frame", frames.Bytes, "bytes", 0);
        root.DestroyNow();
    }

    static SceneObject Build()
    {
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -1000) }.AddComponent<Camera>();
        var root = new SceneObject("Canvas");
        root.AddComponent<CanvasScaler>();
        root.AddComponent<Canvas>().Camera = camera;
        var sprite = new Sprite(new Texture(64, 64)) { Border = new Vector4(16) };
        // Each turn makes four widgets, a panel with icon, name and dot, so 250 turns give the
        // 1,000.
        for (var i = 0; i < Widgets; i += 4)
        {
            // Rows hold 25 panels, 72 apart: i = 104 lands at x = 4 * 18 - 900 = -828 and y = 100
            // - 450 = -350.
            var panel = new SceneObject("Panel", root)
            {
                LocalPosition = new Vector3((i % 100 * 18) - 900, (i / 100 * 100) - 450, 0),
                SizeDelta = new Vector2(70, 90),
            };
            panel.Attach(new Image { Sprite = sprite, Type = ImageType.Sliced });
            new SceneObject("Icon", panel) { SizeDelta = new Vector2(40) }.AddComponent<Image>();
            new SceneObject("Name", panel) { SizeDelta = new Vector2(70, 30) }.Attach(new Label { Text = $"Entry {i}", Wrap = false });
            var dot = new SceneObject("Dot", panel) { SizeDelta = new Vector2(10) };
            dot.AddComponent<Image>();
            // This is the panel's number: 396 gives 99 and moves, 400 gives 100 and stays.
            if (i / 4 < Moving)
            {
                dot.AddComponent<Runner>();
            }
        }

        return root;
    }

    sealed class Runner : Component
    {
        protected override void OnFrame() => Object.AnchoredPosition = new Vector2(MathF.Sin((float)Time.Now) * 30, 0);
    }
}
