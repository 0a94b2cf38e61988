namespace Veltrane.Engine.Tests;

public sealed class LayoutMistakeTests : LayoutFixture
{
    [Fact]
    public void All_mistakes_of_a_file_are_reported_and_the_rest_works()
    {
        Given("LOOP", """<Object><Use layout="LOOP"/></Object>""");
        var layout = Given(
            "TEST",
            """
            <Object sise="3">
              <LayoutProbe m_Number="many" m_Text="kept"
                           m_Nothing="1"/>
              <NoSuchThing/>
              <LayoutProbe m_Object="#Missing" m_Interface="#Twin" m_Unwritable="1" m_Day="Someday"/>
              <LayoutProbe><m_OnClick call="Shout"/></LayoutProbe>
              <Object name="Twin"/>
              <Object name="Twin" anchor="middle"/>
              <Object name="Plain"><LayoutProbe m_Probe="#Plain" m_Interface="#Plain"/></Object>
              <Use layout="NOWHERE"/><LayoutProbeStrict m_Needed="#"/>
              <Use layout="LOOP" colour="red"/>
            </Object>
            """
        );

        Assert.Equal(
            [
                "1: <Object> has no attribute sise",
                "2: \"many\" is no whole number",
                "3: LayoutProbe has no field m_Nothing",
                "4: There is no component NoSuchThing",
                "5: \"Someday\" is no DayOfWeek",
                "5: 2 objects are called Twin here",
                "5: LayoutProbe.m_Unwritable cannot be written in a layout",
                "5: There is no object #Missing",
                "6: No component of TEST has a public method Shout for this event",
                "8: anchor=\"middle\" knows left, right, top, bottom and center",
                "9: #Plain has no ILayoutProbe",
                "10: LayoutProbeStrict needs m_AlsoNeeded",
                "10: There is no layout kit@NOWHERE",
                "11: LOOP has no parameter colour",
            ],
            layout
                .Source.Mistakes.OrderBy(static mistake => mistake.Line)
                .ThenBy(static mistake => mistake.Message, StringComparer.Ordinal)
                .Select(static mistake => $"{mistake.Line}: {mistake.Message}".Split(" (")[0].Split(": give")[0].Split(": Object")[0])
        );
        Assert.Equal("kept", layout.Create().GetComponent<LayoutProbe>()!.m_Text);
    }

    [Fact]
    public void A_variant_of_a_layout_that_cannot_be_read_reports_its_own_mistakes_too()
    {
        var layout = Given("TEST", """<Use layout="NOWHERE"><LayoutProbe m_Object="#Missing"/></Use>""");

        Assert.Equal(
            ["There is no layout kit@NOWHERE", "There is no object #Missing"],
            layout.Source.Mistakes.Select(static mistake => mistake.Message.Split(": ")[0])
        );
    }

    [Fact]
    public void Broken_xml_gives_no_layout_but_its_line()
    {
        var file = MarkupFile.Parse("bad.xml", "<Object>\n  <Object>\n</Object>");

        Assert.Null(Layout.Read("kit", "BAD", file));
        Assert.StartsWith("bad.xml:3: ", Assert.Single(file.Mistakes).ToString());
    }
}
