namespace Veltrane.Engine;

/// <summary>How long an object wants to be along one axis.</summary>
readonly record struct LayoutWish(float Minimum, float Preferred, float Flexible)
{
    /// <summary>What <see cref="Minimum"/> and <see cref="Preferred"/> must not be undercut by when the room is shared.</summary>
    public float Clamp(float room) => Math.Max(Minimum, Math.Min(Preferred, room));

    /// <summary>The wish of an object, or null where nothing on it has one: it then keeps the size that it has.</summary>
    /// <param name="isInRow">Neighbours lay claim to the width.</param>
    public static LayoutWish? Of(SceneObject target, int axis, bool isInRow = false)
    {
        LayoutWish? content = null;
        LayoutElement? element = null;
        foreach (var component in target.ComponentList)
        {
            switch (component)
            {
                case { Enabled: false }:
                    break;
                case LayoutElement found:
                    element = found;
                    break;
                case LayoutGroup group:
                    content = Larger(content, group.Measure(axis));
                    break;
                case ILayoutSized sized:
                    var length = axis == 0 ? sized.PreferredWidth : sized.PreferredHeight;
                    content = Larger(content, new LayoutWish(axis == 0 && isInRow && !sized.CanNarrow ? length : 0, length, 0));
                    break;
            }
        }

        return element?.Over(content, axis) ?? content;
    }

    static LayoutWish Larger(LayoutWish? a, LayoutWish b) =>
        a is { } other
            ? new LayoutWish(
                Math.Max(other.Minimum, b.Minimum),
                Math.Max(other.Preferred, b.Preferred),
                Math.Max(other.Flexible, b.Flexible)
            )
            : b;
}
