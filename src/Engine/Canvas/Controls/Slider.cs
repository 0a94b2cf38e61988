using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A value between two limits, shown by a bar and a handle and set by dragging.</summary>
public sealed class Slider : Component, IPointerDown, IPotentialDrag, IDrag, ISelectable
{
    float value;

    public float Min
    {
        get;
        set
        {
            field = value;
            Take(Value);
            Show();
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            Take(Value);
            Show();
        }
    } = 1;

    /// <summary>Only whole numbers.</summary>
    public bool WholeNumbers
    {
        get;
        set
        {
            field = value;
            Take(Value);
        }
    }

    /// <summary>Kept within the limits. A different value is told to the listeners, whoever sets it; the same one is not.</summary>
    public float Value
    {
        get => value;
        set => Take(value);
    }

    /// <summary>The value's place between the limits, 0 to 1.</summary>
    [NotInLayout]
    public float NormalizedValue
    {
        get => Max > Min ? (Value - Min) / (Max - Min) : 0;
        set => Value = float.Lerp(Min, Max, value);
    }

    /// <summary>Grows upwards, not to the right.</summary>
    public bool IsVertical { get; set; }

    public bool AcceptsInput { get; set; } = true;

    /// <summary>Stretched over the part of its parent that the value fills; a filled image is filled instead.</summary>
    public SceneObject? Fill { get; set; }

    /// <summary>Moved to the value's place in its parent.</summary>
    public SceneObject? Handle { get; set; }

    public ListenerList<float> ValueChanged { get; } = new();

    public bool CanSelect => AcceptsInput;

    public void OnPointerDown(PointerEventData eventData) => Follow(eventData);

    public void OnInitializePotentialDrag(PointerEventData eventData) => eventData.UseDragThreshold = false;

    public void OnDrag(PointerEventData eventData) => Follow(eventData);

    public void OnSelected() { }

    public void OnDeselected() { }

    protected override void OnCreated() => Show();

    void Take(float wanted)
    {
        wanted = Math.Clamp(float.IsNaN(wanted) ? Min : wanted, Min, Math.Max(Min, Max));
        wanted = WholeNumbers ? MathF.Round(wanted) : wanted;
        if (value == wanted)
        {
            return;
        }

        value = wanted;
        Show();
        ValueChanged.Invoke(wanted);
    }

    void Follow(PointerEventData eventData)
    {
        var track = Handle?.Parent ?? Fill?.Parent ?? Object;
        if (!AcceptsInput || !ScreenPoints.TryToLocal(track, eventData.Position, null, out var local))
        {
            return;
        }

        var (rect, axis) = (track.Rect, IsVertical ? 1 : 0);
        if (rect.Size[axis] > 0)
        {
            NormalizedValue = Math.Clamp((local - rect.Min)[axis] / rect.Size[axis], 0, 1);
        }
    }

    void Show()
    {
        var part = NormalizedValue;
        if (Fill?.GetComponent<Image>() is { Type: ImageType.Filled } image)
        {
            image.FillAmount = part;
        }
        else if (Fill is { } fill)
        {
            fill.AnchorMax = IsVertical ? new Vector2(fill.AnchorMax.X, part) : new Vector2(part, fill.AnchorMax.Y);
        }

        if (Handle is { } handle)
        {
            handle.AnchorMin = IsVertical ? new Vector2(handle.AnchorMin.X, part) : new Vector2(part, handle.AnchorMin.Y);
            handle.AnchorMax = IsVertical ? new Vector2(handle.AnchorMax.X, part) : new Vector2(part, handle.AnchorMax.Y);
        }
    }
}
