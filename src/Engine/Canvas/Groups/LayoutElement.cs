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

    protected override void OnActivated() => MarkParent();

    protected override void OnDeactivated() => LayoutPass.Mark(Object);

    void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkParent();
        }
    }

    void MarkParent()
    {
        if (IsRunning)
        {
            LayoutPass.Mark(Object);
        }
    }
}
