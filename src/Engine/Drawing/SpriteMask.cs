using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Its object's rectangle cuts the figures of the world that ask for it. Of several, the one activated last counts.</summary>
public sealed class SpriteMask : Component
{
    /// <summary>Further than any figure reaches, in the mask's own units.</summary>
    const float Far = 10_000;

    static readonly List<SpriteMask> Running = [];

    /// <summary>The number of areas that together cover what is left to see.</summary>
    internal static int CountAreas(MaskInteraction interaction) =>
        interaction == MaskInteraction.Inside ? Math.Min(1, Running.Count)
        : interaction == MaskInteraction.Outside && Running.Count > 0 ? 4
        : 1;

    /// <summary>Null where nothing is cut.</summary>
    internal static Clip? GetArea(MaskInteraction interaction, int index)
    {
        if (interaction == MaskInteraction.None || Running is not [.., { Object: var mask }])
        {
            return null;
        }

        var rect = mask.Rect;
        var (left, bottom, right, top) = (interaction, index) switch
        {
            (MaskInteraction.Inside, _) => (rect.Left, rect.Bottom, rect.Right, rect.Top),
            (_, 0) => (-Far, -Far, rect.Left, Far),
            (_, 1) => (rect.Right, -Far, Far, Far),
            (_, 2) => (rect.Left, -Far, rect.Right, rect.Bottom),
            _ => (rect.Left, rect.Top, rect.Right, Far),
        };
        return new Clip(At(left, bottom), At(left, top), At(right, top), At(right, bottom));

        Vector3 At(float x, float y) => mask.ToWorld(new Vector3(x, y, 0));
    }

    protected override void OnActivated() => Running.Add(this);

    protected override void OnDeactivated() => Running.Remove(this);
}
