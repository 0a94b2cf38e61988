using System.Numerics;

namespace Veltrane.Engine.Tests;

public class ScrollViewTests
{
    readonly Stage stage = new();
    readonly ScrollView view;

    public ScrollViewTests()
    {
        var window = stage.Box("window", new Rect(0, 0, 400, 300));
        view = window.AddComponent<ScrollView>();
        view.Content = stage.Area("content", new Rect(0, -700, 400, 1000), window);
    }

    [Fact]
    public void The_top_is_at_one()
    {
        Assert.Equal(1, view.VerticalPosition, 0.001f);
        view.VerticalPosition = 0;
        Assert.Equal(0, view.Content!.AnchoredPosition.Y, 0.01f);
        view.VerticalPosition = 0.5f;
        Assert.Equal(-350, view.Content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void Rows_added_in_this_frame_count_when_the_position_is_set()
    {
        var content = view.Content!;
        content.AddComponent<VerticalGroup>();
        content.AddComponent<SizeToContent>().Height = true;
        for (var i = 0; i < 20; i++)
        {
            stage.Area("row", new Rect(0, 0, 100, 100), content);
        }

        view.VerticalPosition = 0;
        Assert.Equal((2000, 0), (content.Size.Y, content.AnchoredPosition.Y));
    }

    [Fact]
    public void Content_follows_the_finger_glides_on_and_stops()
    {
        var told = 0;
        view.ValueChanged.Add(_ => told++);
        Stage.Frame();
        Stage.Mouse(100, 100, down: true);
        for (var y = 120; y <= 200; y += 20)
        {
            Stage.Mouse(100, y, down: true);
        }

        Assert.Equal(-600, view.Content!.AnchoredPosition.Y, 0.01f);
        Stage.Mouse(100, 200, down: false);
        Stage.Frames(5);
        var gliding = view.Content.AnchoredPosition.Y;
        Assert.InRange(gliding, -590, -400);
        view.StopMovement();
        Stage.Frames(5);
        Assert.Equal(gliding, view.Content.AnchoredPosition.Y);
        Assert.InRange(told, 5, 15);
    }

    [Fact]
    public void Pulled_beyond_its_end_content_gives_way_less_and_comes_back()
    {
        Stage.Mouse(100, 250, down: true);
        Stage.Mouse(100, 50, down: true);
        var pulled = view.Content!.AnchoredPosition.Y;
        Assert.InRange(pulled, -830, -750);
        Stage.Mouse(100, 20, down: true);
        Stage.Mouse(100, 50, down: true);
        Assert.Equal(pulled, view.Content.AnchoredPosition.Y, 0.1f);
        Stage.Mouse(100, 50, down: false);
        Stage.Frames(90);
        Assert.Equal(-700, view.Content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void The_wheel_turned_towards_the_player_goes_down()
    {
        Input.SetPointer(new Vector2(100, 100), false);
        Stage.Wheel(-1);
        Assert.Equal(-600, view.Content!.AnchoredPosition.Y, 0.01f);
        view.Sensitivity = -1;
        Stage.Wheel(-0.5f);
        Assert.Equal(-650, view.Content.AnchoredPosition.Y, 0.01f);
    }
}
