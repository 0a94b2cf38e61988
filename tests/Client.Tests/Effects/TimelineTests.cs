/*
 * Steps effect timelines by hand or by frames and checks what their modules leave on the object.
 * Timeline, from EffectTest, returns a restarted player that waits for UpdateInternal, so a test
 * decides how far each step goes. The cases cover spans, resets, loops, lengths of zero, world
 * space, movement, easing, colours and sheets.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class TimelineTests : EffectTest
{
    [Theory]
    [InlineData("SyncSelf", "- 2 - -")]
    [InlineData("SyncPlayer", "- 2 3 -")]
    [InlineData("NoReset", "- 2 3 3")]
    public void A_module_works_within_its_span_and_is_reset_as_it_asks(string mode, string expected)
    {
        var span = $"""StartTime="0.25" Duration="0.5" ResetMode="{mode}" """;
        var player = Timeline($"""<SpriteRenderer Enabled="false"/><ZVC_FXM_SPRITE {span}/><ZVC_FXM_SCALE {span} CurveX="1 3"/>""");

        // The steps reach 0.125, 0.5, 0.75 and 5.75. The span runs from 0.25 to 0.75, so the scale
        // is 2 at its middle and 3 at its end, where SyncSelf already resets. SyncPlayer waits for
        // the end of the player, and NoReset leaves the 3 standing.
        var seen = new[] { 0.125f, 0.375f, 0.25f, 5 }.Select(step =>
        {
            player.UpdateInternal(step);
            return Part<SpriteRenderer>(player).Enabled ? $"{player.Object.LocalScale.X}" : "-";
        });

        // Select is lazy, so the steps are taken here by Join. IsStopped can be asked only
        // afterwards.
        Assert.Equal(expected, string.Join(' ', seen));
        Assert.True(player.IsStopped);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.3f)]
    public void A_loop_fires_its_event_in_every_pass_also_when_a_step_lands_on_its_end(float step)
    {
        var player = Timeline("""<ZVC_FXM_EVENT StartTime="0.5"/>""", """Loop="true" """);
        var (events, fired) = (Part<ZVC_FXM_EVENT>(player), 0);
        // The event also calls Play on the player that is firing it. This must neither restart the
        // pass nor fire the event again.
        events.Evt.AddAuthored(new LayoutListener(player, typeof(ZVC_FXM_PLAYER).GetMethod("Play")!, false, null));
        events.Evt.Add(() => fired++);

        for (var time = step; time < 3; time += step)
        {
            player.UpdateInternal(step);
        }

        // The time stays just under 3, so 0.5, 1.5 and 2.5 are each passed once. Steps of 0.25
        // land exactly on the end of a pass, steps of 0.3 go over it.
        Assert.Equal(3, fired);
    }

    [Theory]
    [InlineData("""Duration="0" """, true)]
    [InlineData("""Duration="-1" """, true)]
    [InlineData("""Duration="0" Loop="true" """, false)]
    [InlineData("""TimeScale="0" """, false)]
    public void Timelines_that_cannot_advance_neither_hang_nor_throw(string settings, bool ends)
    {
        var player = Timeline("""<ZVC_FXM_SCALE Duration="0" CurveX="2 3"/><ZVC_FXM_SPRITE/><ZVC_FXM_TWEEN Duration="0"/>""", settings);
        // Hands the player back to the frames, since a hang would show in its own update.
        player.SetUseGameUpdate(false);
        UiStage.Frames(0.2f);

        Assert.Equal(ends, player.IsStopped);
        // A module of length 0 takes the start of its curve, 2, and not the 3 at its end. The
        // sprite module finds no renderer and says so once, not in each frame.
        Assert.Equal(new Vector3(2), player.Object.LocalScale);
        Assert.StartsWith("Sprite Renderer not found", Assert.Single(Logged));
    }

    [Fact]
    public void An_effect_starts_with_its_object_and_switches_itself_off()
    {
        var effect = UiStage.Make(
            """<Object><ZVC_FXM_PLAYER AutoStart="true" AutoDisable="true" Duration="0.5" TimeScale="2"/></Object>"""
        );
        effect.Hide();
        UiStage.Frame();
        Assert.False(effect.GetComponent<ZVC_FXM_PLAYER>()!.IsPlaying);

        effect.Show();
        // At double speed the 0.5 s last 0.25 s of frames: after 0.2 s the effect is still on,
        // after 0.3 s it has switched itself off.
        UiStage.Frames(0.2f);
        Assert.True(effect.IsActive);
        UiStage.Frames(0.1f);
        Assert.False(effect.IsActive);
    }

    [Fact]
    public void In_world_space_an_effect_stays_behind_and_then_returns_as_it_was()
    {
        var unit = UiStage.Make("""<Object><Object name="Dust" pos="10 0"><ZVC_FXM_PLAYER SimulationSpace="World"/></Object></Object>""");
        var dust = unit.Find("Dust")!;
        // Read before the unit moves, since the effect has to stay at this place in the world.
        var start = dust.Position;
        dust.GetComponent<ZVC_FXM_PLAYER>()!.Restart();
        UiStage.Frame();

        (unit.LocalPosition, unit.LocalScale) = (new Vector3(300, 0, 0), new Vector3(2));
        UiStage.Frames(0.5f);
        Assert.Equal(start, dust.Position);

        UiStage.Frames(0.6f);
        // After its end the effect is back under its unit with its old local place and size, so
        // from then on it follows the unit's move and scale again.
        Assert.Equal((unit, new Vector3(10, 0, 0), Vector3.One), (dust.Parent, dust.LocalPosition, dust.LocalScale));
    }

    /// <summary>
    /// After half a second a curve from 0 to 10 gives 5. Equal limits of 7 make the random value
    /// certain. A turn of 180 degrees a second has reached 90, so a way of 50 along X points along
    /// Y. A shaker with a flat curve rests at its origin.
    /// </summary>
    [Theory]
    [InlineData("""<ZVC_FXM_POSITION SeparateAxes="true" Dimension="TwoAndHalfDimension" CurveX="0 10" FactorY="-5"/>""", 5, -5, -0.1f)]
    [InlineData("""<ZVC_FXM_POSITION Dimension="TwoDimension" RandomValue="true" minX="7" maxX="7"/>""", 7, 0, 0)]
    [InlineData("""<ZVC_FXM_ROTATE Speed="180"/><ZVC_FXM_TRANSLATE Dimension="TwoDimension" SeparateAxes="true" FactorY="0"/>""", 0, 50, 0)]
    [InlineData("""<ZVC_FXM_SCALE FactorX="0.5"/><ZVC_FXM_TRANSLATE SeparateAxes="true" Space="World" FactorZ="0"/>""", 25, 25, 0)]
    [InlineData("""<ZVC_FXM_SHAKER PositionOrigin="3 4" Curve="0"/>""", 3, 4, 0)]
    public void Modules_move_their_object(string modules, float x, float y, float z)
    {
        var player = Timeline(modules);
        player.UpdateInternal(0.5f);
        Assert.Equal(0, Vector3.Distance(new Vector3(x, y, z), player.Object.LocalPosition), 0.01f);
    }

    /// <summary>
    /// Start 0, change 1 and duration 1 make the results plain shares. The Back curves leave the
    /// range from 0 to 1. The Expo curves carry a small correction: 0.96875 × 1.001 is 0.96972, and
    /// EaseOutInExpo ends at 0.9995. Linear at time 2 gives 2, so time is not cut off at the
    /// duration.
    /// </summary>
    [Theory]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutBack, 0.5f, 1.0877f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseInOutBack, 0.25f, -0.0997f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutElastic, 0.5f, 1.015625f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutBounce, 0.5f, 0.765625f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutExpo, 0.5f, 0.96972f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseInOutExpo, 0.5f, 0.50025f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutInExpo, 1, 0.9995f)]
    [InlineData(ZVC_FX_TWEEN.Ease.EaseOutInCubic, 0.25f, 0.4375f)]
    [InlineData(ZVC_FX_TWEEN.Ease.Linear, 2, 2)]
    public void Each_ease_has_its_curve(ZVC_FX_TWEEN.Ease ease, float time, float expected) =>
        Assert.Equal(expected, ZVC_FX_TWEEN.Equations.ChangeFloat(time, 0, 1, 1, ease), 0.0001f);

    /// <summary>
    /// The highest byte is the cover and the lowest is red. Half of white is 0x80 in all four. With
    /// BlendFactor 0 the cover is 0 while the red stays, so it adds light. Intensity 2 lifts an
    /// alpha of 0.5 to full.
    /// </summary>
    [Theory]
    [InlineData("""<Image/><ZVC_FXM_UI_IMAGE AlphaMultiplier="0.5"/>""", 0x80808080)]
    [InlineData("""<Image/><ZVC_FXM_UI_IMAGE_PMA BlendFactor="3"/>""", 0xFFFFFFFF)]
    [InlineData("""<SpriteRenderer/><ZVC_FXM_SPRITE_PMA BlendFactor="0" MinMaxGradient="#FF0000 #FF0000,0"/>""", 0x00000080)]
    [InlineData("""<SpriteRenderer/><ZVC_FXM_SPRITE Intensity="2" MinMaxGradient="#00FF00,0.5"/>""", 0xFF00FF00)]
    public void Colour_modules_paint_or_add_light(string content, uint drawn)
    {
        var player = Timeline(content);
        player.UpdateInternal(0.5f);
        var shown = Part<Drawable>(player);
        Assert.Equal(drawn, shown.Color.ToPremultiplied(shown.Cover));
    }

    [Fact]
    public void A_sheet_is_shown_cell_by_cell()
    {
        var player = Timeline(
            """
            <RawImage/>
            <ZVC_FXM_UI_RAW_IMAGE_PMA UseUvAnimation="true" UvMode="TextureSheetAnimation" UVRectWidth="4" UVRectHeight="2" EndFrame="8"/>
            """
        );
        player.UpdateInternal(0.7f);
        // 0.7 × 8 is 5.6, which is cell 5 counted from 0: second row, second column. Rows count
        // from the top but UV from the bottom, hence Y is 0.
        Assert.Equal(new Rect(0.25f, 0, 0.25f, 0.5f), Part<RawImage>(player).UvRect);
    }
}
