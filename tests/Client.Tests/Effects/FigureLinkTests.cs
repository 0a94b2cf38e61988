/*
 * Checks how a skeleton figure and the effect modules beside it drive each other. A cue sheet sets
 * the movements by the timeline's clock, changes of movement raise events, and a driver steps the
 * effects below the figure. Make builds each figure from layout text and a small skeleton with the
 * movements A and B of one second each. The stage inherited from EffectTest supplies the frames.
 */
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class FigureLinkTests : EffectTest
{
    const string Movements = """
        <Skeleton><Bone name="MOVE"/><Animation name="A" time="1"/><Animation name="B" time="1"/></Skeleton>
        """;

    [Fact]
    public void Cues_play_by_the_clock_of_the_timeline_and_again_after_a_restart()
    {
        var figure = Make(
            """
            <ZVC_FXM_PLAYER Duration="3" TimeScale="0.5"/>
            <ZVC_FXM_SPINE Duration="3" SyncRenderer="true">
              <CueSheet><Entry m_AnimationName="A"/><Entry m_AnimationName="B" m_Method="Add"/></CueSheet>
            </ZVC_FXM_SPINE>
            """
        );
        // TimeScale 0.5 halves the clock: 1.5 s of frames are 0.75 s on the timeline, still within
        // A, and one more second makes 1.25, past A and into B. The second run shows that Restart
        // rewinds the cues too.
        var player = figure.GetComponent<ZVC_FXM_PLAYER>()!;
        for (var run = 0; run < 2; run++)
        {
            player.Restart();
            Assert.False(figure.GetComponent<SkeletonRenderer>()!.Enabled);
            UiStage.Frames(1.5f);
            Assert.Equal("A", figure.State!.GetCurrent(0)!.Animation.Name);
            UiStage.Frames(1);
            Assert.Equal("B", figure.State.GetCurrent(0)!.Animation.Name);
        }
    }

    [Fact]
    public void A_movement_that_starts_over_is_not_interrupted()
    {
        var figure = Make(
            """
            <ZVC_FX_EVENT><m_FX_EVENT call="InitEventListener"/></ZVC_FX_EVENT>
            <ZVC_FX_SPINE_EVENT_INTERRUPTER TargetSpine="#"/>
            <ZVC_FX_SPINE_EVENT_STATE TargetSpine="#">
              <InterruptStateEvents><Entry m_AnimationName="B" m_CallbackEvent="#"/></InterruptStateEvents>
            </ZVC_FX_SPINE_EVENT_STATE>
            """
        );
        var heard = "";
        figure.GetComponent<ZVC_FX_EVENT>()!.m_FX_EVENT.Add(() => heard += "!");
        figure.GetComponent<ZVC_FX_SPINE_EVENT_INTERRUPTER>()!.Event.Add(() => heard += "+");
        UiStage.Frame();

        foreach (var name in new[] { "A", "B", "B", "A" })
        {
            heard += name;
            figure.State!.SetAnimation(0, name, loop: false);
            UiStage.Frame();
        }

        // The "+" comes when the movement changes, so the second B in a row brings none. The "!"
        // belongs to B alone and comes when A replaces it, before the "+" of that same change.
        Assert.Equal("A+B+BA!+", heard);
    }

    [Fact]
    public void The_driver_of_a_figure_steps_its_effects_and_frames_do_not()
    {
        var figure = Make("""<Object name="Swing"><ZVC_FXM_PLAYER AutoStart="true"/></Object>""");
        var driver = new ZVCAnimSpine();
        driver.SetAnimObj(figure.Object);
        // These frames must not count: the playback time below is the driver's 0.25, not 0.75.
        UiStage.Frames(0.5f);
        driver.Update(0.25f);

        Assert.Equal(0.25f, Part<ZVC_FXM_PLAYER>(figure).PlaybackTime);
    }

    static SkeletonAnimation Make(string content)
    {
        // The figure is built inactive so that its skeleton data is in place before Show wakes it.
        var figure = UiStage.Make($"""<Object active="false"><SkeletonAnimation/>{content}</Object>""").GetComponent<SkeletonAnimation>()!;
        var file = new AssetFile("units", "TEST", "TEST.xml", Encoding.UTF8.GetBytes(Movements));
        figure.Data = (SkeletonData)AssetReaders.Read(file, "<Skeleton>", typeof(SkeletonData))!;
        figure.Object.Show();
        return figure;
    }
}
