/*
 * Plays an animator read from a short XML text and checks its states, keys, events, triggers and
 * what hiding does to it. The constructor resets the shared World, collects log lines in logged
 * and adds this assembly as a home of component types before the text is read, since the text
 * names Witness. A Receiver sits on the animator's object, so that event calls and Witness end up
 * in its Heard list. Tests move time with Run, or with Step where the size of the step matters.
 */
using System.Numerics;

namespace Veltrane.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// INTRO leads to IDLE by itself. Close may lead to OUTRO from any state, as it has no from,
    /// while Grade=2 counts in IDLE alone.
    /// </summary>
    const string Popup = """
        <Animator>
          <State name="INTRO" time="0.5" then="IDLE">
            <Key of="." alpha="0:0 0.5:1"/>
            <Key of="Panel" scale="0:0.5 0.5:1" pos="0:0,-100 0.5:0,0"/>
            <Event at="0" call="Note" with="opened"/>
            <Event at="0.25" call="Count" with="3"/>
          </State>
          <State name="IDLE" time="1" loop="true"><Event at="0.5" call="Note" with="beat"/></State>
          <State name="OUTRO" time="0.2"><Key of="Panel" active="0:true 0.1:false"/></State>
          <State name="WATCHED" time="0.1" then="IDLE"><Witness Label="w"/></State>
          <State name="GLOW"><Key of="Panel" Image.FillAmount="0:0 1:1"/></State>
          <On when="Close" to="OUTRO"/>
          <On when="Grade=2" from="IDLE" to="GLOW"/>
        </Animator>
        """;

    readonly SceneObject root;
    readonly SceneObject panel;
    readonly Animator animator;
    readonly Receiver receiver;
    readonly List<string> logged = [];

    public AnimatorTests()
    {
        World.Reset();
        EngineLog.ToConsole = false;
        EngineLog.Logged += Log;
        root = new SceneObject("root");
        panel = new SceneObject("Panel", root);
        panel.AddComponent<Image>();
        receiver = root.AddComponent<Receiver>();
        ComponentTypes.AddHome(typeof(AnimatorTests).Assembly);
        animator = root.Attach(new Animator { Data = Read(Popup) });
    }

    public void Dispose()
    {
        // Log and World are static, so what the constructor changed must be undone for the next
        // test.
        EngineLog.Logged -= Log;
        EngineLog.ToConsole = true;
        World.Reset();
    }

    static AnimatorData Read(string xml) =>
        (AnimatorData)
            AssetReaders.Read(
                new AssetFile("kit", "TEST", "TEST.xml", System.Text.Encoding.UTF8.GetBytes(xml)),
                "<Animator>",
                typeof(AnimatorData)
            )!;

    static void Run(float seconds)
    {
        // Rounding keeps float error from costing a step: 0.35 seconds is 7 steps of 0.05.
        for (var i = 0; i < MathF.Round(seconds * 20); i++)
        {
            World.Step(0.05f);
            World.EndFrame();
        }
    }

    void Log(string message, string stack, EngineLogType type) => logged.Add(message);

    [Fact]
    public void The_first_state_plays_from_its_very_start_and_leads_on()
    {
        // The first step after a start does not count, however long it is, so a slow frame cannot
        // swallow the beginning.
        World.Step(0.3f);
        Assert.Equal((0, -100), (root.GetComponent<OpacityGroup>()!.Alpha, panel.AnchoredPosition.Y));

        // 0.25 of 0.5 seconds is half way: alpha 0.5, and scale 0.5 + 0.25 = 0.75.
        Run(0.25f);
        Assert.Equal(0.5f, root.GetComponent<OpacityGroup>()!.Alpha, 0.001f);
        Assert.Equal(0.75f, panel.LocalScale.X, 0.001f);

        // 0.25 + 0.3 = 0.55 seconds; the 0.05 beyond INTRO's end carry over into IDLE, which lasts
        // one second.
        Run(0.3f);
        Assert.Equal(("IDLE", 1f, Vector3.One), (animator.Current.Name, root.GetComponent<OpacityGroup>()!.Alpha, panel.LocalScale));
        Assert.Equal(0.05f, animator.Current.NormalizedTime, 0.001f);
    }

    [Fact]
    public void A_state_is_current_at_once_and_its_time_keeps_growing()
    {
        animator.Play("OUTRO");
        Assert.True(animator.Current.IsName("OUTRO"));
        Assert.Equal(0, animator.Current.NormalizedTime);
        // 21 steps of which the first does not count make 1 second, and 1 / 0.2 = 5. The time is
        // not held at 1 when the state has ended.
        Run(1.05f);
        Assert.Equal(5, animator.Current.NormalizedTime, 0.01f);
        Assert.False(panel.ActiveSelf);

        // What only the state before has moved is as the layout has it.
        animator.Play("IDLE", -1, 0.5f);
        Assert.Equal((true, 0.5f), (panel.ActiveSelf, animator.Current.NormalizedTime));
    }

    [Fact]
    public void A_missing_state_is_logged_once_and_ends_all_the_same()
    {
        animator.Play("NOWHERE");
        animator.Play("NOWHERE");
        Assert.Equal(("NOWHERE", false, 1), (animator.Current.Name, animator.HasState("NOWHERE"), logged.Count));
        // The unknown name still becomes the current state and runs out, so that code waiting for
        // its end is not left hanging.
        Run(0.35f);
        Assert.True(animator.Current.HasEnded);
    }

    [Fact]
    public void A_trigger_waits_for_its_transition_and_is_used_up()
    {
        animator.SetTrigger("Close");
        Run(0.1f);
        Assert.Equal("OUTRO", animator.Current.Name);
        // Were Close still set, it would lead to OUTRO again instead of letting Grade reach GLOW.
        animator.Play("IDLE");
        animator.SetInteger("Grade", 2);
        Run(0.1f);
        Assert.Equal("GLOW", animator.Current.Name);
        Run(0.5f);
        // GLOW had 0.05 seconds from the run before, and 0.5 more make 0.55; its key rises by 1 a
        // second.
        Assert.Equal(0.55f, panel.GetComponent<Image>()!.FillAmount, 0.001f);
    }

    [Fact]
    public void Events_call_methods_once_for_each_pass()
    {
        animator.AddEvent("IDLE", 0, () => receiver.Note("added"));
        // 1.75 seconds count. INTRO fills 0.5 and IDLE begins passes at 0.5 and 1.5, which gives
        // "added" twice; the second beat would come at 2.
        Run(1.8f);
        Assert.Equal(["opened", "3", "added", "beat", "added"], receiver.Heard);
        Assert.Empty(logged);

        receiver.Heard.Clear();
        // 0.6 of INTRO is 0.3 seconds, past its events at 0 and 0.25. Events that were jumped over
        // are not made up for.
        animator.Play("INTRO", -1, 0.6f);
        Run(0.1f);
        Assert.Empty(receiver.Heard);
    }

    [Fact]
    public void A_behaviour_hears_when_its_state_is_entered_and_left()
    {
        animator.Play("WATCHED");
        Run(0.25f);
        Assert.Equal(["w in", "w on", "w on", "w out"], receiver.Heard);

        // A state that ends with its object's visit is over: what begins with the next one must not hear of it.
        animator.Play("WATCHED");
        root.Hide();
        // Cleared while hidden, so that only what showing brings is looked at.
        receiver.Heard.Clear();
        root.Show();
        Assert.DoesNotContain("w out", receiver.Heard);
    }

    [Fact]
    public void Switched_off_it_holds_its_pose_for_an_owner_who_steps_it()
    {
        animator.Enabled = false;
        animator.Play("INTRO");
        // An owner's step counts in full from the start, and the world's second that follows adds
        // nothing.
        animator.Step(0.25f);
        Run(1);
        Assert.Equal(0.75f, panel.LocalScale.X, 0.001f);

        // Off and on again restarts it, although a component that is switched off gets no hook.
        animator.SetInteger("Grade", 2);
        root.Hide();
        animator.Play("OUTRO");
        root.Show();
        Assert.Equal(("INTRO", 0f, 0f), (animator.Current.Name, animator.Current.NormalizedTime, animator.GetFloat("Grade")));

        animator.KeepsState = true;
        animator.Play("IDLE");
        root.Hide();
        root.Show();
        Assert.Equal("IDLE", animator.Current.Name);
    }

    [Fact]
    public void After_a_time_behind_something_else_a_chosen_state_is_still_there()
    {
        // By now INTRO has led on to IDLE. Nobody chose IDLE, so ShowAgain starts from the first
        // state, whereas GLOW, chosen through Play, is kept below.
        Run(1);
        root.Hide();
        root.ShowAgain();
        Assert.Equal(("INTRO", 0f), (animator.Current.Name, animator.Current.NormalizedTime));

        animator.Play("GLOW");
        root.Hide();
        root.ShowAgain();
        Assert.Equal("GLOW", animator.Current.Name);

        // Chosen meanwhile.
        root.Hide();
        animator.Play("OUTRO");
        root.ShowAgain();
        Assert.Equal("OUTRO", animator.Current.Name);

        // Switched off and on by its owner while out of sight, it is shown anew.
        var own = panel.Attach(new Animator { Data = Read(Popup) });
        own.Play("GLOW");
        root.Hide();
        // Hiding the panel itself makes own lose its choice, while the root's animator, hidden
        // just once, keeps OUTRO.
        panel.Hide();
        panel.Show();
        root.ShowAgain();
        Assert.Equal(("OUTRO", "INTRO"), (animator.Current.Name, own.Current.Name));

        // Closed behind the other screen, and opened again.
        root.Hide();
        root.Show();
        Assert.Equal("INTRO", animator.Current.Name);
    }

    [Fact]
    public void Mistakes_come_with_their_lines()
    {
        Read(
            """
            <Animator>
              <State name="A" then="B">
                <Key of="." colour="0:#FF0000" alpha="0:x"/>
                <Key ease="fast" x="0:1"/>
              </State>
              <On to="C" when="Grade=many"/>
            </Animator>
            """
        );
        Assert.Equal(
            [2, 3, 3, 4, 6, 6],
            logged.Select(static line => int.Parse(line.Split(':')[1], System.Globalization.CultureInfo.InvariantCulture))
        );
    }

    /// <summary>
    /// Its methods are called by the names in the XML; Count takes an int, so with="3" has to be
    /// converted.
    /// </summary>
    public sealed class Receiver : Component
    {
        public List<string> Heard { get; } = [];

        public void Note(string text) => Heard.Add(text);

        public void Count(int number) => Heard.Add($"{number}");
    }
}
