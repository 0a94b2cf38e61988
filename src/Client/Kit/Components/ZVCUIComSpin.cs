using System.Numerics;

namespace Veltrane.Client;

/// <summary>Entries that stand in a circle around an upright axis. Drags, the wheel and two keys turn the next one to the front.</summary>
public sealed class ZVCUIComSpin : Component, IBeginDrag, IDrag, IEndDrag, IScroll
{
    public delegate void OnSelectItem(int selectedIndex);

    const float FullTurn = 360;

    int m_ItemCount = 3;
    int m_SelectedItemIndex;
    float RotOffset;
    bool m_bDrag;
    ZVCUIBase? m_uiBase;
    Tween? turn;

    [NotInLayout]
    public OnSelectItem? dOnSelectItem;

    /// <summary>Seconds of a turn by one entry.</summary>
    public float m_fMenuSpinTime = 1;

    /// <summary>Entries a second that a drag turns at most.</summary>
    public float MAX_ROT_SPEED = 2;

    public Ease m_eEase = Ease.OutBack;

    /// <summary>Degrees for a pixel of the finger's way.</summary>
    public float m_fRate = -0.2f;

    /// <summary>How far a drag goes, in entries.</summary>
    public float m_fRotateLimitRate = 1.25f;

    /// <summary>Degrees from which on a drag changes the entry.</summary>
    public float ROT_THRESHOLD = 6;

    float MENU_ANGLE => FullTurn / m_ItemCount;

    float Turn
    {
        get => Object.LocalAngles.Y;
        set => Object.LocalAngles = Object.LocalAngles with { Y = value };
    }

    public void Init(int itemCount, ZVCUIBase? uiBase)
    {
        m_uiBase = uiBase;
        m_ItemCount = Math.Max(itemCount, 1);
        m_SelectedItemIndex = 0;
        turn?.Stop();
        Object.LocalAngles = Vector3.Zero;
    }

    /// <summary>Turns to an entry and reports it to the listener.</summary>
    public void SetItem(int menuIndex)
    {
        RotateToIndex(menuIndex, bAnimate: true);
        dOnSelectItem?.Invoke(menuIndex);
    }

    public void RotateToIndex(int menuIndex, bool bAnimate)
    {
        m_SelectedItemIndex = menuIndex;
        turn?.Stop();
        var angle = GetMenuRotAngle(menuIndex);
        if (!bAnimate)
        {
            Turn = angle;
            return;
        }

        // The shorter way round.
        Turn = NormalizeAngle(Turn, angle - (FullTurn / 2));
        var time = m_fMenuSpinTime * Math.Min(MathF.Abs(angle - Turn) / MENU_ANGLE, 1);
        turn = Tweens.Run(this, Turn, angle, time, value => Turn = value).Eased(m_eEase);
    }

    public void ChangeMenuByRotOffset(float RotateOffset)
    {
        m_bDrag = false;
        var step =
            RotateOffset >= ROT_THRESHOLD ? 1
            : RotateOffset <= -ROT_THRESHOLD ? -1
            : 0;
        SetItem((m_SelectedItemIndex + step + m_ItemCount) % m_ItemCount);
    }

    public float GetMenuRotAngle(int menuindex) => MENU_ANGLE * menuindex;

    /// <summary>How far an entry is from the front, in entries.</summary>
    public float GetDeltaIndex(int index) => NormalizeAngle(Turn - GetMenuRotAngle(index), -FullTurn / 2) / MENU_ANGLE;

    public void OnBeginDrag(PointerEventData eventData)
    {
        RotOffset = 0;
        m_bDrag = true;
        turn?.Complete();
    }

    public void OnDrag(PointerEventData eventData)
    {
        if (!m_bDrag)
        {
            return;
        }

        var fastest = MENU_ANGLE * Time.Delta * MAX_ROT_SPEED;
        RotOffset += Math.Clamp(m_fRate * eventData.Delta.X, -fastest, fastest);
        var limit = MENU_ANGLE * m_fRotateLimitRate;
        var part = Math.Min(MathF.Abs(RotOffset) / limit, 1);
        Turn = GetMenuRotAngle(m_SelectedItemIndex) + MathF.CopySign(limit * (1 - MathF.Pow(1 - part, 3)), RotOffset);
    }

    public void OnEndDrag(PointerEventData eventData)
    {
        ChangeMenuByRotOffset(RotOffset);
        RotOffset = 0;
    }

    public void OnScroll(PointerEventData eventData)
    {
        if (Input.WheelStep != 0)
        {
            ChangeMenuByRotOffset(-Input.WheelStep * ROT_THRESHOLD);
        }
    }

    protected override void OnFrame()
    {
        if (!ZVCUIManager.IsTopmostUI(m_uiBase))
        {
            return;
        }

        TurnByKey(HotkeyEventType.Left, -ROT_THRESHOLD);
        TurnByKey(HotkeyEventType.Right, ROT_THRESHOLD);
        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(Object, [HotkeyEventType.Left, HotkeyEventType.Right]);
        }
    }

    protected override void OnDeactivated()
    {
        m_bDrag = false;
        RotateToIndex(m_SelectedItemIndex, bAnimate: false);
    }

    void TurnByKey(HotkeyEventType key, float offset)
    {
        if (ZVCInputManager.CheckHotKeyEvent(key))
        {
            ChangeMenuByRotOffset(offset);
            ZVCInputManager.ConsumeHotKeyEvent(key);
        }
    }

    /// <summary>The same angle within a full turn from the lowest one.</summary>
    static float NormalizeAngle(float value, float lowest) => value - (MathF.Floor((value - lowest) / FullTurn) * FullTurn);
}
