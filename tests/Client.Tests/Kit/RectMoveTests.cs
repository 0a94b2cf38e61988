/*
 * Runs timed movements of rectangles, alone and as a set, and checks positions, sizes and the
 * moment of the callback. One layout serves both tests: Soon and Late each have an "Out" movement
 * of one second, and the set "Open" on the root starts Soon at once and Late after half a second.
 * The tests advance the stage by seconds and look at the state between the expected ends.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class RectMoveTests : IDisposable
{
    readonly UiStage stage = new();
    /// <summary>
    /// Late stands first in the set although it ends last, so the end of the set cannot be taken
    /// from the order of the entries.
    /// </summary>
    readonly SceneObject root = UiStage.Make(
        """
        <Object name="Root">
          <ZVCUIRectMoveSet>
            <m_lstMoveSet><Entry Name="Open"><m_lstMoveEvent>
              <Entry targetRectMove="#Late" Name="Out" StartTime="0.5"/>
              <Entry targetRectMove="#Soon" Name="Out"/>
            </m_lstMoveEvent></Entry></m_lstMoveSet>
          </ZVCUIRectMoveSet>
          <Object name="Soon"><ZVCUIRectMove><m_lstMoveInfo>
            <Entry Name="In" SizeDelta="100 50"/>
            <Entry Name="Out" AnchoredPosition="200 0" SizeDelta="300 50" TrackTime="1" TrackType="TDT_NORMAL"/>
          </m_lstMoveInfo></ZVCUIRectMove></Object>
          <Object name="Late"><ZVCUIRectMove><m_lstMoveInfo>
            <Entry Name="Out" AnchoredPosition="80 0" TrackTime="1" TrackType="TDT_NORMAL"/>
          </m_lstMoveInfo></ZVCUIRectMove></Object>
        </Object>
        """
    );

    ZVCUIRectMove Soon => root.Find("Soon")!.GetComponent<ZVCUIRectMove>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_rectangle_moves_to_its_places_at_once_or_over_time()
    {
        var ended = 0;
        Soon.Set("In");
        Soon.Transit("Out", () => ended++);
        UiStage.Frames(0.5f);
        // Half of the one second has passed, so X is about halfway from 0 to 200; the range leaves
        // room for whole frames.
        Assert.InRange(Soon.Object.AnchoredPosition.X, 90, 115);
        Assert.Equal(0, ended);

        UiStage.Frames(0.6f);
        Assert.Equal((new Vector2(200, 0), new Vector2(300, 50), 1), (Soon.Object.AnchoredPosition, Soon.Object.Size, ended));

        // Out of sight nobody waits for the movement, nor hears of it.
        Soon.Object.Hide();
        Soon.Transit("In", () => ended++);
        // "In" names no AnchoredPosition, so the place is zero. It is reached without a frame
        // passing, and the count stays at 1 because the callback is not called.
        Assert.Equal((Vector2.Zero, 1), (Soon.Object.AnchoredPosition, ended));
    }

    [Fact]
    public void A_set_ends_with_the_move_that_ends_last()
    {
        var ended = false;
        root.GetComponent<ZVCUIRectMoveSet>()!.PlayMoveSet("Open", bAnimate: true, () => ended = true);

        UiStage.Frames(1.3f);
        // After 1.3 seconds Soon has been in place since 1.0, but Late runs from 0.5 to 1.5, so
        // the set has not ended; the next 0.4 seconds pass that point.
        Assert.Equal((200, false), (Soon.Object.AnchoredPosition.X, ended));

        UiStage.Frames(0.4f);
        Assert.Equal((80, true), (root.Find("Late")!.AnchoredPosition.X, ended));
    }
}
