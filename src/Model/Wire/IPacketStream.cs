namespace Veltrane.Model;

/// <summary>The fields of a record pass through here in wire order, by reference, whichever way they travel.</summary>
public interface IPacketStream
{
}
