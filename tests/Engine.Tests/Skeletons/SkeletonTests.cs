using System.Numerics;
using System.Text;

namespace Veltrane.Engine.Tests;

public sealed class SkeletonTests : IDisposable
{
    const string Biped = """
        <Skeleton>
          <Colors coat="#800000"/>
          <Bone name="MOVE"/>
          <Bone name="ARM" of="MOVE" pos="0 100" angle="90"/>
          <Slot name="body" of="MOVE" picture="BODY" color="coat"/>
          <Slot name="hand" of="ARM" picture="-"/>
          <Animation name="ATTACK" time="1">
            <!-- Keys and numbers may have any order and form. -->
            <Bone of="ARM" angle="0:0 1:-60" pos="1:0,5e1 0:-.0,0" ease="linear"/>
            <Slot of="body" picture="0.5:TORN 0.8:-"/>
            <Event at="0" name="SE_ACTIVE" text="swing:ARM" number="1"/>
            <Event at="0.5" name="SE_SOUND" text="HIT"/>
          </Animation>
          <Animation name="IDLE" time="0.5" loop="true"><Event at="0.25" name="beat"/></Animation>
          <Animation name="ATTACK2" as="ATTACK"/>
          <Animation name="ATTACK3" as="ATTACK"><Bone of="ARM" angle="0:10"/><Slot of="body" picture="0:RAG"/></Animation>
        </Skeleton>
        """;

    const string Knight = """
        <Skeleton use="BIPED">
          <Colors coat="#004000"/>
          <Bone name="ARM" pos="0 120"/>
          <Slot name="hand" picture="SWORD" before="body"/>
          <Skin name="SKIN_1"><Slot name="body" picture="PLATE"/></Skin>
        </Skeleton>
        """;

    readonly List<string> heard = [];
    readonly SkeletonAnimation figure;

    public SkeletonTests()
    {
        World.Reset();
        EngineLog.ToConsole = false;
        AssetSource.Loader = static (_, name, type) =>
            type == typeof(SkeletonData)
                ? Read(name == "BIPED" ? Biped : Knight)
                : new Sprite(new Texture(10, 20, null, name), new Rect(0, 0, 10, 20), name);
        figure = new SceneObject("figure") { LocalScale = new Vector3(100) }.Attach(
            new SkeletonAnimation { Data = Read(Knight), Animation = "IDLE" }
        );
        State.Start += entry => heard.Add($"start {entry.Animation.Name}");
        State.Interrupt += entry => heard.Add($"interrupt {entry.Animation.Name}");
        State.Complete += entry => heard.Add($"complete {entry.Animation.Name}");
        State.Event += (_, key) => heard.Add($"{key.Name} {key.Text}");
    }

    AnimationState State => figure.State!;

    public void Dispose()
    {
        AssetSource.Loader = null;
        EngineLog.ToConsole = true;
        World.Reset();
    }

    static SkeletonData Read(string xml) =>
        (SkeletonData)
            AssetReaders.Read(new AssetFile("units", "TEST", "TEST.xml", Encoding.UTF8.GetBytes(xml)), "<Skeleton>", typeof(SkeletonData))!;

