using System.Numerics;

namespace Veltrane.Engine.Tests;

public sealed class LayoutTests : LayoutFixture
{
    [Fact]
    public void Fields_of_every_kind_are_filled_before_the_first_hook()
    {
        var root = Made(
            """
            <Object name="Root">
              <LayoutProbe m_Float="1.5" m_Flag="true" m_Text="a b" m_Day="Friday" m_Flags="Class, Field" m_Color="#FF000080" m_Vector="3 4"
                           m_Margins="8 16" m_Object="#Low" m_Probe="#Low" m_Interface="#Low" m_Objects="#Low; #Row/*" m_Words="one two; three"
                           m_Texture="pictures@FACE" limited="5" limit="10">
                <m_Record Key="k" Target="#Low"/>
                <m_Records>
                  <Entry Key="1"><Inner><Entry Key="1.1" Target="#"/></Inner></Entry>
                  <Entry Key="2"/>
                </m_Records>
              </LayoutProbe>
              <Object name="Row"><Object name="A"/><Object name="B" active="false"/></Object>
              <Object name="Low" active="false"><LayoutProbe/><LayoutProbeOther/></Object>
            </Object>
            """
        );
        var probe = root.GetComponent<LayoutProbe>()!;
        var low = root.Find("Low")!;

        Assert.Equal((7, 1.5f, true, "a b"), (probe.m_Number, probe.m_Float, probe.m_Flag, probe.m_Text));
        Assert.Equal((DayOfWeek.Friday, AttributeTargets.Class | AttributeTargets.Field), (probe.m_Day, probe.m_Flags));
        Assert.Equal((new Vector2(3, 4), new Vector4(8, 16, 8, 16)), (probe.m_Vector, probe.m_Margins));
        Assert.Equal(128 / 255f, probe.m_Color.A);
        Assert.Same(low, probe.m_Object);
        Assert.Same(low.Components[0], probe.m_Probe);
        Assert.Same(low.Components[1], probe.m_Interface);
        Assert.Equal([low, root.Find("Row/A")!, root.Find("Row/B")!], probe.m_Objects);
        Assert.Equal(["one two", "three"], probe.m_Words);
        Assert.Equal("FACE", probe.m_Texture!.Name);
        Assert.Same(low, probe.m_Record!.Target);
        Assert.Same(root, probe.m_Records[0].Inner[0].Target);
        Assert.Equal("2", probe.m_Records[1].Key);
        Assert.Equal(5, probe.Limited);
        Assert.Equal(["created with a b"], probe.Heard);
        Assert.Empty(probe.m_Probe!.Heard);
    }

    [Theory]
    [InlineData("""anchor="top right" pos="-32 -24" size="100 50" """, 868, 526, 100, 50)]
    [InlineData("""pos="10 0" size="100 50" pivot="0 0" """, 510, 300, 100, 50)]
    [InlineData("""fill="parent" margin="10 20 30 40" """, 10, 20, 960, 540)]
    [InlineData("""fill="width" anchor="top" height="88" margin="32 0" pos="0 -8" """, 32, 504, 936, 88)]
    [InlineData("""anchors="0 0 0.5 0" height="10" margin="4" """, 4, -5, 492, 10)]
    public void Place_attributes_give_the_rectangle(string attributes, float left, float bottom, float width, float height)
    {
        var child = Made($"""<Object size="1000 600" pivot="0 0"><Object name="Child" {attributes}/></Object>""").GetChild(0);

        var corners = new Vector3[4];
        child.GetWorldCorners(corners);

        Assert.Equal((left, bottom, width, height), (corners[0].X, corners[0].Y, child.Size.X, child.Size.Y));
    }

    [Fact]
    public void A_name_means_the_nearest_object()
    {
        var root = Made(
            """
            <Object>
              <LayoutProbe m_Object="#Second/Icon"/>
              <Object name="First"><LayoutProbe m_Object="#Icon"/><Object name="Icon"/></Object>
              <Object name="Second"><LayoutProbe m_Object="#Icon"/><Object name="Icon"/></Object>
            </Object>
            """
        );

        Assert.Same(root.Find("Second/Icon"), root.GetComponent<LayoutProbe>()!.m_Object);
        Assert.Same(root.Find("First/Icon"), root.GetChild(0).GetComponent<LayoutProbe>()!.m_Object);
        Assert.Same(root.Find("Second/Icon"), root.GetChild(1).GetComponent<LayoutProbe>()!.m_Object);
    }

