namespace ClientPacket.Pvp;

/// <summary>One recorded battle, and the body of a replay file.</summary>
public sealed partial class ReplayData : ISerializable
{
    public string? replayName;
    public string? replayVersion;
    public ZVMGameData? gameData;
    public ZVMGameRuntimeData? gameRuntimeData;
    public List<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT> syncList = [];
    public PVP_RESULT pvpResult;

    /// <summary>On the battle's clock.</summary>
    public float gameEndTime;

    public ZVMGameRecord? gameRecord;
    public List<EmoticonData> emoticonList = [];

    public sealed partial class EmoticonData : ISerializable
    {
        /// <summary>On the battle's clock.</summary>
        public float time;

        public ZVMPacket_GAME_EMOTICON_NOT not = new();
    }
}
