using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>Asks Linux whether a window could be opened: the window library dies where it cannot.</summary>
static partial class XDisplay
{
    /// <summary>Stays open for good: a virtual screen starts over when its last client leaves, and turns away whoever comes meanwhile.</summary>
    static nint connection;

    public static bool CanOpen()
    {
        try
        {
            connection = connection != 0 ? connection : Open(0);
            return connection != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(nint name);
}
