namespace Veltrane.Client;

/// <remarks>A screen is registered and shown when its transition is over; with most of them that is at once.</remarks>
public static partial class ZVCUIManager
{
    enum eUITransitionProcess
    {
        Idle,
        Preparing,
        FinishedAndWaiting,
    }

    const float FadeTime = 0.1f;
    const float FadeTimeOut = 7;

    static ZVCUIBase? m_PreparingUI;
    static eUITransitionProcess m_eUITransitionState;

    public static void UIPrepare(ZVCUIBase targetUI)
    {
        // One that still waits behind its fade would otherwise never be shown.
        if (m_PreparingUI is not null && !ReferenceEquals(m_PreparingUI, targetUI))
        {
            OnTransitionComplete();
        }

        m_PreparingUI = targetUI;
        m_eUITransitionState = eUITransitionProcess.Preparing;
        switch (targetUI.eTransitionEffect)
        {
            case ZVCUIBase.eTransitionEffectType.SmallLoading:
                ZVMPopUpBox.OpenSmallWaitBox(0, "");
                break;
            case ZVCUIBase.eTransitionEffectType.FullScreenLoading:
                LoadingUI?.ShowMainLoadingUI(ZVCLoadingScreenManager.eGameContentsType.DEFAULT, 0, 0);
                break;
            case ZVCUIBase.eTransitionEffectType.FadeInOut:
                ZVCUIFadeInOut.FadeOut(FadeTime, null, false, FadeTimeOut);
                break;
        }
    }

    public static void UIReady(ZVCUIBase targetUI)
    {
        m_eUITransitionState = eUITransitionProcess.FinishedAndWaiting;
        CompleteTransitionWhenFaded();
    }

    /// <summary>Shows the screen that was waiting.</summary>
    public static void OnTransitionComplete()
    {
        m_eUITransitionState = eUITransitionProcess.Idle;
        var opened = m_PreparingUI;
        m_PreparingUI = null;
        if (opened is null)
        {
            return;
        }

        EndEffect(opened.eTransitionEffect);
        if (!opened.IsDestroyed)
        {
            UIOpened(opened);
        }
    }

    static void CompleteTransitionWhenFaded()
    {
        if (
            m_eUITransitionState == eUITransitionProcess.FinishedAndWaiting
            && (m_PreparingUI?.eTransitionEffect != ZVCUIBase.eTransitionEffectType.FadeInOut || ZVCUIFadeInOut.IsFinshed())
        )
        {
            OnTransitionComplete();
        }
    }

    static void EndEffect(ZVCUIBase.eTransitionEffectType effect)
    {
        switch (effect)
        {
            case ZVCUIBase.eTransitionEffectType.SmallLoading:
                ZVMPopUpBox.CloseWaitBox();
                break;
            case ZVCUIBase.eTransitionEffectType.FullScreenLoading:
                LoadingUI?.CloseLoadingUI();
                break;
            case ZVCUIBase.eTransitionEffectType.FadeInOut:
                ZVCUIFadeInOut.FadeIn(FadeTime, null, false);
                break;
        }
    }
}
