namespace Veltrane.Model;

/// <summary>How one value travels inside a container. Structures implement it, so that each container gets its own fast loop.</summary>
interface IWireValue<T>
{
    static abstract void Put(PacketWriter writer, T value);

    static abstract T Get(PacketReader reader);

    static abstract void Check(PacketSizeChecker checker, T value);
}
