using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using KeraLua;

namespace Veltrane.Model;

/// <summary>
/// Runs one data script in an interpreter of its own and reads the tables it leaves behind. A reader lives for one
/// table load: create, load, read, dispose.
/// </summary>
/// <remarks>
/// Scripts are data from outside. They see the base, table, string, math and utf8 libraries and the clock, nothing
/// that reaches files, processes or native code, and an endless one is stopped. Tables are read raw, so that no
/// script code runs while they are read.
/// </remarks>
public sealed unsafe partial class ZVMLua : IDisposable
{
    // The standard libraries are opened whole. This removes the functions that reach files and the system.
    static readonly byte[] CloseDoors = Encoding.UTF8.GetBytes(
        "dofile=nil loadfile=nil os={clock=os.clock,date=os.date,difftime=os.difftime,time=os.time}"
    );

    static readonly (string Name, nint Open)[] Libraries =
    [
        ("_G", LuaNative.Export("luaopen_base")),
        ("table", LuaNative.Export("luaopen_table")),
        ("string", LuaNative.Export("luaopen_string")),
        ("math", LuaNative.Export("luaopen_math")),
        ("utf8", LuaNative.Export("luaopen_utf8")),
        ("os", LuaNative.Export("luaopen_os")),
    ];

    // How often a running script is looked at, in steps of the interpreter.
    const int StepsPerCheck = 1_000_000;

    // Far more than the largest table takes.
    const int MemoryLimitInKilobytes = 1_000_000;

    [ThreadStatic]
    static int s_stepsLeft;

    [ThreadStatic]
    static bool s_stopped;

    readonly Lua m_LuaSvr;
    nint state;
    bool disposed;

    public ZVMLua()
    {
        m_LuaSvr = new Lua(openLibs: false) { Encoding = Encoding.UTF8 };
        state = m_LuaSvr.Handle;
        foreach (var (name, open) in Libraries)
        {
            Open(name, open);
        }

        LuaNative.lua_rawgeti(state, LuaNative.RegistryIndex, LuaNative.GlobalsElement);
        Run(CloseDoors, "setup", ChunkForm.Source);
        Run(ScriptCalendar.At(ServiceTime.Now), "calendar", ChunkForm.Source);
    }

    /// <summary>
    /// Steps of the interpreter after which a script counts as endless: far more than any table needs, and still
    /// only about a second.
    /// </summary>
    public static int InstructionLimit { get; set; } = 200_000_000;

    /// <summary>Runs source text; an error in it is raised with the interpreter's message.</summary>
    public bool DoString(string text)
    {
        Run(Encoding.UTF8.GetBytes(text), "chunk", ChunkForm.Source);
        return true;
    }

    public void LuaClose()
    {
        if (disposed)
        {
            return;
        }

        disposed = true;
        state = 0;
        m_LuaSvr.Dispose();
    }

    public void Dispose() => LuaClose();

    void Open(string name, nint open)
    {
        fixed (byte* nameBytes = Encoding.UTF8.GetBytes(name + '\0'))
        {
            LuaNative.luaL_requiref(state, nameBytes, open, 1);
        }

        LuaNative.Pop(state);
    }

    void Run(ReadOnlySpan<byte> chunk, string name, ChunkForm form)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        // While a script runs its garbage is collected; while its tables are read there is none.
        LuaNative.lua_gc(state, LuaNative.GcRestart);
        s_stopped = false;
        s_stepsLeft = InstructionLimit;
        var check = (nint)(delegate* unmanaged[Cdecl]<nint, nint, void>)&StopEndlessScript;
        LuaNative.lua_sethook(state, check, LuaNative.MaskCount, Math.Min(StepsPerCheck, InstructionLimit));
        var ended = Load(chunk, name, form) == LuaNative.Ok && m_LuaSvr.PCall(0, 0, 0) == LuaStatus.OK;
        LuaNative.lua_gc(state, LuaNative.GcStop);
        if (!ended)
        {
            throw new LuaScriptException(TakeError(name));
        }
    }

    int Load(ReadOnlySpan<byte> chunk, string name, ChunkForm form)
    {
        var mode = form == ChunkForm.Compiled ? "b\0"u8 : "t\0"u8;
        fixed (
            byte* chunkBytes = chunk,
                nameBytes = Encoding.UTF8.GetBytes(name + '\0'),
                modeBytes = mode
        )
        {
            return LuaNative.luaL_loadbufferx(state, chunkBytes, (nuint)chunk.Length, nameBytes, modeBytes);
        }
    }

    string TakeError(string name)
    {
        // A stopped script leaves whatever lay on its stack as the error value: drop it unread.
        var message = s_stopped
            ? $"{name}: stopped, the script does not end"
            : ToText(-1, LuaNative.lua_type(state, -1)) ?? $"{name}: unknown error";
        LuaNative.Pop(state);
        return message;
    }

    // An error must not be raised through managed frames. So this only arms a second hook, a function of the
    // interpreter itself, which raises one at every further step: a script that catches it gets no further.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void StopEndlessScript(nint state, nint record)
    {
        s_stepsLeft -= StepsPerCheck;
        if (s_stepsLeft > 0 && LuaNative.lua_gc(state, LuaNative.GcCount) < MemoryLimitInKilobytes)
        {
            return;
        }

        s_stopped = true;
        LuaNative.lua_gc(state, LuaNative.GcStop);
        LuaNative.lua_sethook(state, LuaNative.RaiseError, LuaNative.MaskCount, 1);
    }
}
