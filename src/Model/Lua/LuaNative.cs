using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Veltrane.Model;

/// <summary>
/// The few calls of the Lua interpreter that reading a table makes millions of times. KeraLua's own wrappers
/// convert every name and turn each call into a full transition.
/// SuppressGCTransition is only for calls that neither allocate nor run script code.
/// </summary>
static unsafe partial class LuaNative
{
    public const int TypeNil = 0;
    public const int TypeBoolean = 1;
    public const int TypeNumber = 3;
    public const int TypeString = 4;
    public const int TypeTable = 5;

    public const int MaskCount = 8;
    public const int GcStop = 0;
    public const int GcRestart = 1;
    public const int GcCount = 3;
    public const int Ok = 0;
    public const int RegistryIndex = -1_001_000;
    public const int GlobalsElement = 2;

    const string Library = "lua54";

    [LibraryImport(Library)]
    public static partial byte* lua_pushlstring(nint state, byte* text, nuint length);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial int lua_rawget(nint state, int index);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial int lua_rawgeti(nint state, int index, long element);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial int lua_type(nint state, int index);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial long lua_tointegerx(nint state, int index, int* isNumber);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial double lua_tonumberx(nint state, int index, int* isNumber);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial int lua_toboolean(nint state, int index);

    [LibraryImport(Library)]
    public static partial byte* lua_tolstring(nint state, int index, nuint* length);

    [LibraryImport(Library)]
    [SuppressGCTransition]
    public static partial void lua_settop(nint state, int index);

    [LibraryImport(Library)]
    public static partial int lua_checkstack(nint state, int count);

    [LibraryImport(Library)]
    public static partial int luaL_loadbufferx(nint state, byte* buffer, nuint size, byte* name, byte* mode);

    [LibraryImport(Library)]
    public static partial void luaL_requiref(nint state, byte* name, nint open, int global);

    [LibraryImport(Library)]
    public static partial void lua_sethook(nint state, nint hook, int mask, int count);

    [LibraryImport(Library)]
    public static partial int lua_gc(nint state, int what);

    /// <summary>Raises an error from within the interpreter, usable as a hook: managed code must not raise one itself.</summary>
    public static readonly nint RaiseError = Export("lua_error");

    public static nint Export(string name) => NativeLibrary.GetExport(NativeLibrary.Load(Library, typeof(LuaNative).Assembly, null), name);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void Pop(nint state) => lua_settop(state, -2);
}
