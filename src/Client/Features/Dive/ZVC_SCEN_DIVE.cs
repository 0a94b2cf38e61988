using System.Collections;

namespace Veltrane.Client;

/// <summary>The running dive. Its battles are another scene, and come back here.</summary>
public sealed class ZVC_SCEN_DIVE() : ScreenScene<ZVCDiveGame>(ZVM_SCEN_ID.NSI_DIVE)
{
    IEnumerator? making;

    public static ZVCDiveGame? GetDiveGame() => ZVCDiveGame.LoadedInstance;

    public static void SetIntro(bool bIntro) => ZVCDiveGame.SetIntro(bIntro);

    public static void SetSectorAddEvent(bool bSet) => ZVCDiveGame.SetSectorAddEvent(bSet);

    public static void SetSectorAddEventWhenStart(bool bSet) => ZVCDiveGame.SetSectorAddEventWhenStart(bSet);

    public static void OnLoginSuccess()
    {
        SetIntro(false);
        SetSectorAddEvent(false);
        SetSectorAddEventWhenStart(false);
    }

    public static void TryGiveUp() => ZVCDiveGame.OpenedInstance?.GiveUp();

    public static void TryTempLeave() => ZVCDiveGame.OpenedInstance?.TempLeave();

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        making = ZVCDiveGame.Instance?.MakeAhead();
    }

    public override void ScenLoadUpdate()
    {
        if (making?.MoveNext() != true)
        {
            base.ScenLoadUpdate();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCDiveGame.Instance?.Open();
    }

    public override void DoAfterLogout() => ZVCDiveGame.ClearReservedUnitDieShow();

    public static void OnRecv(ZVMPacket_DIVE_MOVE_FORWARD_ACK sPacket) => ZVCDiveGame.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_SUICIDE_ACK sPacket) => ZVCDiveGame.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_SELECT_ARTIFACT_ACK sPacket) => ZVCDiveGame.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_AUTO_ACK sPacket) => ZVCDiveGame.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) => ZVCDiveGame.OpenedInstance?.OnRecv(sPacket);

    /// <summary>The handler has dropped the run already.</summary>
    public static void OnRecv(ZVMPacket_DIVE_GIVE_UP_ACK _, bool bEventDive) => DiveWays.LeaveOver(bEventDive);
}
