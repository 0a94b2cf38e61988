using System.Numerics;

namespace Veltrane.Client;

/// <summary>Points at one thing and says when the player has done what was asked. Whoever opens it closes it too.</summary>
[ScreenLayout("ab_ui_zvm_ui_tutorial", "ZVM_UI_TUTORIAL_GUIDE", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIOverlayTutorialGuide : SingleScreen<ZVCUIOverlayTutorialGuide>
{
    /// <summary>Seconds in which a press does not count yet: it has ended the step before.</summary>
    const float DeafSeconds = 0.15f;

    /// <summary>Seconds for which a target may be hidden or off the screen, as when its list is still moving.</summary>
    const float SecondsWithoutTarget = 2;
    const float MessageMargin = 96;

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

    /// <summary>A hand that drags from the target to the lane.</summary>
    public SceneObject m_rtDrag = null!;

    /// <summary>What stays bright during a drag: the cards and the lane.</summary>
    public SceneObject m_rtDragHighlightArea = null!;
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

    /// <summary>Words keep out of the hole's half.</summary>
    public bool AreWordsAbove => IsDrag || m_UIScreen.Hole.Center.Y <= MessageMargin;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_TUTORIAL_GUIDE");

    public override bool IgnoreBackButtonWhenOpen => true;

    bool IsDrag => m_CurrentType is ClickGuideType.DeckDrag or ClickGuideType.ShipSkill;

    /// <summary>Something in the world, until any press.</summary>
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
            Complete();
            return;
        }

        m_objMessageRoot.SetActive(!string.IsNullOrWhiteSpace(text));
        m_objGoOn.SetActive(type == ClickGuideType.None && onComplete is not null && seconds <= 0);
        m_rtDrag.SetActive(IsDrag);
        m_rtTouch.SetActive(type == ClickGuideType.Touch);
        if (!IsOpen)
        {
            UIOpened();
        }

        SetScreenActive(true);
        m_UIScreen.SetScreen(IsDrag ? m_rtDragHighlightArea : target);
        Listen();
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
            m_rtTouch.AnchoredPosition = m_rtDrag.AnchoredPosition = area.Center;

            // The hand drags towards the middle of the screen.
            m_rtDrag.LocalScale = new Vector3(area.Center.X > 0 ? 1 : -1, 1, 1);
        }

        var distance = ((Object.Size.Y - m_objMessageRoot.Size.Y) / 2) - MessageMargin;
        m_objMessageRoot.AnchoredPosition = new Vector2(0, AreWordsAbove ? distance : -distance);
    }

    void Listen()
    {
        hud = IsDrag ? BattleStage.Game?.GetGameHud() : null;
        switch (m_CurrentType)
        {
            case ClickGuideType.DeckDrag:
                hud?.dOnUseDeck += OnHudUse;
                break;
            case ClickGuideType.ShipSkill:
                hud?.dOnUseSkill += OnHudUse;
                break;
            case ClickGuideType.Touch:
                m_sbtnClickTarget = Target?.GetComponent<ZVCUIComStateButton>();
                m_sbtnClickTarget?.PointerClick.Add(Complete);
                break;
            default:
                m_UIScreen.SetTouchSteal(null);
                break;
        }
    }

    void OnHudUse(int index) => Complete();

    void Complete()
    {
        (var complete, dOnComplete) = (dOnComplete, null);
        complete?.Invoke();
    }

    void Cleanup()
    {
        m_sbtnClickTarget?.PointerClick.Remove(Complete);
        hud?.dOnUseDeck -= OnHudUse;
        hud?.dOnUseSkill -= OnHudUse;
        (m_sbtnClickTarget, hud, Target, IsShowingInvalidMap, m_fOpenTime, targetLastSeen) = (null, null, null, false, 0, 0);
        m_UIScreen.CleanUp();
    }
}
