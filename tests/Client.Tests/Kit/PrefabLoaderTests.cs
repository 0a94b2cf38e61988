/*
 * Lets a prefab loader meet a missing target, a target with only a SkeletonGraphic and one with an
 * Image; it loads DOT for the first two and keeps the third.
 */
namespace Veltrane.Client.Tests;

public sealed class PrefabLoaderTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("", "DOT")]
    [InlineData("<Object name='Own'><SkeletonGraphic/></Object>", "DOT")]
    [InlineData("<Object name='Own'><Image/></Object>", "Own")]
    public void Only_what_is_missing_or_broken_is_replaced(string own, string shown)
    {
        var target = own.Length > 0 ? "m_targetObj='#Own'" : "";
        var place = UiStage.Make(
            $"<Object><ZVCUIComPrefabLoader m_BundleName='kit' m_AssetName='DOT' Position='5 6 0' {target}/>{own}</Object>"
        );

        // Single also proves that a replaced object is gone and does not stay beside the new one.
        Assert.Equal(shown, Assert.Single(place.Children).Name);
        // X is 5 only for the loaded prefab, which takes the loader's Position; an object that is
        // kept stays at 0.
        Assert.Equal(shown == "DOT" ? 5 : 0, place.Children[0].LocalPosition.X);
    }
}
