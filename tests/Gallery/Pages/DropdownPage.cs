/*
 * Opens the dropdown of a layout after moving the object Name behind its siblings, which tests
 * that the open list covers something later in the order.
 */
namespace Veltrane.Gallery;

/// <summary>An open dropdown over other things.</summary>
sealed class DropdownPage : GalleryPage
{
    public override string Name => "DROPDOWN_OPEN";

    public override void Show(SceneObject stage)
    {
        var choices = AssetSource.Load<Layout>("gallery", "CHOICES")!.Create(stage);
        var dropdown = choices.GetComponentBelow<Dropdown>()!;
        dropdown.Object.Parent!.FindDeep("Name")!.MakeLast();
        dropdown.Open();
    }
}
