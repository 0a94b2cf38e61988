/*
 * Clicks, holds and drags buttons on a stage with a simulated mouse. Button makes one from the
 * BUTTON_MAIN layout with a list that grows by one entry per click, so tests count clicks by its
 * length. UiStage.Mouse takes an offset from the button and whether the finger is down, and Frames
 * lets the press animation and the repeats run.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class ButtonTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_click_counts_once_and_only_where_the_finger_stays()
    {
        var (button, clicks) = Button();
        UiStage.Click(button);
        Assert.Single(clicks);

        UiStage.Press(button);
        // Leaving the button ends the press for good: the finger is back at the centre when it
        // lifts, and still no click is counted.
        UiStage.Mouse(button, new Vector2(400, 0), down: true);
        UiStage.Mouse(button, Vector2.Zero, down: false);
        Assert.Single(clicks);
    }

    [Fact]
    public void A_pressed_button_shrinks_and_still_holds_the_finger_at_its_edge()
    {
        var (button, clicks) = Button();
        // Two units inside the border at full size, but outside the button once it has shrunk to
        // 0.9. The release there must still count as a click.
        var edge = new Vector2(button.Object.Size.X / 2 - 2, 0);
        UiStage.Mouse(button, edge, down: false);
        UiStage.Mouse(button, edge, down: true);
        UiStage.Frames(0.2f);
        Assert.Equal(0.9f, button.Object.LocalScale.X, 0.001f);

        UiStage.Mouse(button, edge, down: false);
        UiStage.Frames(0.2f);
        Assert.Equal((1, 1f), (clicks.Count, button.Object.LocalScale.X));
    }

    [Fact]
    public void Pressed_out_of_sight_it_comes_back_with_no_reach_beyond_its_edge()
    {
        var (button, clicks) = Button();
        UiStage.Press(button);
        button.Object.Hide();
        // The release comes while the button is hidden. Shown again, it must not keep the wider
        // hold of the press, so a click 10 units beside it misses.
        UiStage.Release(button);
        button.Object.Show();

        var beside = new Vector2(button.Object.Size.X / 2 + 10, 0);
        UiStage.Mouse(button, beside, down: false);
        UiStage.Mouse(button, beside, down: true);
        UiStage.Mouse(button, beside, down: false);
        Assert.Empty(clicks);
    }

    [Fact]
    public void A_size_that_a_list_gives_its_button_outlasts_a_press()
    {
        var (button, _) = Button();
        // The size is set during the click, while the button is still returning from its press. It
        // must end at 1.2 and not at the size it had before.
        button.PointerClick.Add(() => button.Object.LocalScale = new Vector3(1.2f));
        UiStage.Click(button);
        UiStage.Frames(0.2f);
        Assert.Equal(1.2f, button.Object.LocalScale.X, 0.001f);

        UiStage.Press(button);
        UiStage.Frames(0.2f);
        // The next press shrinks from the new size: 1.2 × 0.9 = 1.08.
        Assert.Equal(1.2f * 0.9f, button.Object.LocalScale.X, 0.001f);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void Held_it_repeats_faster_and_faster_and_clicks_at_the_end(int framesPerSecond)
    {
        var (button, clicks) = Button();
        var repeats = 0;
        button.dOnPointerHoldPress = () => repeats++;
        UiStage.Press(button);
        // Holds for about 1.2 s at either frame rate, and both must give the same 3 repeats.
        for (var i = 1; i < 1.2f * framesPerSecond; i++)
        {
            UiStage.Frame(1f / framesPerSecond);
        }

        var wasHeld = false;
        // Read within the click: HasRepeated must still be true there, so that a listener can tell
        // a held press from a plain one.
        button.PointerClick.Add(() => wasHeld = button.HasRepeated);
        UiStage.Release(button);
        // A second without the finger shows that the repeats stop at the release.
        UiStage.Frames(1);
        Assert.Equal((3, 1, true), (repeats, clicks.Count, wasHeld));
        UiStage.Click(button);
        Assert.False(wasHeld);
    }

    [Fact]
    public void A_finger_that_drags_the_list_holds_no_button()
    {
        var list = UiStage.Make(
            """
            <Object name="List" size="600 400">
              <ScrollView Content="#Rows" Viewport="#"/>
              <Image Color="clear"/>
              <Object name="Rows" size="600 2000"><Use layout="BUTTON_MAIN" text="Go"/></Object>
            </Object>
            """
        );
        var button = list.GetComponentBelow<ZVCUIComStateButton>()!;
        var repeats = 0;
        button.dOnPointerHoldPress = () => repeats++;
        UiStage.Press(button);
        // Moving 15 units with the finger down makes the press a drag of the list. The button
        // returns to normal and does not repeat, however long the finger stays.
        UiStage.Mouse(button, new Vector2(0, 15), down: true);
        UiStage.Frames(1);
        Assert.Equal((0, ZVCUIComStateButtonBase.ButtonState.Normal), (repeats, button.GetButtonState()));
    }

    [Fact]
    public void Locked_it_tells_its_clicks_only_on_wish()
    {
        var (button, clicks) = Button();
        button.Lock();
        UiStage.Click(button);
        Assert.Empty(clicks);

        // The button stays locked and keeps its locked background. The flag only lets the click
        // through to the listeners.
        button.m_bGetCallbackWhileLocked = true;
        UiStage.Click(button);
        Assert.Single(clicks);
        Assert.True(button.m_ButtonBG_Locked!.ActiveSelf && !button.m_ButtonBG_Normal!.ActiveSelf);

        button.UnLock();
        Assert.True(!button.m_ButtonBG_Locked!.ActiveSelf && button.m_ButtonBG_Normal!.ActiveSelf);
    }

    [Fact]
    public void A_chain_of_buttons_is_clicked_together()
    {
        var row = UiStage.Make(
            """
            <Object fill="parent">
              <Use layout="BUTTON_MAIN" name="First"><ZVCUIComButton m_LinkButton="#Second"/></Use>
              <Use layout="BUTTON_MAIN" name="Second" pos="0 200"><ZVCUIComButton/></Use>
            </Object>
            """
        );
        var clicked = "";
        foreach (var button in row.GetComponentsBelow<ZVCUIComButton>())
        {
            // Each button adds its own name, so the text shows that both were clicked and that the
            // linked one came second.
            button.PointerClick.Add(() => clicked += button.Name);
        }

        UiStage.Click(row.Find("First")!.GetComponent<ZVCUIComButton>()!);
        Assert.Equal("FirstSecond", clicked);
    }

    static (ZVCUIComStateButton Button, List<int> Clicks) Button()
    {
        var button = UiStage.Make("""<Use layout="BUTTON_MAIN" text="Go"/>""").GetComponent<ZVCUIComStateButton>()!;
        var clicks = new List<int>();
        button.PointerClickWithData.Add(clicks.Add);
        return (button, clicks);
    }
}
