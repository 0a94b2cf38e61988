/*
 * Checks the geometry helpers for scene objects, fitting and placing a rectangle, and the test for
 * link texts. The rectangle hangs under a parent at the origin, so its local position can be
 * worked out by hand from size and pivot.
 */
using System.Numerics;
using static Veltrane.Client.RectTransformExtensions;

namespace Veltrane.Client.Tests;

public sealed class RectTests
{
    readonly SceneObject rect = new("Rect", new SceneObject("Parent"));

    /// <summary>
    /// A 200 by 100 picture meets a 100 by 100 square. Fitting inside or to the width halves it;
    /// fitting outside or to the height leaves it as it is, since its height is already 100.
    /// </summary>
    [Theory]
    [InlineData(FitMode.FitInside, 100, 50)]
    [InlineData(FitMode.FitOutside, 200, 100)]
    [InlineData(FitMode.FitToWidth, 100, 50)]
    [InlineData(FitMode.FitToHeight, 200, 100)]
    public void A_picture_fits_into_a_square_by_size_or_by_scale(FitMode mode, float width, float height)
    {
        rect.SetSize(new Vector2(200, 100));
        rect.FitRectTransformToRect(new Rect(0, 0, 100, 100), mode, ScaleMode.Scale);
        Assert.Equal(new Vector2(width / 200), new Vector2(rect.LocalScale.X, rect.LocalScale.Y));

        // Undoes the scale from the first half, so the second measures the size alone.
        rect.SetDefaultScale();
        rect.FitRectTransformToRect(new Rect(0, 0, 100, 100), mode, ScaleMode.RectSize);
        Assert.Equal(new Vector2(width, height), rect.GetSize());
    }

    [Fact]
    public void Corners_go_where_they_are_put_whatever_the_pivot()
    {
        rect.SetSize(new Vector2(100, 50));

        rect.SetRightTopPosition(new Vector2(10, 20));
        // The pivot is in the middle: 10 - 100 / 2 = -40 and 20 - 50 / 2 = -5.
        Assert.Equal(new Vector3(-40, -5, 0), rect.LocalPosition);

        rect.Pivot = Vector2.Zero;
        rect.SetLeftTopPosition(new Vector2(10, 20));
        // With the pivot at the lower left, x is the corner's own 10 and y lies a full height
        // below it: 20 - 50 = -30.
        Assert.Equal(new Vector3(10, -30, 0), rect.LocalPosition);
    }

    /// <summary>
    /// Markup before the address and its letter case do not matter, but words before it do.
    /// </summary>
    [Theory]
    [InlineData("https://a.example/b", true)]
    [InlineData("<b>HTTPS://a.example</b>", true)]
    [InlineData("see https://a.example", false)]
    [InlineData("no link", false)]
    public void Links_are_known_where_they_stand_alone(string text, bool isLink) => Assert.Equal(isLink, UITextUtilities.hasLinkText(text));
}
