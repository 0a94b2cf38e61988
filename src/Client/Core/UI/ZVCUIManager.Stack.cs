namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>Open full-screen screens and popups, the topmost last. Hidden ones stay on it.</summary>
    static readonly List<ZVCUIBase> m_stkUI = [];

    static readonly List<ZVCUIBase> m_setOverlayUI = [];

    public static ZVCUIBase? Topmost => m_stkUI.LastOrDefault();

    public static bool IsTopmostUI(ZVCUIBase? targetUI) => targetUI is not null && ReferenceEquals(Topmost, targetUI);

    public static bool IsAnyPopupOpened() => m_stkUI.Exists(static ui => ui.eUIType == ZVCUIBase.eMenutype.Popup);

    /// <summary>At least one screen must be open.</summary>
    public static ZVCUIBase.eMenutype GetTopmostUIType() => m_stkUI[^1].eUIType;

    public static ZVCUIUpsideMenu.eMode GetTopmoseUIUpsidemenuMode() =>
        m_stkUI.Count > 0 ? m_stkUI[^1].eUpsideMenuMode : ZVCUIUpsideMenu.eMode.Invalid;

    /// <summary>The topmost open screen of that class. Overlays do not count.</summary>
    public static T? GetOpenedUIByType<T>()
        where T : ZVCUIBase => m_stkUI.FindLast(static ui => ui is T) as T;

    /// <summary>All open screens of that class, the topmost first.</summary>
    public static List<T> GetOpenedUIsByType<T>()
        where T : ZVCUIBase => [.. m_stkUI.OfType<T>().Reverse()];

    /// <summary>Stacks and shows a screen whose transition is over.</summary>
    public static void UIOpened(ZVCUIBase openedUI)
    {
        if (m_stkUI.Contains(openedUI))
        {
            if (openedUI.IsResetUpsideMenuWhenOpenAgain())
            {
                SetUpsideMenuState(openedUI);
            }

            Log.Error("[ZVCUIManager]Undefined behaivor : 이미 열려서 UI 스택에 등록되어있는 UI를 다시 열려고 시도");
            return;
        }

        if (openedUI.IsFullScreenUI)
        {
            MakeCurrent(openedUI);
            MakeRoomFor(openedUI);
        }

        if (openedUI.eUIType == ZVCUIBase.eMenutype.Overlay)
        {
            PutOnTopOf(m_rtOverlayRoot, openedUI);
            if (!m_setOverlayUI.Contains(openedUI))
            {
                m_setOverlayUI.Add(openedUI);
            }
        }
        else
        {
            PutOnTopOf(openedUI.IsFullScreenUI ? CommonRootOf(openedUI) : m_rtPopupRoot, openedUI);
            SetUpsideMenuState(openedUI);
            m_stkUI.Add(openedUI);
        }

        openedUI.Activate();
    }

    /// <summary>For a screen that closes itself: it leaves with all that lies above it.</summary>
    public static void UIClosed(ZVCUIBase closedUI)
    {
        if (closedUI.eUIType == ZVCUIBase.eMenutype.Overlay)
        {
            CloseOverlay(closedUI);
            return;
        }

        if (!m_stkUI.Contains(closedUI))
        {
            Log.Error("FATAL : closing UI not registered in UIManager.");
            closedUI.CloseInternal();
            return;
        }

        // A popup that waits behind a full-screen screen takes that along.
        var isCovering = closedUI.IsFullScreenUI || closedUI.IsHidden;
        CloseDownTo(closedUI);
        PopAndClose();
        if (isCovering)
        {
            Uncover();
        }

        UpdateUpsideMenu();
    }

    /// <summary>Brings an open full-screen screen back; all above it closes.</summary>
    public static void SetAsTopmost(ZVCUIBase targetUI, bool bForce = false)
    {
        if (
            !targetUI.IsOpen
            || !targetUI.IsFullScreenUI
            || !m_stkUI.Contains(targetUI)
            || (!bForce && ReferenceEquals(targetUI, s_currentFullScreenUIBase))
        )
        {
            return;
        }

        CloseDownTo(targetUI);
        targetUI.UnHide();
        MakeCurrent(targetUI);
        UpdateUpsideMenu();
    }

    /// <summary>The first screen of all is the one that the scene itself has opened. Popups in front of it close as well.</summary>
    public static void ReturnToSceneScreen()
    {
        if (m_stkUI.Find(static ui => ui.IsFullScreenUI) is { } own)
        {
            SetAsTopmost(own, bForce: true);
        }
    }

    public static void CloseAllOverlay()
    {
        foreach (var overlay in m_setOverlayUI.ToArray())
        {
            overlay.Close();
        }
    }

    static void CloseOverlay(ZVCUIBase overlay)
    {
        if (m_setOverlayUI.Remove(overlay))
        {
            overlay.CloseInternal();
        }
        else
        {
            Log.Warn("Closed UI asked to closed again");
        }
    }

    static void MakeCurrent(ZVCUIBase fullScreenUI)
    {
        s_currentFullScreenUIBase = fullScreenUI;
        SetBackground(fullScreenUI);
    }

    /// <summary>Hides what a new full-screen screen covers. Popups in front of the last one are closed, unless the new one spares them.</summary>
    static void MakeRoomFor(ZVCUIBase openedUI)
    {
        if (openedUI.WillCloseUnderPopupOnOpen)
        {
            while (m_stkUI.Count > 0 && !m_stkUI[^1].IsFullScreenUI)
            {
                PopAndClose();
            }
        }

        for (var i = m_stkUI.Count - 1; i >= 0; i--)
        {
            m_stkUI[i].Hide();
            if (m_stkUI[i].IsFullScreenUI)
            {
                break;
            }
        }
    }

    /// <summary>Shows again what the last full-screen screen covered.</summary>
    static void Uncover()
    {
        for (var i = m_stkUI.Count - 1; i >= 0; i--)
        {
            m_stkUI[i].UnHide();
            if (m_stkUI[i].IsFullScreenUI)
            {
                MakeCurrent(m_stkUI[i]);

                // Popups in front of it change the bar only in part.
                SetUpsideMenuState(m_stkUI[i]);
                break;
            }
        }
    }

    static void CloseDownTo(ZVCUIBase targetUI)
    {
        while (m_stkUI.Count > 0 && !ReferenceEquals(m_stkUI[^1], targetUI))
        {
            PopAndClose();
        }
    }

    static void PopAndClose()
    {
        if (m_stkUI.Count == 0)
        {
            return;
        }

        var closed = m_stkUI[^1];
        m_stkUI.RemoveAt(m_stkUI.Count - 1);
        Contain(closed, static ui => ui._ForceCloseInternal());
    }

    static SceneObject? CommonRootOf(ZVCUIBase openedUI) =>
        openedUI.Object?.Parent is { } parent && parent == m_rtCommonRoot ? parent : null;

    static void PutOnTopOf(SceneObject? root, ZVCUIBase ui)
    {
        if (root is { IsDestroyed: false })
        {
            ui.Object.SetParent(root, keepWorld: false);
            ui.Object.MakeLast();
        }
    }

    /// <summary>A fault in one screen must leave no half-closed stack, and no other screen without its notice.</summary>
    static void Contain(ZVCUIBase ui, Action<ZVCUIBase> call)
    {
        try
        {
            call(ui);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, ui.Name);
        }
    }
}
