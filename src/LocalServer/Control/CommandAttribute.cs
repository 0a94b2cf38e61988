namespace Veltrane.LocalServer;

/// <summary>
/// Makes a static method a command for whoever has started the server, named as the method in small letters. Its first parameter is
/// the <see cref="GameServer"/>, or the <see cref="Player"/> whom the line names (or who alone is signed in); the others are read from the
/// line, but for a <see cref="GameServer"/> right after the player. What it returns follows the answer's "ok".
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class CommandAttribute : Attribute;
