using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>What the window library loses of Windows' events, and what Windows keeps from it.</summary>
static unsafe partial class WindowsEvents
{
    const nint DisablePressAndHold = 1;
    const int Procedure = -4;
    const uint LeftButtonDown = 0x0201;
    const uint Composition = 0x15;
    const uint Complete = 1;

    static nint libraryProcedure;
    static bool hasPress;

    /// <summary>The window's own, while it has none.</summary>
    static nint inputMethod;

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

    /// <summary>What puts Korean, Chinese and Japanese letters together out of keys. It keeps the letter keys to itself, and the game would not hear them.</summary>
    public static void RunInputMethod(nint window, bool runs)
    {
        if (runs != (inputMethod == 0))
        {
            inputMethod = Associate(window, inputMethod);
        }
    }

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nint first, nint second)
    {
        if (message == LeftButtonDown)
        {
            hasPress = true;
            FinishSyllable(window);
        }

        return Call(libraryProcedure, window, message, first, second);
    }

    /// <summary>Whoever clicks elsewhere has written the syllable that his input method still holds.</summary>
    static void FinishSyllable(nint window)
    {
        if (GetContext(window) is not 0 and var context)
        {
            _ = Notify(context, Composition, Complete, 0);
            _ = ReleaseContext(window, context);
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "SetPropW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int SetProperty(nint window, string name, nint value);

    [LibraryImport("user32.dll", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int what, nint value);

    [LibraryImport("user32.dll", EntryPoint = "CallWindowProcW")]
    private static partial nint Call(nint procedure, nint window, uint message, nint first, nint second);

    [LibraryImport("imm32.dll", EntryPoint = "ImmAssociateContext")]
    private static partial nint Associate(nint window, nint context);

    [LibraryImport("imm32.dll", EntryPoint = "ImmGetContext")]
    private static partial nint GetContext(nint window);

    [LibraryImport("imm32.dll", EntryPoint = "ImmReleaseContext")]
    private static partial int ReleaseContext(nint window, nint context);

    [LibraryImport("imm32.dll", EntryPoint = "ImmNotifyIME")]
    private static partial int Notify(nint context, uint action, uint index, uint value);
}
