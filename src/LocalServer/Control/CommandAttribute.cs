namespace Veltrane.LocalServer;

/// <summary>
/// Makes a static method a command for whoever has started the server, named as the method in small letters. Its first parameter is
/// the <see cref="GameServer"/>, or the <see cref="Player"/> who is signed in; the others are read from the line.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class CommandAttribute : Attribute;