    [Fact]
    public void An_embedded_layout_takes_parameters_changes_and_content()
    {
        Given(
            "PANEL",
            """
            <Object name="PANEL" size="200 100">
              <Parameter name="text" of="#Title" set="LayoutProbe.m_Text"/>
              <Parameter name="dot" of="#Dot" set="active"/>
              <Parameter name="content" of="#Body"/>
              <LayoutProbe m_Number="1" m_Object="#Title"/>
              <Object name="Title"><LayoutProbe/></Object>
              <Object name="Dot" active="false"/>
              <Object name="Body"/>
            </Object>
            """
        );
        Given(
            "WIDE",
            """
            <Use layout="PANEL" width="500"><Parameter name="number" set="LayoutProbe.m_Number"/></Use>
            """
        );
        var root = Made(
            """
            <Object>
              <LayoutProbe m_Probe="#Mine" m_Object="#Inside"/>
              <Use layout="kit@WIDE" name="Mine" anchor="top" text="Hello" dot="true" number="2">
                <LayoutProbe m_Float="3"/>
                <Change of="#Dot" size="9"/>
                <Object name="Inside"><LayoutProbe m_Object="#Title"/></Object>
              </Use>
              <Object name="Title"/>
            </Object>
            """
        );
        var panel = root.Find("Mine")!;
        var probe = panel.GetComponent<LayoutProbe>()!;

        Assert.Same(probe, root.GetComponent<LayoutProbe>()!.m_Probe);
        Assert.Equal((2, 3f), (probe.m_Number, probe.m_Float));
        Assert.Same(panel.Find("Title"), probe.m_Object);
        Assert.Equal("Hello", panel.Find("Title")!.GetComponent<LayoutProbe>()!.m_Text);
        Assert.Equal((new Vector2(500, 100), new Vector2(0.5f, 1)), (panel.Size, panel.AnchorMin));
        Assert.True(panel.Find("Dot") is { ActiveSelf: true, Size.X: 9 });
        Assert.Same(root.Find("Title"), panel.Find("Body/Inside")!.GetComponent<LayoutProbe>()!.m_Object);
    }

    [Fact]
    public void Layout_listeners_come_first_and_survive_removal()
    {
        var root = Made(
            """
            <Object>
              <LayoutProbe>
                <m_OnClick to="#Other" call="Hear"/>
                <m_OnClick to="#Other" call="HearObject" with="#Other"/>
                <ValueChanged to="#Other" call="HearFloat"/>
                <ValueChanged to="#Other" call="HearFloat" with="9"/>
              </LayoutProbe>
              <Object name="Other" active="false"><LayoutProbe/></Object>
            </Object>
            """
        );
        var (probe, heard) = (root.GetComponent<LayoutProbe>()!, root.GetChild(0).GetComponent<LayoutProbe>()!.Heard);
        probe.m_OnClick!.Add(() => heard.Add("code"));
        probe.ValueChanged.Add(_ => throw new InvalidOperationException());

        probe.m_OnClick!.Invoke();
        probe.m_OnClick!.RemoveAll();
        probe.m_OnClick!.Invoke();
        probe.ValueChanged.Invoke(0.5f);

        Assert.Equal(["called", "Other", "code", "called", "Other", "float 0.5", "float 9"], heard);
    }

    [Fact]
    public void A_template_field_holds_a_sleeping_object_of_another_layout()
    {
        Given("ROW", """<Object name="ROW"><LayoutProbe m_Text="row"/></Object>""");
        var template = Made("""<Object><LayoutProbe m_Probe="kit@ROW"/></Object>""").GetComponent<LayoutProbe>()!.m_Probe!;

        var row = template.Copy();

        Assert.Empty(template.Heard);
        Assert.Null(World.Find("(Prototypes)"));
        Assert.Equal(["created with row"], row.Heard);
    }
}
