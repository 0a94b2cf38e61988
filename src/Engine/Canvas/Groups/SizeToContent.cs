namespace Veltrane.Engine;

/// <summary>
/// Gives its object the size that its text, picture or group wants. Below a group it does nothing: the group asks for that size itself.
/// </summary>
public sealed class SizeToContent : LayoutController
{
    public bool Width
    {
        get;
        set => Change(ref field, value);
    }

    public bool Height
    {
        get;
        set => Change(ref field, value);
    }

    internal void Apply(int axis)
    {
        if (!(axis == 0 ? Width : Height))
        {
            return;
        }

        var length = LayoutWish.Of(Object, axis)?.Preferred ?? Object.GetComponent<Image>()?.Sprite?.Size[axis];
        if (length is { } wanted)
        {
            LayoutPass.SetLength(Object, axis, wanted);
        }
    }
}
