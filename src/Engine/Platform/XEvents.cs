using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>What the window library loses of Linux's events, seen before it takes them.</summary>
static unsafe partial class XEvents
{
    const int ButtonPress = 4;
    const uint LeftButton = 1;

    /// <summary>
    /// The left button is about to go down. The library only notices what lasts from one look at the events to the next, and of two quick taps
    /// on a touch pad, the second begins as the first ends.
    /// </summary>
    public static bool HasPress()
    {
        var hasPress = false;
        if (CurrentDisplay() is not 0 and var display)
        {
            _ = CheckIfEvent(display, out _, &FindPress, &hasPress);
        }

        return hasPress;
    }

    /// <returns>0: the event stays where it is.</returns>
    [UnmanagedCallersOnly]
    static int FindPress(nint display, Item* item, bool* found)
    {
        *found |= item->Type == ButtonPress && item->Button == LeftButton;
        return 0;
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static partial int CheckIfEvent(nint display, out Item item, delegate* unmanaged<nint, Item*, bool*, int> look, bool* found);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Item
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(84)]
        public uint Button;
    }
}
