using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>The driver that Linux draws with where there is no graphics card.</summary>
static unsafe partial class SoftwareDriver
{
    const int TrimThreshold = -1;
    const int MappingThreshold = -3;

    /// <summary>Can only be asked once there is a window.</summary>
    public static bool IsInUse => OperatingSystem.IsLinux() && Gl.Tell(Gl.Renderer).StartsWith("llvmpipe", StringComparison.Ordinal);

    /// <summary>It takes and frees some megabytes in every frame. Handed back to the system each time, they cost a fifth of the frame.</summary>
    public static void KeepItsMemory()
    {
        try
        {
            _ = SetAllocatorOption(TrimThreshold, 24 << 20);
            _ = SetAllocatorOption(MappingThreshold, 2 << 20);
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which does not have this function.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetAllocatorOption(int option, int value);
}
