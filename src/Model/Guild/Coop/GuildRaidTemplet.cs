/*
 * Holds a raid stage: its place in the order, its dungeon and its reward.
 * GuildDungeonTempletManager lists the rows by seasonRaidGroup and finds one by stageId within a
 * group; its checks demand distinct stage ids and indexes that run from 1.
 */
namespace Veltrane.Model;

/// <summary>One stage of the boss whose health the whole guild wears down.</summary>
public sealed class GuildRaidTemplet : IZVMTemplet
{
    public int seasonRaidGroup;
    public int raidStageIndex;

    /// <summary>A dungeon.</summary>
    public int stageId;

    public int raidRewardPoint;
    public int RaidRewardId;
    public int RaidRewardValue;
    public string raidBossSDName = "";
    public string raidBossFaceCardName = "";
    public string guideShortCut = "";

    public int Key => seasonRaidGroup;

    public static GuildRaidTemplet? LoadFromLua(ZVMLua lua)
    {
        // guideShortCut is read outside Read, so it has no part in whether the row is accepted. A
        // row that fails the version check is dropped before the other columns are read.
        var row = new GuildRaidTemplet { guideShortCut = lua.GetText("GuideShortCut") };
        return ZVMContentsVersionManager.CheckContentsVersion(lua) && lua.Expect(row.Read(lua), "GuildRaidTemplet data error") ? row : null;
    }

    bool Read(ZVMLua lua) =>
        lua.GetData("m_SeasonRaidGroup", ref seasonRaidGroup)
        & lua.GetData("m_RaidStageIndex", ref raidStageIndex)
        & lua.GetData("m_StageID", ref stageId)
        & lua.GetData("m_RaidRewardPoint", ref raidRewardPoint)
        & lua.GetData("m_RaidRewardID", ref RaidRewardId)
        & lua.GetData("m_RaidRewardValue", ref RaidRewardValue)
        & lua.GetData("m_RaidBossSDName", ref raidBossSDName)
        & lua.GetData("m_RaidBossFaceCardName", ref raidBossFaceCardName);
}
