namespace Veltrane.Model;

/// <summary>
/// Marks a static method that empties what its class keeps of the player beside <see cref="ZVMUserData"/>. Signing out calls them all.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DropsPlayerAttribute : Attribute;
