namespace Veltrane.Engine.Tests;

public class DropdownTests
{
    readonly Stage stage = new();

    [Fact]
    public void A_click_opens_the_list_and_one_on_a_row_chooses()
    {
        var box = stage.Box("box", new Rect(0, 500, 200, 50));
        var dropdown = new Dropdown
        {
            Options = ["one", "two", "three"],
            Caption = stage.Area("caption", default, box).AddComponent<Label>(),
            List = stage.Area("list", new Rect(0, -300, 200, 300), box),
        };
        dropdown.List.AddComponent<VerticalGroup>();
        dropdown.Row = stage.Box("row", new Rect(0, 0, 200, 100), dropdown.List);
        stage.Area("text", default, dropdown.Row).AddComponent<Label>();
        box.Attach(dropdown);
        var told = new List<int>();
        dropdown.ValueChanged.Add(told.Add);
        Assert.Equal("one", dropdown.Caption.Text);

        Stage.Click(100, 525);
        Stage.Click(100, 350);
        Assert.Equal("two", dropdown.Caption.Text);
        Assert.Equal([1], told);
        Assert.False(dropdown.List.IsActive);
        Assert.Equal(1, dropdown.List.ChildCount);

        Stage.Click(100, 525);
        Assert.True(dropdown.List.IsActive);
        Stage.Click(1000, 1000);
        Assert.False(dropdown.List.IsActive);
    }
}
