namespace Veltrane.Client;

/// <summary>The end of an attempt at a palace.</summary>
public sealed class ZVC_SCEN_SHADOW_RESULT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_SHADOW_RESULT)
{
    const int DisplayUnit = 999;
    const int DisplayShip = 26001;

    ZVMShadowGameResult? m_shadowResult;
    List<int> m_lstBestTime = [];

    /// <param name="bestTimes">In seconds, from before this attempt.</param>
    public void SetData(ZVMShadowGameResult result, List<int> bestTimes) => (m_shadowResult, m_lstBestTime) = (result, bestTimes);

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIWarfareResult.Instance?.OpenForShadow(
            m_shadowResult,
            m_lstBestTime,
            DisplayUnit,
            DisplayShip,
            static scene => ZVCScenManager.GetScenManager()?.ScenChangeFade(scene)
        );
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIWarfareResult.CheckInstanceAndClose();
    }

    public override void DoAfterLogout() => (m_shadowResult, m_lstBestTime) = (null, []);

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
