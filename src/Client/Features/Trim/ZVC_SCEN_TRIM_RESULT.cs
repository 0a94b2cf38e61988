namespace Veltrane.Client;

/// <summary>The end of a trim.</summary>
public sealed class ZVC_SCEN_TRIM_RESULT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_TRIM_RESULT)
{
    /// <summary>Is shown where nobody of the player's is known.</summary>
    const int DisplayUnit = 999;

    ZVMTrimClearData? m_trimClearData;
    TrimModeState? m_trimModeState;
    int m_bestScore;
    bool m_bFirstClear;
    long m_unitUId;
    List<long> fighters = [];

    public void SetData(ZVMTrimClearData? trimClearData, TrimModeState? trimModeState, int bestScore, bool firstClear) =>
        (m_trimClearData, m_trimModeState, m_bestScore, m_bFirstClear) = (trimClearData, trimModeState, bestScore, firstClear);

    /// <summary>Takes the unit that leads the first squad.</summary>
    public void SetUnitUId(long unitUId) => m_unitUId = unitUId;

    /// <summary>Takes the members of all squads. The squads themselves are forgotten as soon as the first battle begins.</summary>
    public void SetFighters(IEnumerable<long> unitUIds) => fighters = [.. unitUIds];

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIWarfareResult.Instance?.OpenForTrim(
            m_trimClearData,
            m_trimModeState,
            m_unitUId,
            m_unitUId == 0 ? DisplayUnit : 0,
            m_bFirstClear,
            m_bestScore,
            fighters,
            static scene => ZVCScenManager.GetScenManager()?.ScenChangeFade(scene)
        );
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIWarfareResult.CheckInstanceAndClose();
        (m_trimClearData, m_trimModeState, m_unitUId, fighters, m_bFirstClear) = (null, null, 0, [], false);
    }

    public override void DoAfterLogout() =>
        (m_trimClearData, m_trimModeState, m_unitUId, fighters, m_bFirstClear, m_bestScore) = (null, null, 0, [], false, 0);

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
