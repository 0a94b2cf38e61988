namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    public static ZVCUIOverlayCaption? ZVCUIOverlayCaption { get; private set; }

    /// <summary>Finds the layers in the scene, once it stands.</summary>
    public static void Init()
    {
        ForgetLastScene();
        m_ZVM_SCEN_UI = World.Find("ZVM_SCEN_UI");
        m_TR_ZVM_WAIT_INSTANT = m_ZVM_SCEN_UI?.Find("ZVM_WAIT_INSTANT");
        m_NUF_GAME_TOUCH_OBJECT = m_ZVM_SCEN_UI?.Find("ZVM_SCEN_UI_FRONT_Canvas/ZVM_SCEN_UI_FRONT/NUF_GAME_TOUCH_OBJECT");
        FindCanvases();
        FindBackground();
        m_rtPopupRoot = World.Find("NUF_POPUP_Panel");
        m_rtOverlayRoot = World.Find("NUF_OVERLAY_Panel");
        Report(m_rtPopupRoot, "UIManager : Popup Root not found!");
        Report(m_rtOverlayRoot, "UIManager : Overlay Root not found!");
        SetAspect();
        m_NUF_DRAG = World.Find("NUF_DRAG");
        m_rtCommonRoot = OpenUI("NUF_COMMON_Panel");
        m_rtCommonLowRoot = OpenUI("NUF_COMMON_LOW_Panel");
        FindSharedScreens();
        m_NUF_BLOCK_SCREEN_INPUT = OpenUI("NUF_BLOCK_SCREEN_INPUT");
        SetScreenInputBlock(false);
        lateInputGuard = OpenUI<LateInputGuard>("NUF_BLOCK_LATE_INPUT");
        SetUseFrontLowCanvas(false);
        m_ScreenSize = Screen.Size;
        Log.Info($"Screen:{Screen.Resolution.X}, {Screen.Resolution.Y}, {Screen.Width}, {Screen.Height}");
        var safe = Screen.SafeArea;
        Log.Info($"Screen.safeArea:{safe.Left}, {safe.Bottom}, {safe.Width}, {safe.Height}");
    }

    /// <summary>The main scene comes back after every return to the patch scene, and the screens of the last one went with it.</summary>
    static void ForgetLastScene()
    {
        m_stkUI.RemoveAll(static ui => ui.IsDestroyed);
        m_setOverlayUI.RemoveAll(static ui => ui.IsDestroyed);
        (m_PreparingUI, m_eUITransitionState) = (null, eUITransitionProcess.Idle);
        foreach (var uiData in s_dicLoadedUI.Values.Where(static uiData => !uiData.HasInstance).ToList())
        {
            Unload(uiData);
        }
    }

    static void FindCanvases()
    {
        m_BackCanvasScaler = FindScaler("ZVM_SCEN_UI_BACK_Canvas", out _);
        m_MidCanvasScaler = FindScaler("ZVM_SCEN_UI_MID_Canvas", out var mid);
        rectMidCanvas = mid;
        m_FrontLowCanvasScaler = FindScaler("ZVM_SCEN_UI_FRONT_LOW_Canvas", out m_ZVM_SCEN_UI_FRONT_LOW_Canvas);
        m_rtFrontLowRoot = FindPanel(m_ZVM_SCEN_UI_FRONT_LOW_Canvas, "ZVM_SCEN_UI_FRONT_LOW");
        m_ZVCUILooseShaker = m_rtFrontLowRoot?.AddComponent<ZVCUILooseShaker>();
        m_FrontCanvasScaler = FindScaler("ZVM_SCEN_UI_FRONT_Canvas", out var front);
        rectFrontCanvas = front;
        FrontCanvas = front?.GetComponent<Canvas>();
        FrontCanvasGroup = front?.GetComponent<OpacityGroup>();
        if (FrontCanvasGroup is { } group)
        {
            group.Alpha = 1;
        }

        UIFrontCanvasSafeRectTransform = FindPanel(front, FrontPanel);
    }

    static CanvasScaler? FindScaler(string canvasName, out SceneObject? canvas)
    {
        canvas = m_ZVM_SCEN_UI?.Find(canvasName) ?? World.Find(canvasName);
        var scaler = canvas?.GetComponent<CanvasScaler>();
        if (scaler is not null)
        {
            scaler.Enabled = true;
        }

        return scaler;
    }

    /// <summary>Its picture only shows its extent to whoever edits the scene.</summary>
    static SceneObject? FindPanel(SceneObject? canvas, string name)
    {
        var panel = canvas?.Find(name);
        if (panel?.GetComponent<Image>() is { } picture)
        {
            picture.Enabled = false;
        }

        return panel;
    }

    static void FindSharedScreens()
    {
        ZVCUIUpsideMenu = OpenUI<ZVCUIUpsideMenu>("ZVM_UI_UPSIDE_MENU");
        ZVCUIUpsideMenu?.InitUI();
        LoadingUI = OpenUI<ZVCUILoadingScreen>("NUF_LOADING_Panel");
        LoadingUI?.Init();
        ZVCPopupOKCancel.InitUI();
        ZVCPopupMessage = OpenUI<ZVCPopupMessage>("ZVM_UI_POPUP_MESSAGE");
        ZVCPopupMessage?.Object.Hide();
        ZVCUIOverlayCaption = OpenUI<ZVCUIOverlayCaption>("ZVM_UI_OVERLAY_CAPTION");
        ZVCUIOverlayCaption?.Object.Hide();
    }

    static void Report(SceneObject? found, string message)
    {
        if (found is null)
        {
            Log.Error(message);
        }
    }
}
