namespace Veltrane.Client;

/// <summary>The clock, the battery and the count of battles, over a game that saves power. A drag to the right takes it away.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_SLEEP_MODE", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIPowerSaveMode : SingleScreen<ZVCUIPowerSaveMode>
{
    /// <summary>Share of the slider's way for each pixel of the drag.</summary>
    const float DRAG_SENSITIVITY = 0.002f;
    const float FarEnough = 0.85f;
    const float LowBattery = 0.2f;
    const float FadeSeconds = 1.3f;

    readonly FrameTimer everySecond = new();
    float m_fDragOffset;
    bool m_bComplete;

    public Label m_lbTime = null!;
    public SceneObject m_objBlackScreen = null!;
    public PointerTriggers m_etBG = null!;
    public Slider m_Slider = null!;
    public Animator m_amtorBG = null!;
    public Image m_imgFadeIn = null!;
    public Label m_lbBattleProgressCount = null!;
    public SceneObject m_objBattery = null!;
    public Image m_ImgBattery = null!;
    public Label m_lbBatteryPercent = null!;
    public SceneObject m_objBattleText = null!;
    public SceneObject m_objJukeBoxText = null!;
    public Label m_lbJukeBoxPlayTitle = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "";

    public override bool IgnoreBackButtonWhenOpen => true;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.NEVER_UNLOAD;

    static ZVCPowerSaveMode Mode => Operations.Manager.GetZVCPowerSaveMode();

    public void Open()
    {
        if (!IsOpen)
        {
            UIOpened();
            m_bComplete = false;
            m_amtorBG.Play("ZVM_UI_SLEEP_MODE_EFFECT");
        }

        m_objBattleText.SetActive(!Mode.IsJukeBoxMode());
        m_objJukeBoxText.SetActive(Mode.IsJukeBoxMode());
        m_imgFadeIn.Color = m_imgFadeIn.Color with { A = 1 };
        m_imgFadeIn.TweenAlpha(0, FadeSeconds);
    }

    public void SetBlackScreen(bool bSet)
    {
        m_objBlackScreen.SetActive(bSet);
        ResetDragState();
        UpdateUI();
    }

    public void SetJukeBoxTitle(string title) => m_lbJukeBoxPlayTitle.Text = title;

    public void SetFinishJukeBox(bool bFinish)
    {
        if (bFinish)
        {
            SetJukeBoxTitle(ZVCStringTable.GetString("SI_PF_BGM_SLEEP_MODE_MUSIC_DONE"));
        }
    }

    protected override void InitUI()
    {
        m_etBG.Add(PointerEventKind.BeginDrag, _ => ResetDragState());
        m_etBG.Add(PointerEventKind.Drag, drag => DragTo(m_fDragOffset + drag.Delta.X));
        m_etBG.Add(
            PointerEventKind.EndDrag,
            _ =>
            {
                Mode.SetEnable(m_Slider.Value < FarEnough);
                ResetDragState();
            }
        );
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            UpdateUI();
        }
    }

    void ResetDragState() => DragTo(0);

    void DragTo(float offset) => (m_fDragOffset, m_Slider.Value) = (offset, Math.Clamp(offset * DRAG_SENSITIVITY, 0, 1));

    void UpdateUI()
    {
        var repeat = ZVCRepeatOperaion.Current!;
        m_lbTime.Text = $"{DateTime.Now:HH':'mm}";
        if (repeat.m_bIsOnGoing)
        {
            m_lbBattleProgressCount.Text = $"({repeat.m_CurrRepeatCount}/{repeat.m_MaxRepeatCount})";
        }
        else if (!m_bComplete && !Mode.IsJukeBoxMode())
        {
            m_bComplete = true;
            m_lbBattleProgressCount.Text = repeat.m_StopReason;
            m_amtorBG.Play("ZVM_UI_SLEEP_MODE_EFFECT_COMPLETE");
            Mode.SetLastKeyInputTime(Time.Now);
        }

        m_objBattery.SetActive(Battery.Level is { } level && ShowBattery(level));
    }

    bool ShowBattery(float level)
    {
        (m_ImgBattery.FillAmount, m_ImgBattery.Color) = (level, level <= LowBattery ? Palette.Harm : Palette.Text);
        m_lbBatteryPercent.Text = $"{MathF.Round(level * 100)}%";
        return true;
    }
}
