using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class EffectModuleTests : EffectTest
{
    [Theory]
    [InlineData("""Mode="SheetIndex" ConstantX="5" ConstantZ="4" ConstantW="2" """, 0.25f, 0.5f, 0.25f, 0)]
    [InlineData("""Mode="TiledSheetAnimation" CurveX="5" ConstantX="2" ConstantY="3" ConstantZ="4" ConstantW="2" """, 0.5f, 1.5f, 0.25f, 0)]
    [InlineData("""Mode="VectorZWCurve" ConstantX="9" ConstantZ="2" ConstantW="1" CurveW="0 4" """, 1, 1, 4, 3)]
    [InlineData("""Mode="TimeVectorZW" TimeX="50" TimeZ="10" """, 1, 1, 3, 0)]
    [InlineData("""Mode="VectorXY" RandomValue="true" rndX="2" rndY="2" rndZ="3" rndW="3" """, 2, 3, 0, 0)]
    public void A_material_module_writes_into_a_copy_and_gives_the_original_back(string record, float x, float y, float z, float w)
    {
        var (player, image, original) = WithMaterial($"""<Entry PropertyName="_Tiling" {record}/>""");
        player.UpdateInternal(1);
        player.UpdateInternal(1);
        Assert.Equal(new Vector4(x, y, z, w), image.Material!.GetVector("_Tiling"));

        player.Stop();
        Assert.Same(original, image.Material);
        Assert.Equal(new Vector4(1, 1, 0, 0), original.GetVector("_Tiling"));
    }

    [Fact]
    public void A_value_that_the_shader_cannot_take_is_reported_once_and_the_others_still_run()
    {
        var (player, image, _) = WithMaterial(
            """
            <Entry PropertyName="_Intensity" Mode="Gradient"/>
            <Entry PropertyName="_Nothing"/>
            <Entry PropertyName="_DissolveBlend" Mode="Curve" CurveX="0 1" ConstantX="2"/>
            """
        );
        player.UpdateInternal(1);

        Assert.Equal(0.5f, image.Material!.GetFloat("_DissolveBlend"));
        Assert.Equal(2, Logged.Count);
    }

    [Fact]
    public void A_brief_flash_gives_the_renderer_back_to_the_module_that_it_interrupted()
    {
        var effect = UiStage.Make(
            """
            <Object active="false">
              <SpriteRenderer/><ZVC_FXM_PLAYER Duration="3"/>
              <ZVC_FXM_MATERIAL Duration="3"><Properties><Entry PropertyName="_Intensity" ConstantX="2"/></Properties></ZVC_FXM_MATERIAL>
              <ZVC_FXM_MATERIAL StartTime="1"><Properties><Entry PropertyName="_Intensity" ConstantX="9"/></Properties></ZVC_FXM_MATERIAL>
            </Object>
            """
        );
        var (player, sprite) = (effect.GetComponent<ZVC_FXM_PLAYER>()!, effect.GetComponent<SpriteRenderer>()!);
        sprite.Material = new Material("effect");
        player.RestartAndActive();

        player.UpdateInternal(1.5f);
        Assert.Equal(9, sprite.Properties!.GetFloat("_Intensity"));
        player.UpdateInternal(0.7f);
        player.UpdateInternal(0.1f);
        Assert.Equal(2, sprite.Properties!.GetFloat("_Intensity"));
    }

    [Theory]
    [InlineData("", """<Entry BurstCountMin="3" BurstCountMax="4" Cycles="2" Interval="0.3"/>""", 9)]
    [InlineData("", """<Entry BurstCountMin="3" Probability="-1"/>""", 0)]
    [InlineData("""RateOverDistance="0.1" """, "", 8)]
    public void An_emitter_lets_particles_go_by_bursts_and_by_the_way(string settings, string bursts, int count)
    {
        var player = Timeline(
            $"""
            <ParticleSystem/><ZVC_FXM_POSITION Dimension="TwoDimension" CurveX="0 120"/>
            <ZVC_FXM_PARTICLE_SYSTEM_EMIT Targets="#" {settings}><BurstSequence>{bursts}</BurstSequence></ZVC_FXM_PARTICLE_SYSTEM_EMIT>
            """
        );
        var system = Part<ParticleSystem>(player);
        system.Data = new ParticleData();
        for (var i = 0; i < 8; i++)
        {
            player.UpdateInternal(0.125f);
        }

        Assert.Equal(count, system.Count);
    }

    [Fact]
    public void A_walker_follows_a_path_of_two_curves_and_looks_ahead()
    {
        var player = Timeline(
            """
            <ZVC_FX_PATH points="0 0; 10 0; 20 0; 30 0; 30 10; 30 20; 30 30"/>
            <Object name="Walker"><ZVC_FXM_PATH_WALKER Path="#Effect" ForwardSync="Forward2D"/></Object>
            """
        );
        player.UpdateInternal(0.75f);

        var walker = player.Object.Find("Walker")!;
        Assert.Equal(0, Vector3.Distance(new Vector3(30, 15, 0), walker.LocalPosition), 0.001f);
        Assert.Equal(90, walker.LocalAngles.Z, 0.01f);
    }

    [Fact]
    public void Editing_a_path_keeps_its_handles_in_their_modes_and_its_loop_closed()
    {
        var path = new SceneObject().AddComponent<ZVC_FX_PATH>();
        path.AddCurve();
        Assert.Equal([130, 220, 250], path.points[4..].Select(static point => point.X));

        path.SetControlPointMode(3, ZVC_FX_PATH.BezierControlPointMode.Mirrored);
        path.SetControlPoint(4, new Vector3(110, 20, 0));
        Assert.Equal(new Vector3(90, -20, 0), path.points[2]);

        path.AddCurve();
        path.Loop = true;
        path.DeleteCurve(9);
        Assert.Equal((2, path.points[0]), (path.CurveCount, path.points[^1]));
    }

    [Fact]
    public void A_meter_shows_its_children_in_the_order_of_their_names()
    {
        var player = Timeline("""<ZVC_FXM_PEAK_LEVEL_METER Curve="0 1"/><Object name="b"/><Object name="c"/><Object name="A"/>""");
        player.UpdateInternal(0.7f);
        Assert.Equal([true, false, true], player.Object.Children.Select(static child => child.ActiveSelf));

        player.Stop();
        Assert.DoesNotContain(player.Object.Children, static child => child.ActiveSelf);
    }

    [Theory]
    [InlineData("""<Object name="It" pos="1 1"><ZVC_FX_LOOK_AT Target="#Root"/></Object>""", "1 1 0 / 45")]
    [InlineData("""<Object angle="30"><Object name="It"><ZVC_FX_AXIS_HOLDER LockZ="true"/></Object></Object>""", "0 0 0 / -30")]
    [InlineData("""<Object angles="0 180 0"><Object name="It"><ZVC_FX_DISTANCE_SORT Distance="5"/></Object></Object>""", "0 0 -5 / 0")]
    [InlineData("""<Object name="It"><ZVC_FX_GRID GridSize="3 2" Spacing="10 -10" ScaleFactor="2"/></Object>""", "-20 10 0 / 0")]
    [InlineData(
        """
            <ZVC_FX_TRANSFORM_OFFSET m_OffsetPosition="30 0" m_OffsetRotation="0 0 15"/>
            <Object><ZVC_FX_BINDING/></Object><Object><ZVC_FX_BINDING ID="OTHER"/></Object><Object name="It"><ZVC_FX_BINDING/></Object>
            """,
        "30 0 0 / 15"
    )]
    public void Placement_components_put_their_object_where_it_belongs(string content, string expected)
    {
        var placed = UiStage.Make($"""<Object name="Root">{content}</Object>""").FindDeep("It")!;
        UiStage.Frame();

        var place = placed.LocalPosition + Vector3.Zero;
        Assert.Equal(expected, $"{place.X:0} {place.Y:0} {place.Z:0} / {placed.LocalAngles.Z:0}");
    }

    static (ZVC_FXM_PLAYER, Image, Material) WithMaterial(string records)
    {
        var effect = UiStage.Make(
            $"""
            <Object active="false">
              <Image/><ZVC_FXM_PLAYER Duration="4"/>
              <ZVC_FXM_MATERIAL_UI Duration="4" RandomValue="true"><Properties>{records}</Properties></ZVC_FXM_MATERIAL_UI>
            </Object>
            """
        );
        var (player, image, material) = (effect.GetComponent<ZVC_FXM_PLAYER>()!, effect.GetComponent<Image>()!, new Material("effect"));
        image.Material = material;
        player.RestartAndActive();
        return (player, image, material);
    }
}
