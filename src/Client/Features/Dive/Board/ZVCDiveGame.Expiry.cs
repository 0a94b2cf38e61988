namespace Veltrane.Client;

public sealed partial class ZVCDiveGame
{
    /// <summary>The handler has dropped the run already.</summary>
    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        if (ZVMDiveTemplet.Find(sPacket.stageID) is { } stage)
        {
            Prompts.TellOnArrival("NEC_FAIL_DIVE_EXPIRED");
            DiveWays.LeaveOver(stage.IsEventDive);
        }
    }
}
