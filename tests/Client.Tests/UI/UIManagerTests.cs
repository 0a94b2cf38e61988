/*
 * Checks the stack that the UI manager keeps of full screens and popups, and the overlays that
 * live outside it. Each test opens named TestScreens in some order, closes one or presses back,
 * and then compares which are open, hidden or topmost. Being open and being hidden are separate
 * states: a covered screen stays open with its object inactive and returns when the one above
 * closes. The last test turns to the upside menu bar, whose parts depend on the mode it was opened
 * in before.
 */
using eMenutype = Veltrane.Client.ZVCUIBase.eMenutype;

namespace Veltrane.Client.Tests;

public sealed class UIManagerTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_full_screen_hides_the_last_one_and_closes_its_popups()
    {
        var first = TestScreen.Open("First");
        var popup = TestScreen.Open("Popup", eMenutype.Popup);
        var second = TestScreen.Open("Second");

        // The covered screen is hidden but still open; the popup that lay on it is closed for
        // good.
        Assert.Equal((true, true, false), (first.IsOpen, first.IsHidden, first.Object.IsActive));
        Assert.False(popup.IsOpen);
        Assert.True(ZVCUIManager.IsTopmostUI(second));

        second.Close();

        Assert.Equal((false, true), (first.IsHidden, first.Object.IsActive));
        Assert.True(ZVCUIManager.IsTopmostUI(first));
    }

    [Fact]
    public void A_screen_that_spares_popups_brings_them_back_when_it_closes()
    {
        var first = TestScreen.Open("First");
        var popup = TestScreen.Open("Popup", eMenutype.Popup);
        // With keepsPopups the popup is hidden along with its screen instead of being closed, so
        // both can return together.
        var second = TestScreen.Open("Second", keepsPopups: true);

        Assert.True(popup is { IsOpen: true, IsHidden: true } && first.IsHidden);
        second.Close();

        Assert.True(popup is { IsOpen: true, IsHidden: false } && !first.IsHidden);
        Assert.True(ZVCUIManager.IsTopmostUI(popup));
    }

    [Fact]
    public void A_popup_that_closes_out_of_sight_leaves_what_lay_below_it_in_sight()
    {
        var first = TestScreen.Open("First");
        var popup = TestScreen.Open("Popup", eMenutype.Popup);
        var second = TestScreen.Open("Second", keepsPopups: true);

        // The popup is out of sight below "Second". Closing it also closes "Second" above it, so
        // the first screen must be shown again or nothing would be left in sight.
        popup.Close();

        Assert.Equal((true, false, false), (first.IsOpen, first.IsHidden, second.IsOpen));
    }

    [Fact]
    public void Closing_a_screen_closes_all_above_it()
    {
        var screen = TestScreen.Open("Screen");
        var lower = TestScreen.Open("Lower", eMenutype.Popup);
        var upper = TestScreen.Open("Upper", eMenutype.Popup);

        lower.Close();

        Assert.Equal((true, false, false), (screen.IsOpen, lower.IsOpen, upper.IsOpen));
        // A single note shows that the upper popup was told of its closing, and told once.
        Assert.Equal(["closed"], upper.Notes);
    }

    [Fact]
    public void The_back_key_closes_the_topmost_screen_unless_one_in_sight_forbids_it()
    {
        var screen = TestScreen.Open("Screen");
        var popup = TestScreen.Open("Popup", eMenutype.Popup);
        // The refusal is set on the screen below, not on the popup. That screen is still in sight,
        // so its word holds for the topmost one, too.
        screen.IgnoresBack = true;
        ZVCUIManager.OnBackButton();
        Assert.True(popup.IsOpen);

        screen.IgnoresBack = false;
        ZVCUIManager.OnBackButton();
        Assert.Equal((true, false), (screen.IsOpen, popup.IsOpen));
    }

    [Fact]
    public void Overlays_stay_out_of_the_stack_and_above_everything()
    {
        var screen = TestScreen.Open("Screen");
        var overlay = TestScreen.Open("Overlay", eMenutype.Overlay);
        ZVCUIManager.OnMissionUpdated();

        Assert.True(ZVCUIManager.IsTopmostUI(screen));
        Assert.Equal("NUF_OVERLAY_Panel", overlay.Object.Parent!.Name);
        // The mission update reaches the screen in the stack once and passes the overlay by.
        Assert.Equal((1, 0), (screen.Notes.Count, overlay.Notes.Count));

        ZVCUIManager.CloseAllOverlay();
        Assert.False(overlay.IsOpen);
    }

    [Fact]
    public void Counts_above_a_popup_bring_no_bar_of_an_earlier_screen_with_them()
    {
        var bar = ZVCUIManager.ZVCUIUpsideMenu!;
        bar.Open([], ZVCUIUpsideMenu.eMode.Normal, "Earlier", "", disableSubMenu: false);
        bar.Close();
        bar.Open([], ZVCUIUpsideMenu.eMode.ResourceOnly, "Popup", "", disableSubMenu: false);
        // The bar was closed in between, so ResourceOnly starts from nothing and must not show the
        // back and sub menu parts of the earlier Normal mode.
        Assert.Equal((true, false), (bar.objResourceRoot.IsActive, bar.objBackMenuRoot.IsActive || bar.objSubMenuRoot.IsActive));

        bar.Open([], ZVCUIUpsideMenu.eMode.Normal, "Screen", "", disableSubMenu: false);
        // This time the bar is still open for a screen, so ResourceOnly on top of it leaves the
        // back and sub menu parts as they are.
        bar.Open([], ZVCUIUpsideMenu.eMode.ResourceOnly, "Popup", "", disableSubMenu: false);
        Assert.True(bar.objBackMenuRoot.IsActive && bar.objSubMenuRoot.IsActive);
    }
}
