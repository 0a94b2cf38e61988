namespace Veltrane.Model;

/// <summary>Recycles the short-lived messages and records of the battle stream.</summary>
public static class ZVCPacketObjectPool
{
    public static T OpenObject<T>() where T : new() => new();
}
