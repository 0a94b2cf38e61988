namespace Veltrane.Client;

// The frame step that drives everything. The order is relied upon: what arrived from the server is seen by the scene one frame later,
// and hotkeys and pointers have been collected before.
public sealed partial class ZVCScenManager
{
    /// <summary>Set only in editions that have to warn of long play.</summary>
    ZVCHealthyGame? m_ZVCHealthyGame;

    protected override void OnFrame()
    {
        ZVCLogManager.Update();
        ZVCReportManager.Update();
        if (!m_UIInit)
        {
            return;
        }

        try
        {
            StepGame(Time.Delta);
        }
        catch (Exception exception)
        {
            LogFrameFault(exception);
            ScenLoadFailed();
        }
    }

    void StepGame(float deltaTime)
    {
        ZVCSynchronizedTime.Update(Time.UnscaledDelta);
        ZVCCamera.Update(deltaTime);
        ZVCAssetResourceManager.Update();
        ZVCMailManager.Update(deltaTime);
        ZVCCompanyBuffManager.Update(deltaTime);
        PeriodWatch.Update();
        m_ZVCHealthyGame?.Update();
        ScenStep();
        ScenChangeFadeUpdate();
        GetObjectPool()?.Update();
        CheckUIOpenError();
        ZVCUIManager.Update(deltaTime);
        ZVCPopupMessageManager.Update(deltaTime);
        ZVCSoundManager.Update(deltaTime);
        m_ZVCEffectManager.Update(deltaTime);
        ZVCMessage.Update();
        ZVCLocalServerManager.Update(deltaTime);
        m_ZVCConnectLogin.Update();
        m_ZVCConnectGame.Update();
        AppEnableConnectCheck();
        ZVCGameEventManager.Update(Time.Delta);
        ZVCLoginCutSceneManager.Update();
        ZVCLoadingScreenManager.Update();
        GetTouch();
        ZVCUIDevConsoleNew.CheckKey();
        ShowTouches();
        ZVCAlarmManager.Update();
        UpdatePowerSaveMode();
    }

    void UpdatePowerSaveMode()
    {
        if (Input.IsAnyHeld)
        {
            m_ZVCPowerSaveMode.SetLastKeyInputTime(Time.Now);
        }

        m_ZVCPowerSaveMode.Update(Time.Now);
    }

    void StartPlayTimeWarning()
    {
        if (ZVCPublisherModule.PublisherType != ZVCPublisherModule.ePublisherType.MorlenPC)
        {
            return;
        }

        m_ZVCHealthyGame = new ZVCHealthyGame();
        m_ZVCHealthyGame.Start();
    }

    static void LogFrameFault(Exception exception)
    {
        Log.Error($"ZVCScenManager Update {exception.Message}");
        Log.Error($"ZVCScenManager Update {exception.StackTrace}");
        var depth = 1;
        for (var inner = exception.InnerException; inner is not null; inner = inner.InnerException, depth++)
        {
            Log.Error($"ZVCScenManager Update InnerException depth[{depth}] {inner}");
        }
    }
}
