/*
 * Puts a strip along the left of the screen out of bounds and checks that a menu anchored there
 * moves in and gets narrower, and that applying the safe area twice changes nothing more.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class SafeAreaTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose()
    {
        // The safe area is static, so the full screen is restored for later tests.
        Screen.SafeArea = new Rect(Vector2.Zero, Screen.Size);
        stage.Dispose();
    }

    [Fact]
    public void Rectangles_keep_clear_of_a_notch_and_come_back()
    {
        var size = Screen.Size;
        // Leaves out one twentieth of the width on either side. It is set before the menu is made,
        // so the component meets it from the start.
        Screen.SafeArea = new Rect(size.X / 20, 0, size.X * 0.9f, size.Y);
        var menu = UiStage.Make(
            """<Object name="Menu" anchor="left" pos="30 0" size="400 100"><ZVCUIComSafeArea m_bUseLeft="true" m_bUseRectSide="true"/></Object>"""
        );
        var area = menu.GetComponent<ZVCUIComSafeArea>()!;

        var (left, width) = (menu.AnchoredPosition.X, menu.GetWidth());
        Assert.True(left > 30 && width < 400, $"{left} {width}");
        area.SetSafeAreaBase();
        Assert.Equal((left, width), (menu.AnchoredPosition.X, menu.GetWidth()));
    }
}
