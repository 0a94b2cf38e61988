namespace Veltrane.Model;

/// <summary>The hidden option of a relic.</summary>
public sealed partial class ZVMPotentialOption : ISerializable
{
    public int optionKey;
    public ZVM_STAT_TYPE statType;

    /// <summary>An entry is null until its socket is opened.</summary>
    public SocketData?[] sockets = new SocketData?[3];

    public int OpenedSocketCount => sockets.Count(socket => socket is not null);

    public sealed partial class SocketData : ISerializable
    {
        public float statValue;
        public float statFactor;
        public int precision;
    }
}
