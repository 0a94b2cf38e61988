/*
 * Carries guild dungeon reward state: current season id, last season's per-category progress,
 * claimability.
 */
namespace ClientPacket.Common;

public sealed partial class GuildDungeonRewardInfo : ISerializable
{
    public int currentSeasonId;
    public List<GuildDungeonSeasonRewardData> lastSeasonRewardData = [];
    public bool canReward;
}
