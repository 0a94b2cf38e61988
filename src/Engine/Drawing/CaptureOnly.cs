namespace Veltrane.Engine;

/// <summary>
/// What stands below its object is drawn by capture cameras alone: a figure that an image shows as a texture would otherwise be seen
/// a second time, beside its picture.
/// </summary>
public sealed class CaptureOnly : Drawable
{
    public override bool DrawsSubtree => true;

    public override void Draw(DrawList list, in Color tint) { }
}
