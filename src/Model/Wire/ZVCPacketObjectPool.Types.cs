namespace Veltrane.Model;

// Which types are recycled, and what each gives back with itself.
public static partial class ZVCPacketObjectPool
{
    static void RegisterTypes()
    {
    }
}
