namespace Veltrane.Engine.Tests;

public class LifeTests
{
    static readonly List<string> Said = [];

    public LifeTests()
    {
        World.Reset();
        Said.Clear();
    }

    sealed class Teller : Component
    {
        public Action? WhenCreated;

        protected override void OnCreated()
        {
            Say("created");
            WhenCreated?.Invoke();
        }

        protected override void OnActivated() => Say("on");

        protected override void OnFirstFrame() => Say("first");

        protected override void OnFrame() => Say("frame");

        protected override void OnLateFrame() => Say("late");

        protected override void OnDeactivated() => Say("off");

        protected override void OnDestroyed() => Say("destroyed");

        void Say(string what) => Said.Add($"{Name} {what}");
    }

    static SceneObject Tree()
    {
        var a = SceneObject.Hold("a", null);
        a.AddComponent<Teller>();
        new SceneObject("b", a).AddComponent<Teller>();
        return a;
    }

    static string Told()
    {
        var told = string.Join(", ", Said);
        Said.Clear();
        return told;
    }

    static void Frame()
    {
        World.Step(0.1f);
        World.EndFrame();
    }

    [FrameOrder(-5)]
    sealed class Early : Component
    {
        protected override void OnFrame() => Said.Add("early");
    }

    sealed class Maker : Component
    {
        protected override void OnFrame()
        {
            Said.Add("frame");
            if (GetComponent<Early>() is null)
            {
                Object.AddComponent<Early>();
            }
        }
    }

    [Fact]
    public void An_earlier_order_that_comes_during_the_frame_steps_nobody_twice()
    {
        new SceneObject("a").AddComponent<Maker>();
        Frame();
        Assert.Equal("frame", Told());
        Frame();
        Assert.Equal("early, frame", Told());
    }

    [Fact]
    public void Scenes_open_in_the_order_of_the_calls()
    {
        _ = new SceneObject("old");
        foreach (var (name, isAdditive) in new[] { ("main", false), ("beside", true) })
        {
            World.OpenScene(Layout.Read("scenes", name, MarkupFile.Parse(name, $"<Object name=\"{name}\"/>")), isAdditive);
        }

        Frame();
        Assert.Equal(["main", "beside"], World.Roots.Select(static root => root.Name));
    }

    [Fact]
    public void Hooks_run_parents_first_and_once()
    {
        var a = Tree();
        Assert.Equal("", Told());
        a.Release();
        Assert.Equal("a created, a on, b created, b on", Told());
        Frame();
        Assert.Equal("a first, b first, a frame, b frame, a late, b late", Told());
        a.Hide();
        a.Hide();
        Frame();
        Assert.Equal("a off, b off", Told());
        a.Show();
        Frame();
        Assert.Equal("a on, b on, a frame, b frame, a late, b late", Told());
        a.Destroy();
        Assert.True(a != null);
        Frame();
        Assert.True(a == null);
        Assert.Equal("a frame, b frame, a late, b late, a off, b off, a destroyed, b destroyed", Told());
    }

    [Fact]
    public void An_object_that_was_never_active_gets_no_hook_at_all()
    {
        var a = Tree();
        a.Hide();
        a.Release();
        a.DestroyNow();
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_hook_may_switch_its_own_object_off_and_faults_stay_where_they_are()
    {
        var a = Tree();
        a.GetComponent<Teller>()!.WhenCreated = a.Hide;
        a.Release();
        Assert.Equal("a created", Told());
        var c = SceneObject.Hold("c", null);
        c.AddComponent<Teller>().WhenCreated = () => throw new InvalidOperationException("on purpose");
        new SceneObject("d", c).AddComponent<Teller>();
        EngineLog.ToConsole = false;
        c.Release();
        EngineLog.ToConsole = true;
        Assert.Equal("c created, c on, d created, d on", Told());
    }
}
