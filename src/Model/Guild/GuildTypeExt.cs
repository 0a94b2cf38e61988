namespace Veltrane.Model;

/// <summary>Attendance by service days, which begin at the daily reset. Times are service time.</summary>
public static class GuildTypeExt
{
    public static ZVMGuildAttendanceData? GetTodayAttendance(this ZVMGuildData guild, DateTime current) =>
        guild.attendanceList.Find(day => day.date == DailyReset.GetDateExpression(current));

    public static ZVMGuildAttendanceData? GetYesterdayAttendance(this ZVMGuildData guild, DateTime current) =>
        guild.GetTodayAttendance(current.AddDays(-1));

    public static bool HasAttendanceData(this ZVMGuildMemberData member, DateTime current) =>
        !DailyReset.IsOutOfDate(current, member.lastAttendanceDate);
}
