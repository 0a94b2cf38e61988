using System.Numerics;

namespace Veltrane.Client;

/// <summary>How a button gives way under a finger: its scale, and the area that keeps the pointer over it while it is smaller.</summary>
sealed class ButtonBody
{
    /// <summary>How far the area reaches beyond each edge, as a part of the button's size.</summary>
    const float Margin = 0.2f;

    readonly ZVMTrackingFloat scale = new();
    SceneObject? button;
    SceneObject? area;
    Vector2 scaleAtRest = Vector2.One;

    /// <summary>As this class left the object. Whoever has scaled it since then means its size at rest.</summary>
    Vector3 given;

    /// <summary>Takes the object's present scale as that of the button at rest.</summary>
    public void Take(SceneObject target)
    {
        (button, given) = (target, target.LocalScale);
        scaleAtRest = new Vector2(given.X, given.Y);
        scale.SetNowValue(1);
    }

    public void Press(float touchSize, float seconds)
    {
        FollowOthers();
        scale.SetNowValue(1);
        Track(touchSize, seconds);
        if (touchSize < 1 && area == null && button != null)
        {
            area = MakeArea(button);
        }
    }

    public void Release(float restSize, float seconds)
    {
        Track(restSize, seconds);
        DropArea();
    }

    /// <summary>Out of sight, the button hears of no release. Its area would come back with it, and lie over its neighbours.</summary>
    public void Vanish()
    {
        Jump(1);
        DropArea();
    }

    public void Track(float size, float seconds)
    {
        FollowOthers();
        scale.SetTracking(size, seconds, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    public void Jump(float size)
    {
        FollowOthers();
        scale.SetNowValue(size);
        Apply();
    }

    public void Step()
    {
        FollowOthers();
        if (scale.IsTracking())
        {
            scale.Update(Time.Delta);
            Apply();
        }
    }

    void Apply()
    {
        if (button is not null)
        {
            button.LocalScale = given = new Vector3(scaleAtRest * scale.GetNowValue(), 1);
        }
    }

    void DropArea()
    {
        area?.Destroy();
        area = null;
    }

    void FollowOthers()
    {
        if (button is not null && button.LocalScale != given)
        {
            Take(button);
        }
    }

    static SceneObject MakeArea(SceneObject button)
    {
        var area = SceneObject.Hold("TempRaycaster", button);
        var margin = button.GetSize() * Margin;
        area.AnchorMin = Vector2.Zero;
        area.AnchorMax = Vector2.One;
        area.OffsetMin = -margin;
        area.OffsetMax = margin;
        area.Attach(new LayoutElement { IgnoreLayout = true });
        area.Attach(new ZVCUIComRaycastTarget());
        area.Release();
        return area;
    }
}
