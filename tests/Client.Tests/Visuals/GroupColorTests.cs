/*
 * Checks that a group's tint multiplies into a sprite's own colour, even while the sprite is
 * hidden, and can fade over time.
 */
namespace Veltrane.Client.Tests;

public sealed class GroupColorTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_tint_lies_over_each_picture_s_own_colour_and_fades_to_its_end()
    {
        var root = new SceneObject("Root");
        var own = new SceneObject("Own", root).Attach(new SpriteRenderer { Color = new Color(1, 0.5f, 0.5f) });
        own.Object.Hide();
        var group = root.Attach(new ZVCComGroupColor());
        Assert.Equal(new Color(1, 0.5f, 0.5f), own.Color);

        // -1 leaves a channel untinted: 1 × 0.5, 0.5 as it was, 0.5 × 0.5 = 0.25.
        group.SetColor(0.5f, -1, 0.5f, -1);
        Assert.Equal(new Color(0.5f, 0.5f, 0.25f), own.Color);

        // The earlier red and blue tint stays while alpha fades.
        group.SetColor(-1, -1, -1, 0, fTime: 0.5f);
        UiStage.Frames(0.25f);
        Assert.Equal(0.5f, own.Color.A, 0.05f);
        UiStage.Frames(0.3f);
        Assert.Equal(new Color(0.5f, 0.5f, 0.25f, 0), own.Color);
    }
}
