namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
    /// <param name="lstBestTime">From before this run.</param>
    public void OpenForShadow(
        ZVMShadowGameResult? shadowResult,
        List<int> lstBestTime,
        int dummyUnitID,
        int dummyShipID,
        CallBackWhenClosed callBackWhenClosed
    )
    {
        if (shadowResult is null)
        {
            // The record can be gone after a lost connection, and the caller's room has no other way out.
            Log.Error("shadowResult == null");
            Object.Hide();
            callBackWhenClosed(ZVM_SCEN_ID.NSI_SHADOW_PALACE);
            return;
        }

        Open(new ShadowRunResult(shadowResult, lstBestTime, dummyUnitID, dummyShipID), callBackWhenClosed);
    }
}
