using System.Collections;

namespace Veltrane.Engine.Tests;

public class RoutineTests
{
    readonly List<string> said = [];
    readonly Component host;

    sealed class Host : Component;

    public RoutineTests()
    {
        World.Reset();
        host = new SceneObject("host").AddComponent<Host>();
    }

    void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            World.Step(0.1f);
            World.EndFrame();
        }
    }

    IEnumerator Count(string name, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            said.Add($"{name}{i}");
            yield return null;
        }

        said.Add($"{name} done");
    }

    IEnumerator Outer()
    {
        yield return Count("n", 1);
        said.Add("outer");
        yield return host.StartRoutine(Count("r", 2));
        said.Add("after r");
        yield return Wait.Seconds(0.25f);
        said.Add("after wait");
    }

    [Fact]
    public void Nested_work_goes_on_in_the_same_frame()
    {
        host.StartRoutine(Outer());
        Assert.Equal(["n0"], said);
        Frames(1);
        Assert.Equal(["n0", "n done", "outer", "r0"], said);
        Frames(2);
        Assert.Equal(["r1", "r done", "after r"], said[4..]);
        Frames(2);
        Assert.Equal(7, said.Count);
        Frames(1);
        Assert.Equal("after wait", said[^1]);
    }

    [Fact]
    public void Deactivation_ends_a_routine_for_good()
    {
        var routine = host.StartRoutine(Count("x", 5));
        host.Object.Hide();
        host.Object.Show();
        Frames(2);
        Assert.Equal(["x0"], said);
        Assert.False(routine!.IsRunning);
        Assert.False(routine.IsCompleted);
    }
}
