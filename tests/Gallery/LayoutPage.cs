namespace Veltrane.Gallery;

sealed class LayoutPage(string bundle, string layout) : GalleryPage
{
    public override string Name { get; } = bundle == "gallery" ? layout : $"{bundle}@{layout}";

    public override void Show(SceneObject stage) => AssetSource.Load<Layout>(bundle, layout)?.Create(stage);
}
