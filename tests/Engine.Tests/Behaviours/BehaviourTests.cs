/*
 * Grows behaviour trees from XML and checks the order in which their tasks begin and end, how
 * trees stop and restart, their variables and the reports on faulty text. Errand tasks leave their
 * traces in the static list Errand.Done, "+a" for a beginning and "-a" for an end. Run steps the
 * world, returns those traces as one string and empties the list, so a result covers that run
 * alone. Log lines are gathered in logged, and Dispose takes the handler off again.
 */
using System.Text;

namespace Veltrane.Engine.Tests;

public sealed class BehaviourTests : IDisposable
{
    readonly List<string> logged = [];

    public BehaviourTests()
    {
        World.Reset();
        ComponentTypes.AddHome(typeof(BehaviourTests).Assembly);
        EngineLog.ToConsole = false;
        EngineLog.Logged += Log;
        // The list is shared between tests, so traces of the one before must go.
        Errand.Done.Clear();
    }

    public void Dispose()
    {
        EngineLog.Logged -= Log;
        EngineLog.ToConsole = true;
        World.Reset();
    }

    void Log(string message, string stack, EngineLogType type) => logged.Add(message);

    static BehaviourTree Grow(string tasks, bool restarts = false) =>
        new SceneObject("figure").Attach(new BehaviourTree { Data = Read("TEST", tasks), RestartsWhenComplete = restarts });

    static BehaviourData? Read(string name, string tasks) =>
        (BehaviourData?)
            AssetReaders.Read(
                new AssetFile("habits", name, $"{name}.xml", Encoding.UTF8.GetBytes($"<Behaviour>\n{tasks}\n</Behaviour>")),
                "<Behaviour>",
                typeof(BehaviourData)
            );

    static string Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            World.Step(0.1f);
        }

        var done = string.Join(' ', Errand.Done);
        Errand.Done.Clear();
        return done;
    }

    /// <summary>
    /// A sequence stops at the first failure and a selector at the first success, so c is not begun
    /// in either. Invert turns a's failure into a success, and b follows.
    /// </summary>
    [Theory]
    [InlineData("<Sequence><Errand Name='a'/><Errand Name='b' Result='Failure'/><Errand Name='c'/></Sequence>", "+a -a +b -b")]
    [InlineData("<Selector><Errand Name='a' Result='Failure'/><Errand Name='b'/><Errand Name='c'/></Selector>", "+a -a +b -b")]
    [InlineData("<Sequence><Invert><Errand Name='a' Result='Failure'/></Invert><Errand Name='b'/></Sequence>", "+a -a +b -b")]
    [InlineData("<Random><Errand Name='a'/></Random>", "+a -a")]
    public void Groups_go_on_as_their_kind_wants(string tasks, string done)
    {
        Grow(tasks);
        // Three frames, although one would do, show that a finished tree does not begin again
        // unasked.
        Assert.Equal(done, Run(3));
        Assert.Empty(logged);
    }

    [Fact]
    public void A_tree_that_is_done_begins_again_a_frame_later()
    {
        var tree = Grow("<Sequence><Errand Name='a' Frames='2'/><Errand Name='b'/></Sequence>", restarts: true);
        tree.Restarted += static () => Errand.Done.Add("again");
        Assert.Equal("+a", Run(1));
        // b begins and ends in the very frame in which a ends; the restart waits for the next one.
        Assert.Equal("-a +b -b", Run(1));
        Assert.Equal("again +a", Run(1));
    }

    [Fact]
    public void Switching_off_ends_what_is_under_way_and_switching_on_begins_at_the_root()
    {
        var tree = Grow("<Sequence><Errand Name='a'/><Errand Name='b' Frames='9'/></Sequence>");
        Run(2);
        tree.Enabled = false;
        // The running b is ended properly when the tree is switched off, and nothing follows in
        // the second frame.
        Assert.Equal("-b", Run(2));
        tree.Enabled = true;
        // a runs again, so the tree does not go on from b, where it was.
        Assert.Equal("+a -a +b", Run(1));
    }

    [Fact]
    public void A_task_may_stop_its_own_tree_and_begin_it_anew()
    {
        var tree = Grow("<Sequence><Errand Name='a'/><Errand Name='b' StopsTree='true'/><Errand Name='c'/></Sequence>");
        // b still gets its end, but c is not reached. The tree then rests until Begin is called.
        Assert.Equal("+a -a +b -b", Run(1));
        Assert.Equal("", Run(2));
        tree.Begin();
        Assert.Equal("+a -a +b -b", Run(1));
    }

    [Fact]
    public void Every_figure_has_variables_of_its_own()
    {
        const string Tasks = """
            <Variable name="Who" type="String" value="Ann"/>
            <Errand Name="a" Whom="#Who"/>
            """;
        // Both trees come from the same text, so a value kept in common would show up as Bob in
        // the first one too.
        var (one, other) = (Grow(Tasks), Grow(Tasks));
        ((SharedString)other.FindVariable("Who")!).Value = "Bob";
        Assert.Equal("+a(Ann) -a +a(Bob) -a", Run(1));
        Assert.Equal("Ann", one.FindVariable("Who")!.BoxedValue);
    }

    [Fact]
    public void Mistakes_are_reported_with_their_lines()
    {
        Grow(
            """
            <Variable name="Count" type="Int" value="many"/>
            <Sequence>
              <Erand/>
              <Errand Nam="x" Frames="soon" Whom="#Count"/>
              <Use behaviour="LUNCH"/>
            </Sequence>
            """
        );
        Assert.Equal(
            [
                "2: \"many\" is no value of a SharedInt",
                "4: There is no task Erand",
                "5: Errand has no field Nam (it has Frames, Name, Result, StopsTree, Whom)",
                "5: \"soon\" is no whole number",
                "5: There is no variable Count that is a SharedString",
                "6: There is no behaviour LUNCH",
            ],
            logged.Select(static line => line[(line.IndexOf(':', StringComparison.Ordinal) + 1)..].Trim())
        );
    }

    [Fact]
    public void A_habit_that_leads_back_to_itself_is_reported()
    {
        var loader = AssetSource.Loader;
        // LUNCH uses TEST, and any other name uses LUNCH, so the text below, itself read as TEST,
        // closes the circle after one load.
        AssetSource.Loader = static (_, name, _) => Read(name, $"""<Use behaviour="{(name == "LUNCH" ? "TEST" : "LUNCH")}"/>""");
        try
        {
            Grow("""<Use behaviour="LUNCH"/>""");
        }
        finally
        {
            // The loader is static and must be put back even if growing the tree throws.
            AssetSource.Loader = loader;
        }

        Assert.EndsWith("LUNCH.xml:2: TEST uses itself", logged[0], StringComparison.Ordinal);
    }
}
