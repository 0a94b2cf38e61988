/*
 * Clicks through a group of three tabs, A, B and C, under different group settings and compares
 * which are on and what they reported. The constructor makes the row with A selected and then
 * listens to each tab, writing its name and new value to reports. On joins the names of the
 * checked tabs in layout order, so "" means none.
 */
namespace Veltrane.Client.Tests;

public sealed class ToggleTests : IDisposable
{
    readonly UiStage stage = new();
    readonly List<string> reports = [];
    readonly ZVCUIComToggleGroup group;
    readonly List<ZVCUIComToggle> tabs;

    public ToggleTests()
    {
        var row = UiStage.Make(
            """
            <Use layout="TABS" name="Tabs">
              <Use layout="TAB" name="A" group="#Tabs" selected="true"/>
              <Use layout="TAB" name="B" group="#Tabs"/>
              <Use layout="TAB" name="C" group="#Tabs"/>
            </Use>
            """
        );
        group = row.GetComponent<ZVCUIComToggleGroup>()!;
        tabs = row.GetComponentsBelow<ZVCUIComToggle>();
        // The listeners are added after the layout is built, so the initial selection of A does
        // not appear in reports.
        tabs.ForEach(tab => tab.OnValueChanged.Add(value => reports.Add($"{tab.Name} {value}")));
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void One_tab_is_on_and_the_others_go_off_silently()
    {
        Assert.Equal("A", On);
        UiStage.Click(tabs[1]);
        // The second click meets a tab that is already on. With the default settings it stays on
        // and reports nothing.
        UiStage.Click(tabs[1]);

        Assert.Equal("B", On);
        Assert.Equal(["B True"], reports);
        Assert.True(tabs[1].m_ButtonBG_Selected!.ActiveSelf && !tabs[0].m_ButtonBG_Selected!.ActiveSelf);
    }

    [Fact]
    public void On_wish_those_that_go_off_tell_it_and_the_last_one_may_go_off()
    {
        (group.m_bCallbackOnUnSelect, group.m_bAllowSwitchOff) = (true, true);
        UiStage.Click(tabs[1]);
        UiStage.Click(tabs[1]);

        Assert.Equal("", On);
        // The first click reports the new tab before the one that goes off; the second click turns
        // B off and leaves none on.
        Assert.Equal(["B True", "A False", "B False"], reports);
    }

    [Theory]
    [InlineData(false, "C True")]
    [InlineData(true, "C False")]
    public void More_than_the_allowed_number_never_stay_on(bool groupFirst, string told)
    {
        (group.m_bMultiSelect, group.m_MaxMultiCount) = (true, 2);
        // A and B already fill the limit of 2, so C is turned back in both cases. The flag decides
        // what C tells: "C True" when its callback comes before the group steps in, "C False" when
        // the group goes first.
        tabs[2].m_bReverseSeqCallbackCall = groupFirst;
        UiStage.Click(tabs[1]);
        UiStage.Click(tabs[2]);

        Assert.Equal("AB", On);
        Assert.Equal(["B True", told], reports);
    }

    [Fact]
    public void The_selection_moves_round_and_a_locked_tab_keeps_its_state()
    {
        // A is the first tab, so a step back wraps round to C.
        Assert.True(group.MoveSelection(-1));
        Assert.Equal("C", On);

        tabs[2].m_bLock = true;
        tabs[0].Select(true);
        // The lock keeps C on, although selecting A would otherwise switch it off.
        Assert.Equal("AC", On);
    }

    string On => string.Concat(tabs.Where(static tab => tab.m_bChecked).Select(static tab => tab.Name));
}
