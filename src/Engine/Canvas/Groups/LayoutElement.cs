namespace Veltrane.Engine;

/// <summary>Says how large a group should make the object, whatever its content wants. Values below 0 say nothing.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>The group passes the object over.</summary>
    public bool IgnoreLayout
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Given to it even where the room is too small.</summary>
    public float MinWidth
    {
        get;
        set => Change(ref field, value);
    } = -1;

    public float MinHeight
    {
        get;
        set => Change(ref field, value);
    } = -1;

    public float PreferredWidth
    {
        get;
        set => Change(ref field, value);
    } = -1;

    public float PreferredHeight
    {
        get;
        set => Change(ref field, value);
    } = -1;

    /// <summary>The object's weight when the room that is left is shared out.</summary>
    public float FlexibleWidth
    {
        get;
        set => Change(ref field, value);
    } = -1;

    public float FlexibleHeight
    {
        get;
        set => Change(ref field, value);
    } = -1;

    internal static bool IsPassedOver(SceneObject child) => child.GetComponent<LayoutElement>() is { Enabled: true, IgnoreLayout: true };

    /// <summary>The own values, and where there are none those of the content.</summary>
    internal LayoutWish? Over(LayoutWish? content, int axis)
    {
        var (minimum, preferred, flexible) =
            axis == 0 ? (MinWidth, PreferredWidth, FlexibleWidth) : (MinHeight, PreferredHeight, FlexibleHeight);
        if (minimum < 0 && preferred < 0 && flexible < 0)
        {
            return content;
        }

        var least = minimum >= 0 ? minimum : content?.Minimum ?? 0;
        return new LayoutWish(
            least,
            Math.Max(least, preferred >= 0 ? preferred : content?.Preferred ?? 0),
            flexible >= 0 ? flexible : content?.Flexible ?? 0
        );
    }

    protected override void OnActivated() => MarkBoth();

    protected override void OnDeactivated() => MarkBoth();

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
        {
            return;
        }

        field = value;
        if (IsRunning)
        {
            MarkBoth();
        }
    }

    /// <summary>Marks the parent as well: it hears nothing from a child that its layout passes over.</summary>
    void MarkBoth()
    {
        LayoutPass.Mark(Object);
        if (Object.Parent is { } parent)
        {
            LayoutPass.MarkChildren(parent);
        }
    }
}
