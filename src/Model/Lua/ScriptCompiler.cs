using System.Text;
using KeraLua;

namespace Veltrane.Model;

/// <summary>Makes the precompiled chunks that the packer stores.</summary>
public static class ScriptCompiler
{
    /// <summary>The chunk keeps its lines, so that errors name them; a syntax error is raised as file:line: message.</summary>
    public static byte[] Compile(string text, string fileName)
    {
        using var lua = new Lua(openLibs: false) { Encoding = Encoding.UTF8 };
        // The "@" marks a file's name: messages then start with it in place of the text's first line.
        if (lua.LoadBuffer(Encoding.UTF8.GetBytes(text), "@" + fileName, "t") != LuaStatus.OK)
        {
            throw new LuaScriptException(lua.ToString(-1));
        }

        using var chunk = new MemoryStream();
        LuaWriter write = (_, bytes, size, _) =>
        {
            unsafe
            {
                chunk.Write(new ReadOnlySpan<byte>((void*)bytes, (int)size));
            }

            return 0;
        };
        if (lua.Dump(write, 0, stripDebug: false) != 0)
        {
            throw new LuaScriptException($"{fileName}: cannot be compiled");
        }

        GC.KeepAlive(write);
        return chunk.ToArray();
    }
}
