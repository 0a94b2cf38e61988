using System.Numerics;

namespace Veltrane.Client;

// The touches that began in this frame, and the pinch of two fingers, for whoever wants them without asking the devices.
public sealed partial class ZVCScenManager
{
    const int TouchSlots = 3;
    const string TouchEffect = "AB_fx_ui_touch";

    static readonly Key[] mouseButtons = [Key.MouseLeft, Key.MouseRight, Key.MouseMiddle];

    readonly bool[] m_bTouch = new bool[TouchSlots];
    readonly Vector2[] m_TouchPos2D = new Vector2[TouchSlots];
    bool m_bHasPinch;
    float m_fPinchDeltaMagnitude;
    Vector2 m_vPinchCenter;

    /// <summary>That touch or mouse button went down in this frame.</summary>
    public bool GetHasTouch(int index) => m_bTouch[index];

    /// <summary>Where it last went down, in pixels.</summary>
    public Vector2 GetTouchPos2D(int index) => m_TouchPos2D[index];

    public Vector3 GetTouchPos3D(int index) => ZVCCamera.GetScreenPosToWorldPos(m_TouchPos2D[index].X, m_TouchPos2D[index].Y);

    public bool GetHasPinch() => m_bHasPinch;

    /// <summary>Above 0 while the fingers part. It keeps its last value until somebody resets it.</summary>
    public float GetPinchDeltaMagnitude() => m_fPinchDeltaMagnitude;

    public void ResetPinchDeltaMagnitude() => m_fPinchDeltaMagnitude = 0;

    public Vector2 GetPinchCenter() => m_vPinchCenter;

    void GetTouch()
    {
        for (var i = 0; i < TouchSlots; i++)
        {
            var touched = Input.IsPointerPressed(i);
            m_bTouch[i] = touched || Input.IsPressed(mouseButtons[i]);
            if (m_bTouch[i])
            {
                m_TouchPos2D[i] = touched ? Input.Pointers[i].Position : Input.PointerPosition;
            }
        }

        m_bHasPinch = Input.TouchCount == 2 && Input.Pointers.Count >= 2;
        if (m_bHasPinch)
        {
            MeasurePinch(Input.Pointers[0].Position, Input.Pointers[1].Position);
        }
    }

    void ShowTouches()
    {
        if (GetNowScenID() == ZVM_SCEN_ID.NSI_GAME || m_rtNUF_AFTER_UI_EFFECT is not { IsActive: true } layer)
        {
            return;
        }

        for (var i = 0; i < TouchSlots; i++)
        {
            if (m_bTouch[i] && ScreenPoints.TryToLocal(layer, m_TouchPos2D[i], ZVCCamera.GetSubUICamera(), out var at))
            {
                m_ZVCEffectManager.UseEffect(
                    0,
                    TouchEffect,
                    TouchEffect,
                    ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_AFTER_UI_EFFECT,
                    at.X,
                    at.Y,
                    GetTouchPos3D(i).Z + 10,
                    animName: "BASE"
                );
            }
        }
    }

    void MeasurePinch(Vector2 first, Vector2 second)
    {
        var before = first - Input.MovementOf(0) - (second - Input.MovementOf(1));
        m_fPinchDeltaMagnitude = ((first - second).LengthSquared() - before.LengthSquared()) / (Screen.Size.X * Screen.Size.X);
        m_vPinchCenter = (first + second) / 2;
    }
}
