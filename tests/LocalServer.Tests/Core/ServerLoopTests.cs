namespace Veltrane.LocalServer.Tests;

public class ServerLoopTests
{
    [Fact]
    public void Frames_go_on_whatever_happens_in_one()
    {
        var loop = new ServerLoop();
        var frames = 0;
        loop.Frame += _ => throw new InvalidOperationException("a fault in one battle");
        loop.Frame += seconds =>
        {
            Assert.InRange(seconds, 0.001f, 0.1f);
            if (++frames == 5)
            {
                loop.Stop();
            }
        };
        loop.Run();
        Assert.Equal(5, frames);
    }
}
