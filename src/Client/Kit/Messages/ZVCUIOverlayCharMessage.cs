/*
 * Shows a text with an optional portrait and reports once when its time has run or a touch has
 * ended it. The Open overloads meet in the one that takes a sprite, which sets content, clock and
 * mode; OnFrame advances the clock and calls dOnComplete. The message stays in sight after that
 * callback until it is closed or opened with another text.
 */
namespace Veltrane.Client;

/// <summary>Somebody says something, for a time or until a touch. Whoever opens it closes it too.</summary>
[ScreenLayout("ab_ui_zvm_ui_character_message", "ZVM_UI_CHARACTER_MESSAGE_BOX", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIOverlayCharMessage : SingleScreen<ZVCUIOverlayCharMessage>
{
    /// <summary>Seconds in which a touch does not count yet: it was meant for what came before.</summary>
    const float MODAL_DELAY_TIME = 0.4f;

    bool m_bModal;
    Action? dOnComplete;
    float m_fTargetOpenTime;

    /// <summary>Below 0 once it has run its time.</summary>
    float m_fOpenedTime = -1;

    public SceneObject m_objBox = null!;
    public SceneObject m_goRootCharacter = null!;
    public Image m_imgCharacter = null!;
    public Label m_lbMessage = null!;
    public Image m_imgBackGround = null!;

    /// <summary>Says that any click goes on.</summary>
    public SceneObject m_objGoOn = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "캐릭터 메시지";

    public override bool IgnoreBackButtonWhenOpen => m_bModal;

    public void Open(ZVMUnitTempletBase? unit, string message, float displayTime, Action? onComplete) =>
        Open(PortraitOf(unit), message, displayTime, onComplete);

    public void Open(string iconName, string message, float displayTime, Action? onComplete)
    {
        // An empty name means no portrait, and nothing is loaded for it.
        var portrait = iconName.Length > 0 ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_INVEN_ICON_UNIT", iconName) : null;
        Open(portrait, message, displayTime, onComplete);
    }

    /// <param name="displayTime">Seconds; 0 darkens the screen and waits for a touch.</param>
    public void Open(Sprite? portrait, string message, float displayTime, Action? onComplete)
    {
        // Opening again while it is open replaces the text, the clock and the callback; an earlier
        // callback that has not run yet is dropped.
        SetData(portrait, message);
        (dOnComplete, m_fOpenedTime, m_bModal) = (onComplete, 0, displayTime == 0);
        // A time of 3 ends by itself after 3 seconds. A time of 0 makes it modal, and the target
        // becomes the 0.4 seconds after which a touch counts.
        m_fTargetOpenTime = m_bModal ? MODAL_DELAY_TIME : displayTime;
        SetGameobjectActive(m_imgBackGround, m_bModal);
        m_objGoOn.SetActive(m_bModal);
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void SetData(ZVMUnitTempletBase? unit, string message) => SetData(PortraitOf(unit), message);

    /// <summary>
    /// Changes only what is seen: clock, mode and callback go on as they were.
    /// </summary>
    public void SetData(Sprite? portrait, string message)
    {
        m_goRootCharacter.SetActive(portrait is not null);
        m_imgCharacter.Sprite = portrait;
        SetLabelText(m_lbMessage, message);
    }

    public void SetBGScreenAlpha(float alpha) => m_imgBackGround.Color = m_imgBackGround.Color.WithAlpha(alpha);

    protected override void OnFrame()
    {
        if (m_fOpenedTime < 0)
        {
            return;
        }

        m_fOpenedTime += Time.Delta;
        if (m_fOpenedTime >= m_fTargetOpenTime && (!m_bModal || Input.IsAnyPressed))
        {
            // Set before the callback, which may call Open for the next message; set afterwards,
            // it would stop the clock that Open has just started.
            m_fOpenedTime = -1;
            dOnComplete?.Invoke();
        }
    }

    static Sprite? PortraitOf(ZVMUnitTempletBase? unit) =>
        unit is null ? null : ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit);
}
