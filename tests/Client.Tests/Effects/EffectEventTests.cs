using System.Numerics;
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class EffectEventTests : EffectTest
{
    [Fact]
    public void An_executer_runs_its_entries_in_order_of_time_and_hides_what_it_showed()
    {
        var effect = UiStage.Make(
            """
            <Object>
              <ZVC_FX_DELAY_EXECUTER AutoStart="true" AutoDisable="true">
                <Sequence>
                  <Entry m_StartTime="0.5" m_Type="Restart" m_Obj="#Ring"/>
                  <Entry m_StartTime="0.2" m_Type="Execute" m_Obj="#Ring"/>
                  <Entry m_StartTime="0.25" m_Obj="#Ring"/>
                  <Entry m_StartTime="1.5" m_Obj="#Late"/>
                </Sequence>
              </ZVC_FX_DELAY_EXECUTER>
              <Object name="Ring"><ZVC_FXM_PLAYER/></Object>
              <Object name="Late"/>
            </Object>
            """
        );
        var ring = effect.GetComponentBelow<ZVC_FXM_PLAYER>(withInactive: true)!;
        Assert.False(ring.Object.ActiveSelf);

        UiStage.Frames(0.3f);
        Assert.Equal((true, false), (ring.Object.IsActive, ring.IsPlaying));
        UiStage.Frames(0.3f);
        Assert.True(ring.IsPlaying);
        UiStage.Frames(0.5f);
        Assert.Equal((false, false, false), (effect.ActiveSelf, ring.Object.ActiveSelf, effect.Find("Late")!.ActiveSelf));
        Assert.StartsWith("Can not found Receiver Object -> Ring", Assert.Single(Logged));
    }

    [Fact]
    public void The_effects_of_a_figure_that_goes_are_stopped_and_fetched_back()
    {
        var unit = UiStage.Make(
            """
            <Object>
              <Object name="VFX">
                <ZVC_FX_ROOT/>
                <Object name="Swing"><ZVC_FXM_PLAYER AutoStart="true"/><Object name="Scar" pos="5 0"><ZVC_FX_ACTIVE_ON_WORLD_SPACE/></Object></Object>
              </Object>
            </Object>
            """
        );
        var (swing, scar) = (unit.FindDeep("Swing")!, unit.FindDeep("Scar")!);
        Assert.False(swing.ActiveSelf);
        swing.Show();
        UiStage.Frame();
        scar.GetComponent<ZVC_FX_ACTIVE_ON_WORLD_SPACE>()!.SetParent();
        unit.LocalPosition = new Vector3(200, 0, 0);

        unit.Hide();
        UiStage.Frame();

        Assert.Equal((false, true), (swing.ActiveSelf, swing.GetComponent<ZVC_FXM_PLAYER>()!.IsStopped));
        Assert.Equal((swing, new Vector3(5, 0, 0)), (scar.Parent, scar.LocalPosition));
    }

    [Fact]
    public void Finders_take_the_oldest_free_mark_and_give_back_only_their_own()
    {
        var marks = Enumerable.Range(0, 2).Select(_ => UiStage.Make("""<Object tag="Aim"><ZVC_FX_TAG_OBJECT/></Object>""")).ToArray();
        marks[0].Hide();
        marks[0].Show();

        ZVC_FX_FIND_TAG_OBJECT[] finders = [Finder(), Finder(), Finder()];
        Assert.Equal([marks[1], marks[0], null], finders.Select(static finder => finder.Target));

        finders[2].Object.Hide();
        Assert.Null(Finder().Target);
        finders[0].Object.Hide();
        Assert.Same(marks[1], Finder().Target);

        static ZVC_FX_FIND_TAG_OBJECT Finder() =>
            UiStage.Make("""<Object><ZVC_FX_FIND_TAG_OBJECT Tag="Aim"/></Object>""").GetComponent<ZVC_FX_FIND_TAG_OBJECT>()!;
    }

    [Fact]
    public void Random_events_are_picked_by_weight()
    {
        const string Event = """<ZVC_FX_EVENT><m_FX_EVENT to="#Pick" call="GetTotalProbability"/></ZVC_FX_EVENT>""";
        var effect = UiStage.Make(
            $"""
            <Object name="Pick">
              <ZVC_FX_EVENT_RANDOM_EXECUTER>
                <EventProbs><Entry Event="#A"/><Entry Event="#B" Probability="3"/><Entry Event="#C" Probability="5" Enable="false"/></EventProbs>
              </ZVC_FX_EVENT_RANDOM_EXECUTER>
              <Object name="A">{Event}</Object><Object name="B">{Event}</Object><Object name="C">{Event}</Object>
            </Object>
            """
        );
        var counts = new int[3];
        foreach (var (index, candidate) in effect.GetComponentsBelow<ZVC_FX_EVENT>().Index())
        {
            candidate.m_FX_EVENT.Add(() => counts[index]++);
        }

        for (var i = 0; i < 4000; i++)
        {
            effect.GetComponent<ZVC_FX_EVENT_RANDOM_EXECUTER>()!.Execute();
        }

        Assert.InRange(counts[0], 800, 1200);
        Assert.Equal((4000, 0), (counts[0] + counts[1], counts[2]));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Parts_led_by_an_animator_keep_its_pace_whether_it_moves_in_every_frame_or_every_other(int frames)
    {
        var effect = UiStage.Make(
            """
            <Object active="false">
              <Animator Enabled="false"/><ZVC_FX_ANIMATOR_UPDATE_SYNC><SyncGroups><Entry m_Players="#Lamp" m_ParticleSystems="#Motes"/></SyncGroups></ZVC_FX_ANIMATOR_UPDATE_SYNC>
              <Object name="Lamp"><ZVC_FXM_PLAYER/></Object>
              <Object name="Motes"><ParticleSystem/><ZVC_FX_PARTICLE_SYSTEM_SYNC_FLAG/></Object>
            </Object>
            """
        );
        var (animator, motes) = (effect.GetComponent<Animator>()!, effect.GetComponentBelow<ParticleSystem>(withInactive: true)!);
        var states = """<Animator><State name="BASE" time="1"><ZVC_FX_UPDATE_SYNC_SMB/></State></Animator>""";
        var file = new AssetFile("fx", "TEST", "TEST.xml", Encoding.UTF8.GetBytes(states));
        animator.Data = (AnimatorData)AssetReaders.Read(file, "<Animator>", typeof(AnimatorData))!;
        motes.Data = new ParticleData { Loops = true };
        effect.Show();
        var player = effect.GetComponentBelow<ZVC_FXM_PLAYER>()!;
        player.Restart();

        var flown = 0f;
        for (var i = 0; i < 30; i++)
        {
            if (i % frames == 0)
            {
                animator.Step(frames / 60f);
            }

            UiStage.Frame();
            flown += motes.SimulationSpeed / 60;
        }

        Assert.Equal(0.5f, player.PlaybackTime, 0.01f);
        Assert.Equal(0.5f, flown, 0.04f);
    }
}
