namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_ATTENDANCE_NOT sPacket)
    {
        if (sPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            // The screen closes before the check, whose message would otherwise close with it.
            Log.Warn($"ZVMPacket_ATTENDANCE_NOT ERROR - {sPacket.errorCode}");
            ZVCUIAttendance.CheckInstanceAndClose();
        }

        if (Check(sPacket.errorCode))
        {
            ScenManager.Get_SCEN_HOME()?.ReserveAttendanceData(sPacket.attendanceData, sPacket.lastUpdateDate);
        }
        else if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_SYSTEM_CONTENTS_BLOCK)
        {
            ZVMAttendanceManager.SetContentBlock();
        }
    }
}
