using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>What the window library loses of Windows' events.</summary>
static unsafe partial class WindowsEvents
{
    const nint DisablePressAndHold = 1;
    const int Procedure = -4;
    const uint LeftButtonDown = 0x0201;

    static nint libraryProcedure;
    static bool hasPress;

    public static void Watch(nint window)
    {
        // Otherwise Windows tells of a finger only once it is lifted, and calls one that has stayed the right button.
        _ = SetProperty(window, "MicrosoftTabletPenServiceProperty", DisablePressAndHold);
        libraryProcedure = SetWindowLong(window, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Hear);
    }

    /// <summary>
    /// The left button has gone down since the last call. The library only notices what lasts from one look at the events to the next, and a
    /// tap on a touch screen or a touch pad may go down and up at once.
    /// </summary>
    public static bool TakePress()
    {
        var had = hasPress;
        hasPress = false;
        return had;
    }

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nint first, nint second)
    {
        hasPress |= message == LeftButtonDown;
        return Call(libraryProcedure, window, message, first, second);
    }

    [LibraryImport("user32.dll", EntryPoint = "SetPropW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int SetProperty(nint window, string name, nint value);

    [LibraryImport("user32.dll", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int what, nint value);

    [LibraryImport("user32.dll", EntryPoint = "CallWindowProcW")]
    private static partial nint Call(nint procedure, nint window, uint message, nint first, nint second);
}
