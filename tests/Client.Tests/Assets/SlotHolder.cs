/*
 * Lets a test layout fill an image field by naming another layout.
 */
namespace Veltrane.Client.Tests;

public sealed class SlotHolder : Component
{
    public Image Slot = null!;
}
