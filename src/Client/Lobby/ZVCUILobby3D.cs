namespace Veltrane.Client;

/// <summary>What stands behind the lobby's menus; still an empty place.</summary>
public sealed class ZVCUILobby3D : Component;
