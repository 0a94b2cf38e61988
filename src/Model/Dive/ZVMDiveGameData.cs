namespace Veltrane.Model;

/// <summary>The expedition in progress, as the server last reported it.</summary>
public sealed partial class ZVMDiveGameData : ISerializable
{
    long diveUid;
    ZVMDiveFloor? floor;
    ZVMDivePlayer? player;

    public long DiveUid
    {
        get => diveUid;
        set => diveUid = value;
    }

    public ZVMDiveFloor? Floor
    {
        get => floor;
        set => floor = value;
    }

    public ZVMDivePlayer? Player
    {
        get => player;
        set => player = value;
    }
}
