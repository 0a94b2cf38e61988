/*
 * Assembles a user's full profile: identity, three PvP records, decks, emblems, guild and
 * invitation setting.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMUserProfileData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public string? friendIntro;
    /// <summary>
    /// The three modes share one record type but keep separate seasons, tiers and scores.
    /// </summary>
    public PvpProfileData rankPvpData = new();
    public PvpProfileData asyncPvpData = new();
    public PvpProfileData leaguePvpData = new();
    /// <summary>
    /// Null when no deck is set, whereas defenceDeck starts as an empty object.
    /// </summary>
    public ZVMDummyDeckData? profileDeck;
    public ZVMDummyDeckData? leagueDeck;
    public ZVMAsyncDeckData defenceDeck = new();
    public List<ZVMEmblemData> emblems = [];
    public int selfiFrameId;
    public ZVMGuildSimpleData guildData = new();
    public bool hasOffice;
    /// <summary>
    /// Defaults to Friend, the enum's zero value.
    /// </summary>
    public PrivatePvpInvitation privatePvpInvitation;

    public sealed partial class PvpProfileData : ISerializable
    {
        public int seasonId;
        public int leagueTierId;
        public int score;
    }
}
