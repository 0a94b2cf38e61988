namespace Veltrane.Client;

/// <summary>Where the player picks a kind of operation, and an episode of it.</summary>
public sealed class ZVC_SCEN_OPERATION() : ScreenScene<ZVCUIOperationViewer>(ZVM_SCEN_ID.NSI_OPERATION)
{
    bool m_bFirstOpen = true;
    EPISODE_CATEGORY m_Latest_EPISODE_CATEGORY;

    /// <summary>What the next opening puts in the middle; 0 for none.</summary>
    int m_Latest_EPISODE_ID;

    /// <summary>The season pass has sent the player here, and back leads there. Home forgets it.</summary>
    public bool LeadsBackToPass { get; set; }

    static ZVCUIOperationViewer? Viewer => ZVCUIOperationViewer.OpenedInstance;

    /// <summary>Whether this is the first opening since the sign-in.</summary>
    public bool IsFirstOpen() => m_bFirstOpen;

    public void SetFirstOpen(bool bSet) => m_bFirstOpen = bSet;

    public EPISODE_CATEGORY GetLatest_EP_CATEGORY() => m_Latest_EPISODE_CATEGORY;

    public void SetLatest_EP_CATEGORY(EPISODE_CATEGORY category) => m_Latest_EPISODE_CATEGORY = category;

    public int GetLatest_EPISODE_ID() => m_Latest_EPISODE_ID;

    public void SetLatest_EPISODE_ID(int episodeID) => m_Latest_EPISODE_ID = episodeID;

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCUIOperationEPList.PreLoad();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (m_bFirstOpen)
        {
            ZVCUIOperationEPList.SetFirstOpen();
        }

        Open(m_bFirstOpen);
        m_bFirstOpen = false;
    }

    public override void DoAfterLogout() => ZVCUIOperationEPList.SetFirstOpen();

    public void UpdateEPCategory()
    {
        // What lies on the screen, such as the popup that holds the shortcut, closes with it.
        Viewer?.Close();
        Open(bFirstOpen: false);
    }

    public static void ResetPopupMedal() => ZVCPopupAchieveRateReward.OpenedInstance?.ResetUI();

    public static void UpdateEPRewardStatus() => Viewer?.UpdateEPRewardStatus();

    public static void OnRecv(ZVMPacket_WARFARE_EXPIRED_NOT _) => Viewer?.UpdateINGWarfareDirectGoUI();

    public static void SetTutorialMainstreamGuide(ZVCGameEventTemplet eventTemplet, Action Complete)
    {
        if (Viewer is { } viewer)
        {
            viewer.SetTutorialMainstreamGuide(eventTemplet, Complete);
        }
        else
        {
            Complete();
        }
    }

    public static SceneObject? GetDailyRect() => Viewer?.GetDailyRect();

    void Open(bool bFirstOpen)
    {
        (var episodeID, m_Latest_EPISODE_ID) = (m_Latest_EPISODE_ID, 0);
        ZVCUIOperationViewer.Instance?.Open(bFirstOpen, episodeID);
    }
}
