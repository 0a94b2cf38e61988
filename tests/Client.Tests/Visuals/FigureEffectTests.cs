/*
 * Steps a small skeleton by hand and checks which effects its events switch on, where they stand
 * and when they go out. The constructor puts five hidden effects with a lifetime of 0.5 seconds,
 * and a body with skeleton and event component, under one unit. Two tests choose a movement
 * through Play, then read Shown or the copies below left. The last test plays the movements of
 * real unit layouts instead and gathers log messages and missing sounds as faults.
 */
using System.Numerics;
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class FigureEffectTests : IDisposable
{
    /// <summary>
    /// An event's text is an effect name with a bone after the colon. DUST names a bone H that the
    /// skeleton lacks and still shows, at the unit's own position; X has no bone part and stays
    /// hidden.
    /// </summary>
    const string Movements = """
        <Skeleton>
          <Bone name="MOVE"/>
          <Bone name="HAND" of="MOVE" pos="30 100"/>
          <Animation name="STAND" time="1"/>
          <Animation name="SWING" time="1">
            <Event at="0.2" name="SE_ACTIVE" text="ARC:HAND"/>
            <Event at="0.2" name="SE_ACTIVE" text="GLOW:HAND" number="1"/>
            <Event at="0.2" name="SE_ACTIVE" text="DUST:H"/>
            <Event at="0.2" name="SE_ACTIVE" text="X"/>
          </Animation>
          <Animation name="SHOOT" time="1"><Event at="0.2" name="SE_ACTIVE_GLOBAL" text="SHELL:HAND"/></Animation>
        </Skeleton>
        """;

    readonly UiStage stage = new();
    readonly SceneObject unit = new("Unit") { LocalPosition = new Vector3(500, 0, 0) };
    readonly SceneObject left = new("ZVM_GLOBAL_EFFECT");
    readonly SceneObject effects;
    readonly SkeletonAnimation figure;
    readonly ZVCComSpineSkeletonAnimationEvent events;

    public FigureEffectTests()
    {
        effects = new SceneObject("VFX", unit) { LocalScale = new Vector3(100) };
        foreach (var name in new[] { "ARC", "GLOW", "DUST", "X", "SHELL" })
        {
            // 0.01 under a root scaled by 100 makes a world scale of 1, which copies must keep
            // under another parent.
            var effect = new SceneObject(name, effects) { LocalScale = new Vector3(0.01f) };
            effect.Hide();
            effect.Attach(new ZVC_FX_LIFETIME { Lifetime = 0.5f });
        }

        var file = new AssetFile("units", "TEST", "TEST.xml", Encoding.UTF8.GetBytes(Movements));
        var body = new SceneObject("SPINE_SkeletonAnimation", unit) { LocalScale = new Vector3(100) };
        // The component is off, so stage frames leave the figure's time alone and Step moves it.
        figure = body.Attach(
            new SkeletonAnimation { Data = (SkeletonData)AssetReaders.Read(file, "<Skeleton>", typeof(SkeletonData))!, Enabled = false }
        );
        events = body.Attach(new ZVCComSpineSkeletonAnimationEvent { m_EFFECT_ROOT = effects });
        UiStage.Frame();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Movements_switch_effects_on_at_bones_and_time_them()
    {
        Play("SWING", 0.3f);
        Assert.Equal("ARC GLOW DUST", Shown);
        // The unit's 500 and HAND's 30 make 530; the body's scale of 100 does not multiply the
        // offset.
        Assert.Equal(new Vector3(530, 100, 0), Effect("ARC").Position);
        Assert.Equal(unit.Position, Effect("DUST").Position);

        // Their time is the figure's, and it stands still. One that was not started over ends sooner.
        UiStage.Frames(1);
        Play("SWING", 0.3f);
        // GLOW, the event with number 1, runs on from the first play: 0.3 + 0.3 = 0.6 seconds is
        // past its lifetime of 0.5. ARC and DUST began anew and have had 0.3.
        Assert.Equal("ARC DUST", Shown);
        figure.Step(0.3f);
        Assert.Equal("", Shown);

        Play("SWING", 0.3f);
        events.Enabled = false;
        Assert.Equal("", Shown);
        Play("SWING", 0.3f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void Copies_stay_in_the_world_and_are_used_again()
    {
        Play("SHOOT", 0.3f);
        unit.LocalPosition = new Vector3(900, 0, 0);
        Play("SHOOT", 0.3f);
        Assert.Equal([530, 930], left.Children.Select(static copy => copy.Position.X));
        Assert.Equal("", Shown);

        // A hidden copy is free for the next shot: it moves to 100 + 30 = 130, and there are still
        // two.
        left.Children[0].Hide();
        unit.LocalPosition = new Vector3(100, 0, 0);
        Play("SHOOT", 0.3f);
        Assert.Equal([130, 930], left.Children.Select(static copy => copy.Position.X).Order());
        Assert.All(left.Children, static copy => Assert.Equal(1, copy.WorldScale.X, 3));

        // Unlike effects below the root, copies stay on when the component is switched off; they
        // go with the unit.
        events.Enabled = false;
        Assert.All(left.Children, static copy => Assert.True(copy.ActiveSelf));
        unit.DestroyNow();
        UiStage.Frame();
        Assert.Empty(left.Children);
    }

    [Theory]
    [InlineData("AB_UNIT_MAREN")]
    [InlineData("AB_UNIT_KITE")]
    [InlineData("AB_UNIT_ILLUST_MAREN")]
    [InlineData("AB_UNIT_SD_MAREN")]
    public void Every_effect_bone_and_sound_of_the_movements_exists(string asset)
    {
        var faults = new List<string>();
        EngineLog.Logged += Note;
        var made = AssetSource.Load<Layout>(asset, asset)!.Create(UiStage.Common);
        UiStage.Frame();
        var state = made.GetComponentBelow<SkeletonAnimation>()?.State ?? made.GetComponentBelow<SkeletonGraphic>()!.State!;
        state.Event += (_, key) =>
        {
            var takes = key.Name == "SE_SOUND" ? key.Text.Split(':') : [];
            faults.AddRange(
                takes.Where(static take => AssetSource.Load<AudioClip>("ab_sound", take) is null).Select(static take => $"no sound {take}")
            );
        };
        foreach (var (name, movement) in state.Data.Animations)
        {
            state.SetAnimation(0, name, loop: false);
            // Steps until the whole duration is covered, so late events fire too: 0.25 seconds
            // takes three frames.
            for (var left = movement.Duration; left > 0; left -= 0.1f)
            {
                UiStage.Frame(0.1f);
            }
        }

        EngineLog.Logged -= Note;
        Assert.Empty(faults);

        void Note(string message, string stack, EngineLogType type)
        {
            if (type != EngineLogType.Log)
            {
                faults.Add(message);
            }
        }
    }

    /// <summary>
    /// Names come in the order of the constructor's list, whatever order the events have.
    /// </summary>
    string Shown => string.Join(' ', effects.Children.Where(static effect => effect.IsActive).Select(static effect => effect.Name));

    SceneObject Effect(string name) => effects.Find(name)!;

    void Play(string movement, float seconds)
    {
        figure.State!.SetAnimation(0, movement, loop: false);
        figure.Step(seconds);
    }
}
