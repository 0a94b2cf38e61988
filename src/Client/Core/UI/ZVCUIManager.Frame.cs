using System.Numerics;

namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    static Vector2 m_ScreenSize;

    public static void Update(float deltaTime)
    {
        ZVCUIFadeInOut.Update(deltaTime);
        ZVMPopUpBox.Update();
        CompleteTransitionWhenFaded();
        if (s_bUseCameraFunctions && s_currentFullScreenUIBase is { IsDestroyed: false } current)
        {
            current.UpdateCamera();
        }

        if (m_ScreenSize != Screen.Size)
        {
            m_ScreenSize = Screen.Size;
            OnScreenResolutionChanged();
        }
    }

    public static void OnScreenResolutionChanged()
    {
        SetAspect();
        // Screens place their parts by what the cameras see, which the new aspect has just changed.
        Canvas.FitAll();
        ZVCUIComSafeArea.RefreshAll();
        TellScreens(static ui => ui.OnScreenResolutionChanged());
    }
}
