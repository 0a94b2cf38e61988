namespace Veltrane.Client;

/// <summary>Points at one thing and says when the player has done what was asked. Whoever opens it closes it too.</summary>
[ScreenLayout("ab_ui_zvm_ui_tutorial", "ZVM_UI_TUTORIAL_GUIDE", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIOverlayTutorialGuide : SingleScreen<ZVCUIOverlayTutorialGuide>
{
    /// <summary>Seconds in which a press does not count yet: it has ended the step before.</summary>
    const float DeafSeconds = 0.15f;

    /// <summary>Seconds for which a target may be hidden or off the screen, as when its list is still moving.</summary>
    const float SecondsWithoutTarget = 2;

    Action? dOnComplete;
    ClickGuideType m_CurrentType;
    float m_fOpenTime;
    float m_fTargetOpenTime;
    float targetLastSeen;
    ZVCUIComStateButton? m_sbtnClickTarget;
    ZVCGameHud? hud;

    public SceneObject m_objMessageRoot = null!;
    public Label m_lbMessage = null!;

    /// <summary>Says that any click goes on.</summary>
    public SceneObject m_objGoOn = null!;
    public TutorialDragHint m_rtDragDeck = null!;

    /// <summary>What stays bright during a drag: the cards and the lane.</summary>
    public SceneObject m_rtDragDeckHighlightArea = null!;
    public TutorialDragHint m_rtDragShipSkill = null!;
    public SceneObject m_rtDragShipSkillHightlightArea = null!;
    public SceneObject m_rtTouch = null!;
    public ZVCUIComRectScreen m_UIScreen = null!;

    public enum ClickGuideType
    {
        None,
        DeckDrag,
        ShipSkill,
        Touch,
    }

    [NotInLayout]
    public bool IsShowingInvalidMap { get; set; }

    public SceneObject? Target { get; private set; }

    public ClickGuideType GuideType => m_CurrentType;

    public bool HasLostTarget => Target is not null && m_fOpenTime - targetLastSeen > SecondsWithoutTarget;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_TUTORIAL_GUIDE");

    public override bool IgnoreBackButtonWhenOpen => true;

    /// <summary>Points at something in the world until any press.</summary>
    public void Open(Drawable target, string text, Action? onComplete, ZVCUIComRectScreen.ScreenExpand expandFlag = default)
    {
        Open(null, ClickGuideType.None, text, onComplete);
        m_UIScreen.SetScreen(target, expandFlag);
    }

    /// <param name="target">Of any canvas; null darkens everything.</param>
    /// <param name="seconds">Above 0: it completes after that time, and in no other way.</param>
    public void Open(SceneObject? target, ClickGuideType type, string text, Action? onComplete, float seconds = 0)
    {
        Cleanup();
        (Target, m_CurrentType, dOnComplete, m_fTargetOpenTime, m_lbMessage.Text) = (target, type, onComplete, seconds, text);
        if (type == ClickGuideType.Touch && target is null)
        {
            Log.Error("Target rect not exist!");
            OnPressButton();
            return;
        }

        m_objMessageRoot.SetActive(!string.IsNullOrWhiteSpace(text));
        m_objGoOn.SetActive(type == ClickGuideType.None && onComplete is not null && seconds <= 0);
        m_rtDragDeck.Object.SetActive(type == ClickGuideType.DeckDrag);
        m_rtDragShipSkill.Object.SetActive(type == ClickGuideType.ShipSkill);
        m_rtTouch.SetActive(type == ClickGuideType.Touch);
        if (!IsOpen)
        {
            UIOpened();
        }

        SetScreenActive(true);
        m_UIScreen.SetScreen(
            type switch
            {
                ClickGuideType.DeckDrag => m_rtDragDeckHighlightArea,
                ClickGuideType.ShipSkill => m_rtDragShipSkillHightlightArea,
                _ => target,
            }
        );
        Listen();
    }

    public void OnPressButton()
    {
        Cleanup();
        Complete();
    }

    public void SetStealInput(Action<PointerEventData> onTouch) => m_UIScreen.SetTouchSteal(onTouch);

    public void SetScreenActive(bool value) => m_UIScreen.Object.SetActive(value);

    public void SetBGScreenAlpha(float alpha) => m_UIScreen.SetAlpha(alpha);

    public override void OnBackButton() { }

    public override void CloseInternal()
    {
        Cleanup();
        base.CloseInternal();
    }

    protected override void OnFrame()
    {
        m_fOpenTime += Time.Delta;
        if (
            m_fTargetOpenTime > 0
                ? m_fOpenTime >= m_fTargetOpenTime
                : m_CurrentType == ClickGuideType.None && m_fOpenTime > DeafSeconds && Input.IsAnyPressed
        )
        {
            Complete();
        }
    }

    protected override void OnLateFrame()
    {
        if (Target is { IsActive: true } && m_UIScreen.AreaOf(Target) is var area && m_UIScreen.Object.Rect.Contains(area.Center))
        {
            targetLastSeen = m_fOpenTime;
            m_rtTouch.AnchoredPosition = m_rtDragDeck.From = m_rtDragShipSkill.From = area.Center;

            // At the foot of the screen the hand comes from above.
            m_rtTouch.LocalScale = new(1, area.Center.Y - Object.Rect.Min.Y < TutorialWords.HandLength ? -1 : 1, 1);
        }

        TutorialWords.Place(m_objMessageRoot);
    }

    void Listen()
    {
        hud = BattleStage.Game?.GetGameHud();
        switch (m_CurrentType)
        {
            case ClickGuideType.DeckDrag:
                hud?.dOnUseDeck += OnHudUseDeck;
                break;
            case ClickGuideType.ShipSkill:
                hud?.dOnUseSkill += OnHudUseSkill;
                break;
            case ClickGuideType.Touch:
                m_sbtnClickTarget = Target?.GetComponent<ZVCUIComStateButton>();
                m_sbtnClickTarget?.PointerClick.Add(OnPressButton);
                break;
            default:
                m_UIScreen.SetTouchSteal(null);
                break;
        }
    }

    /// <summary>Another card than the one pointed at is no answer.</summary>
    void OnHudUseDeck(int index)
    {
        if (Target is { } card && hud?.GetDeckIndex(card) == index)
        {
            Complete();
        }
    }

    void OnHudUseSkill(int index) => Complete();

    void Complete()
    {
        (var complete, dOnComplete) = (dOnComplete, null);
        complete?.Invoke();
    }

    void Cleanup()
    {
        m_sbtnClickTarget?.PointerClick.Remove(OnPressButton);
        hud?.dOnUseDeck -= OnHudUseDeck;
        hud?.dOnUseSkill -= OnHudUseSkill;
        (m_sbtnClickTarget, hud, Target, IsShowingInvalidMap, m_fOpenTime, targetLastSeen) = (null, null, null, false, 0, 0);
        m_UIScreen.CleanUp();
    }
}
