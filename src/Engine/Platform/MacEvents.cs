using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>What the window library loses of a Mac's events, asked of the system before the library takes them.</summary>
static partial class MacEvents
{
    const string ObjectiveC = "/usr/lib/libobjc.A.dylib";
    const ulong LeftMouseDown = 1 << 1;
    const ulong ScrollWheel = 1 << 22;

    static readonly nint Application = Send(FindClass("NSApplication"), FindSelector("sharedApplication"), 0);
    static readonly nint Mode = Send(
        Send(FindClass("NSString"), FindSelector("alloc"), 0),
        FindSelector("initWithUTF8String:"),
        "kCFRunLoopDefaultMode"
    );
    static readonly nint NextEvent = FindSelector("nextEventMatchingMask:untilDate:inMode:dequeue:");
    static readonly nint SendEvent = FindSelector("sendEvent:");
    static readonly nint HasPreciseDeltas = FindSelector("hasPreciseScrollingDeltas");

    /// <summary>Whether what turns the wheel tells its way in points, as touch pads do.</summary>
    public static bool IsWheelPrecise { get; private set; } = true;

    /// <summary>
    /// A tap on the touch pad goes down and up at once, and the library only notices what lasts from one look at the events to the next. So
    /// it gets each press by itself.
    /// </summary>
    /// <returns>False: nobody has pressed the left button since the last look.</returns>
    public static bool HandOverPress()
    {
        var pool = PushPool();
        if (Next(Application, NextEvent, ScrollWheel, 0, Mode, takes: 0) is not 0 and var turn)
        {
            IsWheelPrecise = Ask(turn, HasPreciseDeltas) != 0;
        }

        var press = Next(Application, NextEvent, LeftMouseDown, 0, Mode, takes: 1);
        if (press != 0)
        {
            Send(Application, SendEvent, press);
        }

        PopPool(pool);
        return press != 0;
    }

    [LibraryImport(ObjectiveC, EntryPoint = "objc_getClass", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FindClass(string name);

    [LibraryImport(ObjectiveC, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FindSelector(string name);

    [LibraryImport(ObjectiveC, EntryPoint = "objc_autoreleasePoolPush")]
    private static partial nint PushPool();

    [LibraryImport(ObjectiveC, EntryPoint = "objc_autoreleasePoolPop")]
    private static partial void PopPool(nint pool);

    [LibraryImport(ObjectiveC, EntryPoint = "objc_msgSend")]
    private static partial nint Send(nint receiver, nint selector, nint argument);

    [LibraryImport(ObjectiveC, EntryPoint = "objc_msgSend", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Send(nint receiver, nint selector, string argument);

    [LibraryImport(ObjectiveC, EntryPoint = "objc_msgSend")]
    private static partial byte Ask(nint receiver, nint selector);

    [LibraryImport(ObjectiveC, EntryPoint = "objc_msgSend")]
    private static partial nint Next(nint receiver, nint selector, ulong mask, nint until, nint mode, byte takes);
}
