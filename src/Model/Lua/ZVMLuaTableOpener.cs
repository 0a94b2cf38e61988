namespace Veltrane.Model;

/// <summary>Closes the table that was opened with it.</summary>
public sealed class ZVMLuaTableOpener(ZVMLua lua) : IDisposable
{
    public void Dispose() => lua.CloseTable();
}
