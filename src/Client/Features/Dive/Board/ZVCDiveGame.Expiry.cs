/*
 * Announces that the run is over, then leaves by the way that fits the stage; an unknown stage id
 * does nothing.
 */
namespace Veltrane.Client;

public sealed partial class ZVCDiveGame
{
    /// <summary>The handler has dropped the run already.</summary>
    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        if (ZVMDiveTemplet.Find(sPacket.stageID) is { } stage)
        {
            Prompts.TellOnArrival("SI_DIVE_DAY_OVER");
            DiveWays.LeaveOver(stage.IsEventDive);
        }
    }
}
