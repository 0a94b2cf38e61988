namespace Veltrane.Gallery;

/// <summary>The choice of all languages that the game may ever speak.</summary>
sealed class LanguagePage : GalleryPage
{
    public override string Name => "LANGUAGE";

    public override void Show(SceneObject stage)
    {
        var popup = AssetSource.Load<Layout>(PatchScene.Bundle, "LANGUAGE")!.Create(stage).GetComponent<ZVCUIPopupLanguageSelect>()!;
        popup.Init();
        popup.Open([.. ZVCLocalization.s_dicLanguageTag.Values], null);
    }
}
