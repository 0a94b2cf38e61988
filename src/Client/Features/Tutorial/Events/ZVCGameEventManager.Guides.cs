using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Client;

// The ways in which a step points at something. Each answers whether the step now waits: not where its target is missing.
public static partial class ZVCGameEventManager
{
    const float UntilClosed = 9999;

    static ZVCUIOverlayTutorialGuide? Guide => ZVCUIOverlayTutorialGuide.Instance;

    public static bool IsEnableTouch(SceneObject? rect) => rect?.GetComponent<ZVCUIComStateButtonBase>() is not null;

    /// <summary>By its name, or by several parted by slashes, each somewhere below the one before. One that is shown comes first.</summary>
    public static SceneObject? FindObject(string name)
    {
        IEnumerable<SceneObject> found = World.Roots;
        foreach (var part in name.Split('/'))
        {
            found = found.SelectMany(WithAllBelow).Where(one => one.Name == part).ToList();
        }

        return found.FirstOrDefault(static one => one.IsActive) ?? found.FirstOrDefault();

        static IEnumerable<SceneObject> WithAllBelow(SceneObject top) => top.Children.SelectMany(WithAllBelow).Prepend(top);
    }

    public static bool OpenTutorialGuide(Drawable? target, string text, ZVCUIComRectScreen.ScreenExpand expand = default)
    {
        if (target is null)
        {
            return false;
        }

        Guide?.Open(target, text, Completion(), expand);
        Guide?.SetBGScreenAlpha(m_fGuideScreenAlpha);
        return Guide is not null;
    }

    /// <param name="target">Null darkens all.</param>
    public static bool OpenTutorialGuide(SceneObject? target, ClickGuideType type, string text, Action? onComplete, float seconds = 0)
    {
        if (target is { IsActive: false })
        {
            return false;
        }

        Guide?.Open(target, type, text, onComplete, seconds);
        Guide?.SetBGScreenAlpha(m_fGuideScreenAlpha);
        return Guide is not null;
    }

    /// <summary>The text stands in the guide, or is said by the talker where there is one.</summary>
    public static bool OpenTutorialGuideBySettedFace(SceneObject? target, ClickGuideType type, ZVCGameEventTemplet step, Action? onComplete)
    {
        var isSaid = !string.IsNullOrWhiteSpace(m_strCurrentTalkInvenIcon);
        if (target is null || !OpenTutorialGuide(target, type, isSaid ? "" : step.Text, onComplete))
        {
            return false;
        }

        if (isSaid && !string.IsNullOrWhiteSpace(step.Text))
        {
            Say(m_strCurrentTalkInvenIcon, step.Text, UntilClosed, null);
            ZVCUIOverlayCharMessage.OpenedInstance?.m_objGoOn.SetActive(type == ClickGuideType.None);
        }

        return true;
    }

    static bool Say(string portrait, string text, float seconds, Action? onComplete)
    {
        ZVCUIOverlayCharMessage.Instance?.Open(portrait, text, seconds, onComplete);
        ZVCUIOverlayCharMessage.Instance?.SetBGScreenAlpha(m_fGuideScreenAlpha);
        ZVCUIOverlayCharMessage.Instance?.Object.MakeLast();
        PlaceTalker();
        return ZVCUIOverlayCharMessage.IsInstanceOpen;
    }

    /// <summary>Highlights the target until any key or click.</summary>
    static bool Highlight(SceneObject? target, ZVCGameEventTemplet step) =>
        OpenTutorialGuideBySettedFace(target, ClickGuideType.None, step, Completion());

    /// <summary>The press never reaches the target: the guide closes, and <paramref name="onPress"/> has to end the step.</summary>
    public static bool CapturePress(SceneObject? target, ZVCGameEventTemplet step, Action onPress) =>
        OpenTutorialGuideBySettedFace(target, ClickGuideType.Touch, step, null) && StealPress(onPress);

    public static bool SetButtonClickSteal(SceneObject? target, ZVCGameEventTemplet step) =>
        Capture(target, step, () => Press(target?.GetComponentBelow<ZVCUIComStateButtonBase>()));

    /// <summary>Until the target is pressed; <paramref name="act"/> does what the press would have done.</summary>
    static bool Capture(SceneObject? target, ZVCGameEventTemplet step, Action act) => CapturePress(target, step, AndGoOn(act));

    /// <summary>The action may start another event, which is then left alone.</summary>
    static Action AndGoOn(Action act) => act + Completion();

    static bool StealPress(Action onPress)
    {
        Guide?.SetStealInput(_ =>
        {
            CloseGuides();
            onPress();
        });
        return true;
    }

    static void Press(ZVCUIComStateButtonBase? control)
    {
        if (control is not { Enabled: true })
        {
            return;
        }

        if (control.m_SoundForPointClick.Length > 0)
        {
            ZVCSoundManager.PlaySound(control.m_SoundForPointClick, 1, 0, 0);
        }

        if (control is ZVCUIComStateButton button)
        {
            button.PointerClick.Invoke();
            button.PointerClickWithData.Invoke(button.m_DataInt);
        }
        else
        {
            control.Select(!control.m_bSelect);
        }
    }

    static void PlaceTalker()
    {
        if (ZVCUIOverlayCharMessage.OpenedInstance is { } talker)
        {
            TutorialWords.Place(talker.m_objBox);
        }
    }

    static void CloseGuides()
    {
        ZVCUIOverlayTutorialGuide.CheckInstanceAndClose();
        ZVCUIOverlayCharMessage.CheckInstanceAndClose();
    }

    /// <summary>No guide may trap the player: it makes way for what covers its target, and ends when the target has gone.</summary>
    static void KeepWayOpen()
    {
        var guide = ZVCUIOverlayTutorialGuide.OpenedInstance;
        var isInTheWay =
            (ZVCPopupOKCancel.isOpen() && guide?.Target?.GetComponentAbove<ZVCPopupOKCancel>() is null)
            || (ZVCUIGameOption.IsInstanceOpen && guide?.Target?.GetComponentAbove<ZVCUIGameOption>() is null)
            || Hud?.IsOpenPause() == true;
        MakeWay(guide, isInTheWay);
        MakeWay(ZVCUIOverlayCharMessage.OpenedInstance, isInTheWay);
        PlaceTalker();
        if (guide is { HasLostTarget: true })
        {
            ProcessEvent();
        }
    }

    /// <summary>Hides or shows a guide. Hidden, it lets the back key through, too.</summary>
    static void MakeWay(ZVCUIBase? guide, bool isInTheWay)
    {
        if (isInTheWay)
        {
            guide?.Hide();
        }
        else
        {
            guide?.UnHide();
        }
    }
}
