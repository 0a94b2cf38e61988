namespace Veltrane.Client;

/// <summary>
/// Keeps the doors to a scene closed while its screens are being built: players read that it is still to come. Roads get in with
/// "go to scene". Whoever completes the scene deletes the mark.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NotOpenYetAttribute : Attribute;
