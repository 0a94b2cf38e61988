using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Turns the clips of a draw list into what the graphics card can do fast: an upright rectangle is a scissor; turned rectangles and
/// pictures are areas that the shader looks up, with smooth edges.
/// </summary>
sealed class ClipAreas
{
    /// <summary>More turned or picture-shaped clips inside one another are not told apart.</summary>
    public const int MostAreas = 3;

    const float Upright = 0.1f;

    readonly List<State> states = [];
    readonly List<int> stateOfClip = [];

    public State this[int state] => states[state];

    /// <summary>Clips that cut alike have the same state, so that their contents can be drawn together.</summary>
    public int StateOf(int clip) => clip < 0 ? 0 : stateOfClip[clip];

    public void Resolve(ReadOnlySpan<Clip> clips, in Matrix4x4 worldToClip, (int X, int Y, int Width, int Height) view)
    {
        states.Clear();
        stateOfClip.Clear();
        states.Add(new State(view.X, view.Y, view.Width, view.Height));
        for (var i = 0; i < clips.Length; i++)
        {
            var state = Cut(states[StateOf(clips[i].Outer)], clips[i], i, worldToClip, view);
            var known = states.IndexOf(state);
            if (known < 0)
            {
                known = states.Count;
                states.Add(state);
            }

            stateOfClip.Add(known);
        }
    }

    static State Cut(State outer, in Clip clip, int index, in Matrix4x4 worldToClip, (int X, int Y, int Width, int Height) view)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        if (
            !Project(clip.LowerLeft, worldToClip, view, out corners[0])
            || !Project(clip.UpperLeft, worldToClip, view, out corners[1])
            || !Project(clip.UpperRight, worldToClip, view, out corners[2])
            || !Project(clip.LowerRight, worldToClip, view, out corners[3])
        )
        {
            // A corner lies behind the camera, so nothing sound can be said about the box on the screen.
            return outer.WithArea(index);
        }

        var low = Vector2.Min(Vector2.Min(corners[0], corners[1]), Vector2.Min(corners[2], corners[3]));
        var high = Vector2.Max(Vector2.Max(corners[0], corners[1]), Vector2.Max(corners[2], corners[3]));
        var upright = IsUpright(corners[0], corners[1], corners[2]);
        // Turned areas have soft edges that reach half a pixel out.
        var state = upright
            ? outer.Within((int)MathF.Round(low.X), (int)MathF.Round(low.Y), (int)MathF.Round(high.X), (int)MathF.Round(high.Y))
            : outer.Within(
                (int)MathF.Floor(low.X - 1),
                (int)MathF.Floor(low.Y - 1),
                (int)MathF.Ceiling(high.X + 1),
                (int)MathF.Ceiling(high.Y + 1)
            );
        return upright && clip.Shape is null ? state : state.WithArea(index);
    }

    static bool IsUpright(Vector2 a, Vector2 b, Vector2 c)
    {
        var (first, second) = (Vector2.Abs(b - a), Vector2.Abs(c - b));
        return (first.X < Upright && second.Y < Upright) || (first.Y < Upright && second.X < Upright);
    }

    static bool Project(Vector3 point, in Matrix4x4 worldToClip, (int X, int Y, int Width, int Height) view, out Vector2 pixel)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), worldToClip);
        if (clip.W < 1e-5f)
        {
            pixel = default;
            return false;
        }

        var part = (new Vector2(clip.X, clip.Y) / clip.W / 2) + new Vector2(0.5f);
        // Far outside, whole numbers would overflow.
        pixel = new Vector2(view.X, view.Y) + (Vector2.Clamp(part, new Vector2(-4), new Vector2(5)) * new Vector2(view.Width, view.Height));
        return true;
    }

    /// <summary>A scissor in pixels of the target and up to three clips, by index, for the shader; -1 is none.</summary>
    public readonly record struct State(int X, int Y, int Width, int Height, int First = -1, int Second = -1, int Third = -1)
    {
        public int AreaCount =>
            First < 0 ? 0
            : Second < 0 ? 1
            : Third < 0 ? 2
            : 3;

        public int Area(int number) =>
            number switch
            {
                0 => First,
                1 => Second,
                _ => Third,
            };

        public State Within(int left, int bottom, int right, int top)
        {
            var (x, y) = (Math.Max(X, left), Math.Max(Y, bottom));
            return this with
            {
                X = x,
                Y = y,
                Width = Math.Max(Math.Min(X + Width, right) - x, 0),
                Height = Math.Max(Math.Min(Y + Height, top) - y, 0),
            };
        }

        public State WithArea(int clip) =>
            AreaCount switch
            {
                0 => this with { First = clip },
                1 => this with { Second = clip },
                _ => this with { Third = clip },
            };
    }
}
