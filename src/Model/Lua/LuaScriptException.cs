namespace Veltrane.Model;

/// <summary>A script does not load or run; the message is the interpreter's, with chunk and line.</summary>
public sealed class LuaScriptException(string message) : Exception(message);
