using System.Numerics;

namespace Veltrane.Client;

/// <summary>Owns the layers of the UI and decides which screens are shown.</summary>
public static partial class ZVCUIManager
{
    public enum eUIBaseRect
    {
        UIFrontLow,
        UIFrontCommonLow,
        UIFrontCommon,
        UIFrontPopup,
        UIMidCanvas,
        UIFrontCanvas,
        UIOverlay,
    }

    public const string FrontPanel = "ZVM_SCEN_UI_FRONT";

    /// <summary>From this shape on, wide windows show more at the sides instead of less above and below.</summary>
    const float WideAspect = 1.777f;

    static CanvasScaler? m_BackCanvasScaler;
    static CanvasScaler? m_MidCanvasScaler;
    static CanvasScaler? m_FrontLowCanvasScaler;
    static CanvasScaler? m_FrontCanvasScaler;
    static SceneObject? m_ZVM_SCEN_UI_FRONT_LOW_Canvas;
    static SceneObject? m_rtFrontLowRoot;
    static SceneObject? m_rtPopupRoot;
    static SceneObject? m_rtOverlayRoot;
    static SceneObject? m_rtCommonRoot;
    static SceneObject? m_rtCommonLowRoot;
    static SceneObject? m_NUF_DRAG;
    static ZVCUILooseShaker? m_ZVCUILooseShaker;
    static SceneObject? m_NUF_BLOCK_SCREEN_INPUT;
    static LateInputGuard? lateInputGuard;

    /// <summary>The root of all layers.</summary>
    public static SceneObject? m_ZVM_SCEN_UI { get; private set; }

    public static SceneObject? m_TR_ZVM_WAIT_INSTANT { get; private set; }

    public static SceneObject? m_NUF_GAME_TOUCH_OBJECT { get; private set; }

    public static SceneObject? rectMidCanvas { get; private set; }

    public static SceneObject? rectFrontCanvas { get; private set; }

    public static Canvas? FrontCanvas { get; private set; }

    public static OpacityGroup? FrontCanvasGroup { get; set; }

    public static SceneObject? UIFrontCanvasSafeRectTransform { get; private set; }

    public static SceneObject? UIFrontLowCanvasSafeRectTransform => m_rtFrontLowRoot;

    public static ZVCUILoadingScreen? LoadingUI { get; private set; }

    /// <summary>The banner for lines that come and go.</summary>
    public static ZVCPopupMessage? ZVCPopupMessage { get; private set; }

    public static SceneObject? Get_NUF_DRAG => m_NUF_DRAG;

    public static CanvasScaler? GetUIFrontCanvasScaler() => m_FrontCanvasScaler;

    /// <summary>The layer that screens are made in.</summary>
    public static SceneObject? GetUIBaseRect(eUIBaseRect type) =>
        type switch
        {
            eUIBaseRect.UIFrontLow => m_rtFrontLowRoot,
            eUIBaseRect.UIFrontCommonLow => m_rtCommonLowRoot,
            eUIBaseRect.UIFrontCommon => m_rtCommonRoot,
            eUIBaseRect.UIFrontPopup => m_rtPopupRoot,
            eUIBaseRect.UIMidCanvas => rectMidCanvas,
            eUIBaseRect.UIFrontCanvas => rectFrontCanvas,
            eUIBaseRect.UIOverlay => m_rtOverlayRoot,
            _ => null,
        };

    /// <summary>Puts an object of the scene in its place for showing.</summary>
    public static SceneObject? OpenUI(string name) => OpenUI(World.Find(name));

    public static SceneObject? OpenUI(SceneObject? target)
    {
        if (target is { IsDestroyed: false })
        {
            target.Position = Vector3.Zero;
            target.AnchoredPosition = Vector2.Zero;
            target.GetComponent<ZVCUIComSafeArea>()?.SetSafeAreaUI();
        }

        return target;
    }

    /// <summary>Above all layers, or just below the developer's console.</summary>
    public static void MoveToFront(SceneObject? target, bool bOverDevConsle)
    {
        if (target is not { IsDestroyed: false } || World.Find(FrontPanel) is not { } front)
        {
            return;
        }

        target.SetParent(front);
        if (bOverDevConsle)
        {
            target.MakeLast();
        }
        else
        {
            target.SiblingIndex = Math.Max(front.ChildCount - 2, 0);
        }
    }

    /// <summary>For a screen that stands in the scene and is not loaded.</summary>
    public static T? OpenUI<T>(string name)
        where T : Component => OpenUI(name)?.GetComponent<T>();

    public static void SetUseFrontLowCanvas(bool bUse)
    {
        m_ZVM_SCEN_UI_FRONT_LOW_Canvas?.SetActive(bUse);
        if (ZVCCamera.GetSubUILowCamera() is { IsDestroyed: false } camera)
        {
            camera.Enabled = bUse;
        }
    }

    /// <summary>Keeps every pointer away from the screens.</summary>
    public static void SetScreenInputBlock(bool bSet) => m_NUF_BLOCK_SCREEN_INPUT?.SetActive(bSet);

    public static bool CheckScreenInputBlock() => m_NUF_BLOCK_SCREEN_INPUT?.ActiveSelf ?? false;

    /// <summary>To be called by a screen that closes without the player's doing.</summary>
    public static void SwallowLateInput() => lateInputGuard?.Begin();

    static bool IsLateInput => lateInputGuard is { Object.ActiveSelf: true };

    public static void StartLooseShake() => m_ZVCUILooseShaker?.StartShake();

    public static void StopLooseShake() => m_ZVCUILooseShaker?.StopShake();

    public static void SetAspect()
    {
        var matchHeight = Screen.Aspect >= WideAspect ? 1 : 0;
        foreach (var scaler in new[] { m_BackCanvasScaler, m_MidCanvasScaler, m_FrontLowCanvasScaler, m_FrontCanvasScaler })
        {
            if (scaler is { IsDestroyed: false })
            {
                scaler.MatchHeight = matchHeight;
            }
        }
    }

    /// <summary>The screen that an object stands on; one on the object itself does not count.</summary>
    public static ZVCUIBase? FindRootUIBase(SceneObject? target) => target?.Parent?.GetComponentAbove<ZVCUIBase>();
}
