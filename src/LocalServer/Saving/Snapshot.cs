namespace Veltrane.LocalServer;

/// <summary>What a saved thing held at one moment. The game's big records are in their wire form, which is several times quicker.</summary>
sealed class Snapshot(byte[] json, byte[] wire)
{
    public byte[] Json => json;

    public byte[] Wire => wire;

    public bool IsSameAs(Snapshot? other) => other is not null && json.SequenceEqual(other.Json) && wire.SequenceEqual(other.Wire);
}
