/*
 * Runs the effect manager against small assets written out in the test and checks the life of an
 * effect: delay, placing, end and reuse. The constructor wraps the asset loader, so the bundle
 * "test" is answered from Files and other requests go to the loader that was there before. Step
 * moves the test's own manager on by hand, whereas the click test uses the stage's manager and its
 * frames.
 */
using System.Numerics;
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class EffectManagerTests : IDisposable
{
    const ZVM_EFFECT_PARENT_TYPE AboveScreens = ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_AFTER_UI_EFFECT;

    /// <summary>
    /// FLASH has a scale of 2 and ends after 0.5 seconds. AURA has a start and a loop of 0.2
    /// seconds each and an end of 0.3, so it lasts until told to stop.
    /// </summary>
    static readonly Dictionary<string, string> Files = new()
    {
        ["FLASH"] = """<Object name="FLASH" scale="2"><Animator Data="ONCE"/></Object>""",
        ["ONCE"] = """<Animator><State name="BASE" time="0.5"/></Animator>""",
        ["AURA"] = """<Object name="AURA"><Animator Data="LASTING"/></Object>""",
        ["LASTING"] = """
            <Animator><State name="BASE" time="0.2"/><State name="BASE_LOOP" time="0.2"/><State name="END" time="0.3"/></Animator>
            """,
    };

    readonly ShellStage stage = new();
    readonly ZVCEffectManager effects = new();

    public EffectManagerTests()
    {
        var content = AssetSource.Loader!;
        AssetSource.Loader = (bundle, asset, type) =>
            bundle == "test" && Files.TryGetValue(asset, out var text)
                ? AssetReaders.Read(new AssetFile(bundle, asset, asset + ".xml", Encoding.UTF8.GetBytes(text)), FormatOf(type), type)
                : content(bundle, asset, type);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_delayed_effect_starts_mirrored_ends_by_itself_and_is_used_again_as_new()
    {
        var first = effects.UseEffect(0, "test", "FLASH", AboveScreens, 100, 0, 0, false, 3, 10, animName: "BASE", reserveTime: 0.5f)!;
        // The handle is taken during the first use, to show later that it does not follow the
        // object into its second.
        var (handle, shown) = (new EffectHandle(first), first.m_EffectInstant!);
        first.SetGuageRoot(true);
        // 0.4 of the 0.5 seconds of delay: the effect is neither shown nor counted as live.
        Step(0.4f);
        Assert.False(shown.IsActive || effects.IsLiveEffect(first.m_EffectUID));

        Step(0.2f);
        Assert.True(shown.IsActive);
        // Facing the other way, the offset of 10 is subtracted from 100 and the object is turned
        // by 180 degrees. The scale is the asset's 2 times the given 3.
        Assert.Equal((90, 180, 6), (shown.LocalPosition.X, shown.LocalAngles.Y, shown.LocalScale.X));

        Step(0.6f);
        Assert.False(shown.IsActive);
        // The same object is lent again. Position, angle, scale and the gauge flag must come from
        // the new call or the asset, not from the first use.
        Assert.Same(first, effects.UseEffect(0, "test", "FLASH", AboveScreens, 5, 0, 0, animName: "BASE"));
        Assert.Equal((5, 0, 2, false), (shown.LocalPosition.X, shown.LocalAngles.Y, shown.LocalScale.X, first.m_bUseGuageAsRoot));
        Assert.Null(handle.Effect);
    }

    [Fact]
    public void An_effect_with_an_end_lasts_until_it_is_stopped_and_has_played_it()
    {
        effects.UseEffect(0, "test", "AURA", AboveScreens, 0, 0, 0, animName: "BASE", reserveDieTime: 2);
        // At 2.1 seconds the time to die has passed, but the ending of 0.3 seconds is still
        // playing; at 2.5 it is over.
        Step(2.1f);
        Assert.Single(effects.LiveEffects);
        Step(0.4f);
        Assert.Empty(effects.LiveEffects);
    }

    [Fact]
    public void A_stopped_world_freezes_only_damage_effects()
    {
        effects.UseEffect(0, "test", "FLASH", AboveScreens, 0, 0, 0, animName: "BASE");
        var frozen = effects.UseEffect(0, "test", "FLASH", AboveScreens, 0, 0, 0, animName: "BASE", bDEEffect: true);
        // The world stands still for 5 seconds and 1 of them passes. The plain effect runs out
        // after its 0.5 seconds, while the damage effect is held.
        stage.Manager.GetGameClient()!.SetWorldStopTime(5);
        Step(1);
        Assert.Same(frozen, Assert.Single(effects.LiveEffects));
    }

    [Fact]
    public void A_missing_effect_is_looked_for_once()
    {
        Assert.Null(effects.UseEffect(0, "test", "NOTHING", AboveScreens, 0, 0, 0));
        var logged = stage.LastLines;
        Assert.Null(effects.UseEffect(0, "test", "NOTHING", AboveScreens, 0, 0, 0));
        Assert.Contains("NOTHING", logged);
        // Unchanged log lines show that the second request was answered without another search and
        // complaint.
        Assert.Equal(logged, stage.LastLines);
    }

    [Fact]
    public void A_click_leaves_a_mark_under_the_pointer_for_a_moment()
    {
        Input.SetPointer(new Vector2(300, 200), down: true);
        ShellStage.Frame();
        var mark = Assert.Single(stage.Manager.GetEffectManager().LiveEffects).m_EffectInstant!;
        // The mark's position is projected back to the screen and must land on the pointer's 300,
        // give or take a pixel.
        Assert.Equal(300, ZVCCamera.GetSubUICamera()!.WorldToScreen(mark.Position).X, tolerance: 1f);
        ShellStage.Frames(2);
        Assert.Empty(stage.Manager.GetEffectManager().LiveEffects);
    }

    static string FormatOf(Type type) => type == typeof(Layout) ? "<Object>" : "<Animator>";

    void Step(float seconds)
    {
        // Time goes by in steps of 0.02 seconds. The small threshold keeps a rounding remainder
        // from adding one step too many.
        for (var left = seconds; left > 0.001f; left -= 0.02f)
        {
            effects.Update(0.02f);
        }
    }
}
