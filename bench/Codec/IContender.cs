namespace Veltrane.Bench;

/// <summary>A codec with one record to write and read.</summary>
interface IContender
{
    int Size { get; }

    void Encode();

    void Decode();
}
