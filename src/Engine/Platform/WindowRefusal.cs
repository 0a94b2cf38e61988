using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>
/// Where there is no driver to draw with, the window library says so in its log, goes on without a window and dies of it. So the program
/// ends while it is still speaking.
/// </summary>
static unsafe class WindowRefusal
{
    const string Mark = "GLFW: Error: ";

    /// <summary>Neither the interface itself, nor its version, nor pictures of our kind. Others need not keep the window from opening.</summary>
    static readonly string[] Fatal = ["65542 ", "65543 ", "65545 "];

    public static void Watch(Action open)
    {
        Raylib.SetTraceLogCallback(&Hear);
        open();
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* values)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)values);
        if (text.StartsWith(Mark, StringComparison.Ordinal) && Fatal.Any(code => text.AsSpan(Mark.Length).StartsWith(code)))
        {
            RaylibPlatform.Refused(text[(text.LastIndexOf("Description: ", StringComparison.Ordinal) + "Description: ".Length)..]);
            Environment.Exit(1);
        }

        Console.Error.WriteLine(text);
    }
}
