namespace Veltrane.LocalServer;

/// <summary>Checks a player in on each day that he comes, and mails him the day's reward.</summary>
sealed class Attendance(GameServer server) : Feature(server)
{
    static readonly TimeSpan MailLasts = TimeSpan.FromDays(14);

    /// <summary>The roads' players have been here today already, so that no calendar lies in their way.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var attendance = player.User.m_AttendanceData;
        Enrol(player.User);
        attendance.AttList.ForEach(record => record.Count = sample == SamplePlayer.Rookie ? 1 : 5);
        attendance.LastUpdateDate = ServiceTime.UtcNow;
    }

    public override void OnNewDay(Player player, DateTime lastDay)
    {
        var (attendance, now) = (player.User.m_AttendanceData, ServiceTime.UtcNow);
        Enrol(player.User);
        foreach (var record in attendance.AttList.FindAll(record => ZVMAttendanceManager.IsDue(record, attendance.LastUpdateDate, now)))
        {
            attendance.LastUpdateDate = now;
            player.State<UnseenAttendance>().Calendars.Add(record.IDX);
            if (ZVMAttendanceManager.GetAttendanceTabTamplet(record.IDX)!.RewardTemplets.GetValueOrDefault(++record.Count) is { } day)
            {
                Posts.Deliver(player, day.mailTitle, day.mailDesc, MailLasts, Grants.Of(day.rewardType, day.rewardID, day.rewardValue));
            }
        }

        if (player.Session is not null)
        {
            OnJoined(player);
        }
    }

    public override void OnJoined(Player player)
    {
        var (attendance, unseen) = (player.User.m_AttendanceData, player.State<UnseenAttendance>().Calendars);
        if (unseen.Count > 0)
        {
            player.Send(
                new ZVMPacket_ATTENDANCE_NOT
                {
                    lastUpdateDate = attendance.LastUpdateDate.Ticks,
                    attendanceData = attendance.AttList.FindAll(record => unseen.Contains(record.IDX)),
                }
            );
            unseen.Clear();
        }
    }

    /// <summary>A calendar whose period has come round again begins anew.</summary>
    static void Enrol(ZVMUserData user)
    {
        foreach (var tab in ZVMAttendanceManager.Values.Where(static tab => tab is { EnableByTag: true, IsRunning: true }))
        {
            var end = tab.eventType switch
            {
                ZVM_ATTENDANCE_EVENT_TYPE.NEW => user.GetNewbieEndDate(tab.limitDayCount),
                ZVM_ATTENDANCE_EVENT_TYPE.RETURN => ReturnEnd(user, tab),
                _ => tab.EndDateUtc,
            };
            if (
                end > ServiceTime.UtcNow
                && !user.m_AttendanceData.AttList.Exists(record => record.IDX == tab.idx && record.EventEndDate > ServiceTime.UtcNow)
            )
            {
                user.m_AttendanceData.Upsert(new() { IDX = tab.idx, EventEndDate = end });
            }
        }
    }

    static DateTime ReturnEnd(ZVMUserData user, ZVMAttendanceTabTemplet tab) =>
        user.IsReturnUser() ? user.GetReturnStartDate(ReturningUserType.Return15).AddDays(tab.limitDayCount) : default;
}
