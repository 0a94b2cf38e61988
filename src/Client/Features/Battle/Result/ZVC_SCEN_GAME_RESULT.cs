namespace Veltrane.Client;

/// <summary>Runs what the battle has left for it: that opens the result screens, which lead on when they close.</summary>
public sealed class ZVC_SCEN_GAME_RESULT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAME_RESULT)
{
    Action? m_DoAtScenStart;
    int m_StageID;

    public int GetStageID() => m_StageID;

    public void SetStageID(int stageID) => m_StageID = stageID;

    public void SetDoAtScenStart(Action doAtScenStart) => m_DoAtScenStart = doAtScenStart;

    public void DoWhenScenStart() => m_DoAtScenStart?.Invoke();

    public override void ScenStart()
    {
        base.ScenStart();
        CloseResults();
        DoWhenScenStart();

        // Not before: the result screens close every box under them, and with it the way to the title.
        if (ZVCPublisherModule.Auth.LogoutReservedAfterGame)
        {
            ZVCPublisherModule.Auth.LogoutReserved();
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        CloseResults();
    }

    static void CloseResults()
    {
        ZVCUIResult.CheckInstanceAndClose();
        ZVCUIManager.CloseInstance(ZVCUIGauntletResult.LoadedInstance);
    }

    /// <summary>The results lead on when the player has seen them.</summary>
    public override bool LeadsOnAfterRejoin()
    {
        if (ZVCScenManager.IsSceneSettled() && ZVCUIManager.ShowsNothing)
        {
            return false;
        }

        ZVCUIResult.OpenedInstance?.OnRejoined();
        return true;
    }

    /// <summary>Nothing is left here: the request that was to lead on has been lost.</summary>
    public override bool GoOnAfterRejoin()
    {
        if (ZVCRepeatOperaion.Current?.TryStartNext() != true)
        {
            ZVC_SCEN_GAME.DoAfterGiveUp();
        }

        return true;
    }
}
