using System.Numerics;

namespace Veltrane.Client;

/// <summary>Draws how far an attack reaches, as a bar, with the line of its object.</summary>
public sealed class DrawHitBox : Component
{
    bool show = true;

    public Color BoxColor = Color.White;

    /// <summary>Length and thickness.</summary>
    public Vector2 BoxSize;

    /// <summary>Off: the bar starts at the object.</summary>
    public bool Centered;
    public bool AutoDisable;

    /// <summary>Seconds.</summary>
    public float Lifetime = 1;

    /// <summary>One that is hidden shows again at its next activation.</summary>
    public void ShowHitBox(bool toggle)
    {
        show = toggle;
        if (!toggle)
        {
            Disappear();
        }
    }

    protected override void OnActivated()
    {
        if (GetComponent<LineRenderer>() is not { } rend)
        {
            return;
        }

        var start = Centered ? -BoxSize.X / 2 : 0;
        rend.Points = [new Vector3(start, 0, 0), new Vector3(start + BoxSize.X, 0, 0)];
        (rend.UseWorldSpace, rend.WidthMultiplier, rend.StartColor, rend.EndColor) = (false, BoxSize.Y, BoxColor, BoxColor);
        (rend.SortingLayer, rend.SortingOrder, rend.Enabled) = ("GAME_UI_FRONT", 0, show);
        if (AutoDisable)
        {
            HandleDisappear();
        }
    }

    void HandleDisappear()
    {
        CancelCalls();
        CallLater(Disappear, Lifetime);
    }

    void Disappear() => GetComponent<LineRenderer>()?.Enabled = false;
}
