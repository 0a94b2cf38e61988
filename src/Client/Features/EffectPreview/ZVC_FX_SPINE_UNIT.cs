using System.Numerics;

namespace Veltrane.Client;

/// <summary>Walks a previewed unit with the arrow keys or A and D, and presses buttons of the preview with 1 to 0, Q, W, E and R.</summary>
public sealed class ZVC_FX_SPINE_UNIT : Component
{
    static readonly Key[] ActionKeys =
    [
        Key.D1,
        Key.D2,
        Key.D3,
        Key.D4,
        Key.D5,
        Key.D6,
        Key.D7,
        Key.D8,
        Key.D9,
        Key.D0,
        Key.Q,
        Key.W,
        Key.E,
        Key.R,
    ];

    bool isRunning;
    bool isAstand;

    public ZVC_FX_SPINE_EVENT? Spine_Event;
    public SceneObject? Root;

    /// <summary>Hundreds of units a second.</summary>
    public float speed = 1;
    public string RunAnimation = "RUN";
    public string AstandAnimation = "ASTAND";

    /// <summary>In the order of the keys; empty: those below <see cref="Spine_Event"/>.</summary>
    public List<ZVCUIComStateButton> Actions = [];

    /// <summary>The root's angles when it goes right, and left.</summary>
    public Vector3 front;
    public Vector3 back = new(0, 180, 0);

    public void SetButton() => Actions = Spine_Event?.Object.GetComponentsBelow<ZVCUIComStateButton>() ?? Actions;

    protected override void OnFirstFrame()
    {
        if (Actions.Count == 0)
        {
            SetButton();
        }
    }

    protected override void OnFrame()
    {
        var horizontal = (Input.IsHeld(Key.Right) || Input.IsHeld(Key.D) ? 1 : 0) - (Input.IsHeld(Key.Left) || Input.IsHeld(Key.A) ? 1 : 0);
        if (horizontal == 0)
        {
            ActionAstand();
        }
        else
        {
            ActionRun();
            Root?.LocalAngles = horizontal > 0 ? front : back;
            Root?.Translate(Vector3.UnitX * (speed * 100 * Time.Delta));
            Root?.LocalPosition = Root.LocalPosition with { Z = 0 };
        }

        for (var i = 0; i < Math.Min(Actions.Count, ActionKeys.Length); i++)
        {
            if (Input.IsPressed(ActionKeys[i]))
            {
                Actions[i].PointerClick.Invoke();
            }
        }
    }

    void ActionRun()
    {
        if (!isRunning)
        {
            Spine_Event?.SetAnimationName(RunAnimation);
        }

        (isRunning, isAstand) = (true, false);
    }

    void ActionAstand()
    {
        if (!isAstand)
        {
            Spine_Event?.SetAnimationName(AstandAnimation);
        }

        (isRunning, isAstand) = (false, true);
    }
}