    void Run(float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds * 10); i++)
        {
            figure.Step(0.1f);
        }
    }

    List<Texture> Drawn()
    {
        var list = new DrawList();
        figure.GetComponent<SkeletonRenderer>()!.Draw(list, Color.White);
        return [.. list.Commands.ToArray().Select(static command => command.Texture)];
    }

    [Fact]
    public void A_figure_takes_over_the_shared_skeleton_with_its_own_pictures()
    {
        State.SetAnimation(0, "ATTACK2", loop: false);
        Assert.Equal(["start ATTACK2"], heard.TakeLast(1));
        figure.Step(0);
        Assert.Equal(["SWORD", "BODY"], Drawn().Select(static texture => texture.Name));
        Assert.Equal(1.2f, figure.Skeleton!.FindBone("ARM")!.Position.Y, 0.0001f);

        figure.Skeleton.SetSkin("SKIN_1");
        figure.Skeleton.SetSkin("NO_SUCH_SKIN");
        Run(0.6f);
        Assert.Equal(["SWORD", "TORN"], Drawn().Select(static texture => texture.Name));
        Run(0.4f);
        Assert.Equal(["SWORD", "PLATE"], Drawn().Select(static texture => texture.Name));
        Assert.Equal(
            (1.7f, 30f),
            (MathF.Round(figure.Skeleton.FindBone("ARM")!.Position.Y, 3), MathF.Round(figure.Skeleton.FindBone("ARM")!.WorldAngle))
        );

        var bounds = figure.GetComponent<SkeletonRenderer>()!.WorldBounds;
        Assert.Equal((-10, 181), (MathF.Round(bounds.Min.Y), MathF.Round(bounds.Max.Y)));

        State.SetAnimation(0, "ATTACK3", loop: false);
        Run(1);
        Assert.Equal(["SWORD", "RAG"], Drawn().Select(static texture => texture.Name));
        Assert.Equal(
            (1.7f, 100f),
            (MathF.Round(figure.Skeleton.FindBone("ARM")!.Position.Y, 3), MathF.Round(figure.Skeleton.FindBone("ARM")!.WorldAngle))
        );
    }

    [Fact]
    public void Each_key_event_is_heard_once_and_a_change_interrupts_before_it_starts()
    {
        var entry = State.SetAnimation(0, "ATTACK", loop: false)!;
        Run(1.5f);
        Assert.Equal(["interrupt IDLE", "start ATTACK", "SE_ACTIVE swing:ARM", "SE_SOUND HIT", "complete ATTACK"], heard);
        Assert.Equal((1.5f, 1f, true), (MathF.Round(entry.TrackTime, 3), entry.AnimationTime, entry.HasEnded));

        // Begun in the middle, what lies before stays silent.
        heard.Clear();
        entry = State.SetAnimation(0, "ATTACK", loop: false)!;
        (entry.TrackTime, entry.LastTime) = (0.6f, 0.6f);
        Run(0.1f);
        Assert.Equal(["interrupt ATTACK", "start ATTACK"], heard);
    }

    [Fact]
    public void Once_and_then_back_to_a_loop()
    {
        State.SetAnimation(0, "ATTACK", loop: false);
        State.AddAnimation(0, "IDLE", loop: true, delay: 0);
        Run(0.9f);
        Assert.Equal("ATTACK", State.GetCurrent(0)!.Animation.Name);
        heard.Clear();
        Run(1.15f);
        Assert.Equal(["complete ATTACK", "interrupt ATTACK", "start IDLE", "beat ", "complete IDLE", "beat ", "complete IDLE"], heard);

        // After a loop: at the end of its present pass.
        State.AddAnimation(0, "ATTACK", loop: false, delay: 0);
        Run(0.3f);
        Assert.Equal("IDLE", State.GetCurrent(0)!.Animation.Name);
        Run(0.3f);
        Assert.Equal("ATTACK", State.GetCurrent(0)!.Animation.Name);
    }

    [Fact]
    public void A_missing_animation_leaves_the_old_one_and_a_listener_may_set_another()
    {
        State.Complete += entry =>
        {
            if (entry.Animation.Name == "ATTACK")
            {
                State.SetAnimation(0, "IDLE", loop: true);
            }
        };
        Assert.Null(State.SetAnimation(0, "DANCE", loop: false));
        Assert.Equal("IDLE", State.GetCurrent(0)!.Animation.Name);
        State.SetAnimation(0, "ATTACK", loop: false);
        Run(1.1f);
        Assert.Equal("IDLE", State.GetCurrent(0)!.Animation.Name);
    }

    [Fact]
    public void Switched_off_it_is_still_seen_and_waits_for_its_owner()
    {
        figure.Enabled = false;
        State.SetAnimation(0, "ATTACK", loop: false);
        World.Step(0.1f);
        Assert.Equal(0, State.GetCurrent(0)!.TrackTime);
        Assert.Equal(2, Drawn().Count);
    }

    [Fact]
    public void At_half_rate_no_time_is_lost_and_the_first_frame_shows_the_pose()
    {
        var shown = new SceneObject("shown").Attach(
            new SkeletonGraphic
            {
                Data = Read(Knight),
                Animation = "ATTACK",
                Loop = false,
                HalfRate = true,
            }
        );
        SkeletonGraphic.AllowsHalfRate = true;
        var times = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            World.Step(0.1f);
            times.Add(MathF.Round(shown.State!.GetCurrent(0)!.TrackTime, 3));
        }

        SkeletonGraphic.AllowsHalfRate = false;
        Assert.Equal([0.1f, 0.1f, 0.3f, 0.3f], times);
    }
}
