namespace Veltrane.Client;

// The current scene's step of a frame.
public sealed partial class ZVCScenManager
{
    Action? afterLoading;
    Action? onArrival;

    /// <summary>Runs it once the next scene has started: the change itself closes all popups.</summary>
    public static void OnArrival(Action action) => GetScenManager()?.onArrival = action;

    /// <summary>
    /// Runs it now, or once the scene that is on its way has started. A screen that opened before would close with the old scene, and one that
    /// opened while the new one loads would lie under that one's own, and take it along when it closes.
    /// </summary>
    public static void AfterLoading(Action action)
    {
        if (
            GetScenManager() is { m_ZVM_SCEN_NOW: not null } scenes
            && (scenes.IsLeaving || scenes.GetNowScenState() != ZVC_SCEN_STATE.NSS_START)
        )
        {
            scenes.afterLoading += action;
        }
        else
        {
            action();
        }
    }

    void ScenStep()
    {
        if (m_ZVM_SCEN_NOW is null)
        {
            return;
        }

        try
        {
            StepScen(m_ZVM_SCEN_NOW);
        }
        catch (Exception exception) when (GetNowScenState() != ZVC_SCEN_STATE.NSS_START)
        {
            FailLoading(exception);
        }
    }

    void StepScen(ZVC_SCEN_BASIC scen)
    {
        switch (scen.Get_ZVC_SCEN_STATE())
        {
            case ZVC_SCEN_STATE.NSS_DATA_REQ_WAIT:
                scen.ScenDataReqWaitUpdate();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING_UI:
                scen.ScenLoadUIUpdate();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING_UI_COMPLETE_WAIT:
                scen.ScenLoadUICompleteWait();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING:
                scen.ScenLoadUpdate();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING_LAST:
                scen.ScenLoadLastUpdate();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING_COMPLETE_WAIT:
                scen.ScenLoadCompleteWait();
                break;
            case ZVC_SCEN_STATE.NSS_LOADING_COMPLETE:
                try
                {
                    ScenChangeComplete();
                }
                finally
                {
                    // Also when the scene's screen fails as it opens: the player must be able to go elsewhere.
                    m_bScenChanging = false;
                }

                break;
            case ZVC_SCEN_STATE.NSS_START:
                scen.ScenUpdate();
                break;
            case ZVC_SCEN_STATE.NSS_FAIL:
                ScenLoadFailed();
                break;
        }
    }

    /// <summary>A scene that cannot even load leaves the player nowhere to go.</summary>
    void FailLoading(Exception exception)
    {
        Log.Error($"LoadGame Failed : Exception {exception.Message}\n{exception.StackTrace}");
        m_ZVM_SCEN_NOW?.Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_INVALID);
        ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED, App.Quit);
        ZVCPopupOKCancel.SetOnTop(false);
    }
}
