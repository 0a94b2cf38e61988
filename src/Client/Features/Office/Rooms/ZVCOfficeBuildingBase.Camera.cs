using System.Numerics;

namespace Veltrane.Client;

// The view is dragged, moved by keys and zoomed. Past the edge it stretches like rubber, and springs back when let go.
public abstract partial class ZVCOfficeBuildingBase
{
    /// <summary>The background is as wide as that, and its height follows the screen that layouts are made for.</summary>
    public float m_fBGWidth = 5708;

    /// <summary>How far one can pull the view over the edge.</summary>
    public Vector2 m_vCameraOverflowRange = new(300, 200);

    public bool m_bEnableDrag = true;
    public float m_fScrollSensibility = 1;

    /// <summary>The part of the way back that is made in a frame.</summary>
    public float m_fCamReturnRate = 0.2f;

    public float m_fPinchZoomRate = 0.5f;
    public float m_fKeyboardMoveSpeed = 10;
    public float m_fScrollZoomSensibility = 100;

    /// <summary>The room stands that much to the left, for somebody who is shown beside it.</summary>
    float m_fCameraOffset;

    Rect m_rectCamMoveRange;
    Rect m_rectCamLimit;
    Vector2 m_vTotalMove;
    Vector2 m_vCamPosBefore;
    bool m_bDragging;

    /// <summary>Half the height of what the camera shows. Less is nearer.</summary>
    public static float MinOrthoSize => ViewHeight * 0.25f;

    public float MaxOrthoSize
    {
        get
        {
            var half = (new Vector2(m_fBGWidth, m_fBGHeight) / 2) - m_vCameraOverflowRange - new Vector2(MathF.Abs(m_fCameraOffset), 0);
            return Math.Min(Aspect > half.X / half.Y ? half.X / Aspect : half.Y, ViewHeight);
        }
    }

    float m_fBGHeight => m_fBGWidth * 1080 / 1920;

    /// <summary>In units of the layout: in pixels every window would show another part of the room.</summary>
    static float ViewHeight => ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas)?.Size.Y ?? 1080;

    static float Aspect => ZVCCamera.GetScreenRatio(bSafeRect: false);

    static float OrthoSize
    {
        get => ZVCCamera.GetCamera()?.Size ?? 1;
        set => ZVCCamera.GetCamera()?.Size = value;
    }

    static Vector2 CameraPos => new(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY());

    public void SetCamera()
    {
        ZVCCamera.GetCamera()?.Orthographic = true;
        SetDefaultCam();
    }

    public void SetDefaultCam()
    {
        OrthoSize = MaxOrthoSize;
        CalcuateCamMoveRange();
        MoveCameraTo(m_rectWorld.Center - new Vector2(m_fCameraOffset, 0), bForce: false);
    }

    public void SetCameraOffset(float offset)
    {
        m_fCameraOffset = offset;
        SetBackgroundSize();
    }

    public void SetEnableDrag(bool bSet) => m_bEnableDrag = bSet;

    public virtual void OnBeginDrag(PointerEventData eventData)
    {
        if (m_bEnableDrag)
        {
            m_bDragging = true;
            BeginMove();
        }
    }

    public virtual void OnDrag(PointerEventData eventData)
    {
        if (!m_bEnableDrag || !m_bDragging)
        {
            return;
        }

        if (Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift))
        {
            Zoom(eventData.Delta.X + eventData.Delta.Y);
        }
        else if (ZVCScenManager.GetScenManager() is { } scenes && scenes.GetHasPinch())
        {
            Zoom(m_fPinchZoomRate * scenes.GetPinchDeltaMagnitude() * ViewHeight);
        }
        else
        {
            MoveCamera(m_fScrollSensibility * eventData.Delta);
        }
    }

    public virtual void OnEndDrag(PointerEventData eventData) => m_bDragging = false;

    public virtual void OnScroll(PointerEventData eventData) => Zoom(m_fScrollZoomSensibility * eventData.ScrollDelta.Y);

    void ProcessCameraUpdate()
    {
        var step = ZVCInputManager.GetMoveVector() * m_fKeyboardMoveSpeed;
        if (step.LengthSquared() >= 1e-10f)
        {
            BeginMove();
            MoveCamera(-step);
        }
        else if (!m_bDragging)
        {
            CamReturnStep();
        }

        if (ZVCInputManager.IsHotkeyPressed(HotkeyEventType.Plus))
        {
            Zoom(m_fKeyboardMoveSpeed);
        }
        else if (ZVCInputManager.IsHotkeyPressed(HotkeyEventType.Minus))
        {
            Zoom(-m_fKeyboardMoveSpeed);
        }
    }

    /// <summary>Keeps the view, with what it may be pulled over the edge, within the background.</summary>
    void CalcuateCamMoveRange()
    {
        var half = new Vector2(m_fBGWidth, m_fBGHeight) / 2;
        var offset = new Vector2(m_fCameraOffset, 0);
        m_rectCamLimit = new Rect(-half - offset, half * 2);
        var free = Vector2.Max(half - m_vCameraOverflowRange - (OrthoSize * new Vector2(Aspect, 1)), Vector2.Zero);
        m_rectCamMoveRange = new Rect(-free - offset, free * 2);
    }

    void BeginMove() => (m_vTotalMove, m_vCamPosBefore) = (Vector2.Zero, CameraPos);

    /// <param name="delta">Pixels that the picture is to move by.</param>
    void MoveCamera(Vector2 delta)
    {
        m_vTotalMove -= delta * OrthoSize / Screen.Height;
        var target = m_vCamPosBefore + m_vTotalMove;
        var within = Vector2.Clamp(target, m_rectCamMoveRange.Min, m_rectCamMoveRange.Max);
        var over = target - within;
        MoveCameraTo(
            within + new Vector2(Rubber(over.X, m_vCameraOverflowRange.X), Rubber(over.Y, m_vCameraOverflowRange.Y)),
            bForce: true
        );
    }

    /// <summary>Grows with the pull and never reaches the limit.</summary>
    static float Rubber(float currentValue, float limit) => currentValue * limit / (MathF.Abs(currentValue) + limit);

    void CamReturnStep()
    {
        const float AsGoodAsThere = 0.001f;
        var now = CameraPos;
        var edge = Vector2.Clamp(now, m_rectCamMoveRange.Min, m_rectCamMoveRange.Max);
        var left = (now - edge) * (1 - m_fCamReturnRate);
        left *= new Vector2(MathF.Abs(left.X) < AsGoodAsThere ? 0 : 1, MathF.Abs(left.Y) < AsGoodAsThere ? 0 : 1);
        MoveCameraTo(edge + left, bForce: true);
    }

    void Zoom(float zoomDelta)
    {
        OrthoSize = Math.Clamp(OrthoSize - zoomDelta, MinOrthoSize, Math.Max(MinOrthoSize, MaxOrthoSize));
        CalcuateCamMoveRange();
        MoveCameraTo(Vector2.Clamp(CameraPos, m_rectCamLimit.Min, m_rectCamLimit.Max), bForce: false);
    }

    static void MoveCameraTo(Vector2 pos, bool bForce) =>
        ZVCCamera.SetPos(new Vector3(pos, ZVCCamera.GetPosNowZ()), bTrackingStop: true, bForce);
}
