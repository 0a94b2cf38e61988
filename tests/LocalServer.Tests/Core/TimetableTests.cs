namespace Veltrane.LocalServer.Tests;

public class TimetableTests
{
    [Fact]
    public async Task What_is_due_happens_by_itself_and_follows_the_moved_clock_and_the_steps()
    {
        using var server = new RunningServer();
        var bell = await server.Do(static server => new Bell(server, TimeSpan.FromSeconds(0.2)));
        await bell.Rung.Task.WaitAsync(TimeSpan.FromMinutes(1), TestContext.Current.CancellationToken);
        Assert.Single(bell.Times);

        // Whatever was missed is made up for, in order.
        await server.Tell("clock 7200");
        await server.Tell("step 0.01");
        Assert.Equal([0, 1, 2], bell.Times.Select(time => (int)Math.Round((time - bell.Times[0]).TotalHours)));

        await server.Tell("step 3500");
        Assert.Equal(3, bell.Times.Count);
        await server.Tell("step 200");
        Assert.Equal(4, bell.Times.Count);
        Assert.Empty(server.Errors);
    }

    /// <summary>The loop would do nothing else any more.</summary>
    [Fact]
    public async Task What_fails_is_put_off()
    {
        using var server = new RunningServer();
        var bell = await server.Do(static server => new Bell(server, TimeSpan.Zero) { IsBroken = true });
        await server.Tell("step 1");
        await server.Tell("step 1");
        Assert.Single(server.Errors);
        bell.IsBroken = false;
        await server.Tell("step 60");
        Assert.Single(bell.Times);
    }

    /// <summary>Rings once after a while, and then every hour.</summary>
    sealed class Bell(GameServer server, TimeSpan first) : Feature(server)
    {
        readonly DateTime start = ServiceTime.UtcNow + first;

        public bool IsBroken { get; set; }

        public List<DateTime> Times { get; } = [];

        public TaskCompletionSource Rung { get; } = new();

        public override DateTime NextDue => start + TimeSpan.FromHours(Times.Count);

        public override void OnDue(DateTime due)
        {
            Assert.False(IsBroken);
            Times.Add(due);
            Rung.TrySetResult();
        }
    }
}
