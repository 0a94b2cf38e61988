namespace Veltrane.Client;

public static class AttendanceTexts
{
    extension(ZVMAttendanceTabTemplet tab)
    {
        public string GetTabNameMain() => ZVCStringTable.GetString(tab.tabNameMain);

        public string GetTabNameSub() => ZVCStringTable.GetString(tab.tabNameSub);
    }
}
