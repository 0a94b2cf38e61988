namespace Veltrane.LocalServer.Tests;

public class AbsenceTests
{
    const int Day = 86_400;
    const int CalendarForReturning = 3;
    const int MissionsForReturning = 8;

    [Theory]
    [InlineData(10, false)]
    [InlineData(20, true)]
    public async Task Whoever_was_away_for_long_is_made_welcome(int days, bool isWelcomed)
    {
        using var server = new RunningServer();
        using (var client = server.Connect())
        {
            Assert.Empty((await client.Join((await client.Login()).accessToken)).ReturningUserStates);
        }

        await server.UntilGone("mara");
        await server.Tell($"clock {days * Day}");
        using var again = server.Connect();
        var reply = await again.Join((await again.Login()).accessToken);
        Assert.Equal(isWelcomed, reply.ReturningUserStates.Count > 0);
        Assert.Equal(isWelcomed, reply.userData!.m_AttendanceData.AttList.Exists(record => record.IDX == CalendarForReturning));
        var user = reply.userData!;
        user.SetReturningUserStates(reply.ReturningUserStates);
        Assert.Equal(!isWelcomed, await server.Do(_ => ZVMMissionManager.IsMissionTabExpired(MissionsForReturning, user)));
    }
}
