namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_HOME
{
    /// <summary>Calendars in which the player has been checked in without having seen it.</summary>
    readonly List<int> unseenAttendance = [];

    /// <summary>The record follows the server at once; the stamps wait for the screen.</summary>
    public void ReserveAttendanceData(List<ZVMAttendance> lstAttendance, long lastUpdateDate)
    {
        if (lstAttendance.Count == 0 || ScenManager.GetMyUserData()?.m_AttendanceData is not { } attendance)
        {
            return;
        }

        attendance.LastUpdateDate = new(lastUpdateDate, DateTimeKind.Utc);
        lstAttendance.ForEach(attendance.Upsert);
        unseenAttendance.AddRange(lstAttendance.Select(static record => record.IDX));
        SetAttendanceRequired(true);
    }

    public void SetAttendanceRequired(bool bSet)
    {
        m_bAttendanceRequired = bSet || unseenAttendance.Count > 0;
        if (m_UILobby is { IsOpen: true } lobby)
        {
            lobby.UpdateButton(ZVCUILobby.eUIMenu.Attendance, ScenManager.GetMyUserData());
        }
    }

    public void OpenAttendanceUI()
    {
        if (ZVMAttendanceManager.IsAttendanceBlocked)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_SYSTEM_CONTENTS_BLOCK);
            return;
        }

        List<int> keys = [.. unseenAttendance];
        unseenAttendance.Clear();
        SetAttendanceRequired(false);
        ZVCUIAttendance.CheckInstanceAndClose();
        ZVCUIAttendance.Instance?.Open(keys);
    }

    void CheckAttandence()
    {
        if (unseenAttendance.Count > 0 && ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU))
        {
            OpenAttendanceUI();
        }
    }
}
