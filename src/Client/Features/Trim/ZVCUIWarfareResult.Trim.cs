namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
    /// <param name="unitUId">Who is shown; 0 for the display unit.</param>
    /// <param name="fighters">The members of all squads, or nobody where they are no longer known.</param>
    public void OpenForTrim(
        ZVMTrimClearData? trimClearData,
        TrimModeState? trimModeState,
        long unitUId,
        int dummyUnitId,
        bool firstClear,
        int bestScore,
        IReadOnlyList<long> fighters,
        CallBackWhenClosed callBackWhenClosed
    )
    {
        if (trimClearData is null || trimModeState is null)
        {
            // The record can be gone after a lost connection, and the caller's room has no other way out.
            callBackWhenClosed(ZVM_SCEN_ID.NSI_TRIM);
            return;
        }

        Open(new TrimRunResult(trimClearData, trimModeState, unitUId, dummyUnitId, firstClear, bestScore, fighters), callBackWhenClosed);
    }
}
