namespace Veltrane.Client;

/// <summary>Runs what the battle has left for it: that opens the result screens, which lead on when they close.</summary>
// TODO(ZVC_SCEN_GAME_RESULT): loading and closing of its screens, and the logout that waits for the battle's end
public sealed class ZVC_SCEN_GAME_RESULT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAME_RESULT)
{
    Action? m_DoAtScenStart;
    int m_StageID;

    public int GetStageID() => m_StageID;

    public void SetStageID(int stageID) => m_StageID = stageID;

    public void SetDoAtScenStart(Action doAtScenStart) => m_DoAtScenStart = doAtScenStart;

    public override void ScenStart()
    {
        base.ScenStart();
        m_DoAtScenStart?.Invoke();
    }
}
