/*
 * Plays effects from the game's assets, hides each one half way and plays it again. The second run
 * must look like the first at the same moment, then end with no sprite left showing and nothing
 * logged.
 */
namespace Veltrane.Client.Tests;

public sealed class GameEffectTests : EffectTest
{
    [Theory]
    [InlineData("AB_FX_HIT_BLADE")]
    [InlineData("AB_FX_HYPER_MAREN")]
    [InlineData("AB_FX_HYPER_ILSE")]
    public void An_effect_cut_off_half_way_plays_like_new_and_ends_by_itself(string name)
    {
        var effect = AssetSource.Load<Layout>(name.ToLowerInvariant(), name)!.Create();
        var length = effect.GetComponent<ZVC_FXM_PLAYER>()!.Duration;
        effect.Hide();

        // The first run is cut at three quarters of its length. The second gets a quarter and then
        // a whole length, so it has time to end by itself.
        var first = Play(length / 4);
        UiStage.Frames(length / 2);
        effect.Hide();
        UiStage.Frame();
        var second = Play(length / 4);
        UiStage.Frames(length);

        Assert.NotEmpty(first);
        Assert.Equal(first, second);
        Assert.Empty(Seen());
        Assert.Empty(Logged);

        List<string> Play(float seconds)
        {
            effect.Show();
            UiStage.Frames(seconds);
            return Seen();
        }

        // Sprites are noted as text, so a list taken earlier stays as it was while the effect
        // plays on.
        List<string> Seen() =>
            [
                .. effect
                    .GetComponentsBelow<SpriteRenderer>()
                    .Where(static shown => shown.Enabled)
                    .Select(static shown => $"{shown.Object.Position} {shown.Object.LocalScale} {shown.Color}"),
            ];
    }
}
