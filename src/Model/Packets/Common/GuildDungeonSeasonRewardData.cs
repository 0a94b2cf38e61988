/*
 * Tracks one reward category's total value against the value already received.
 */
namespace ClientPacket.Common;

public sealed partial class GuildDungeonSeasonRewardData : ISerializable
{
    public GuildDungeonRewardCategory category;
    public int totalValue;
    public int receivedValue;
}
