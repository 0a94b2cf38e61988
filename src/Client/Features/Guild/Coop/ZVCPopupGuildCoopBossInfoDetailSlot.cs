using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>One boss of the session: its health, what lies over the battle, and what it is worth.</summary>
public sealed class ZVCPopupGuildCoopBossInfoDetailSlot : Component
{
    public Label m_lbStep = null!;
    public Label m_lbHP = null!;
    public Label m_lbBattleCondition = null!;
    public Label m_lbKillPoint = null!;

    public void SetData(GuildRaidTemplet raid)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(raid.stageId);
        Object.SetActive(dungeon is not null);
        if (dungeon is null)
        {
            return;
        }

        m_lbStep.Text = GetString("SI_DP_CONSORTIUM_DUNGEON_RAID_UI_LEVEL_INFO", raid.raidStageIndex);
        m_lbHP.Text = $"{ZVMDungeonManager.GetBossHp(raid.stageId, dungeon.m_DungeonLevel):N0}";
        m_lbBattleCondition.Text = dungeon.BattleCondition?.BattleCondDesc_Translated ?? "";
        m_lbBattleCondition.Object.SetActive(dungeon.BattleCondition is not null);
        m_lbKillPoint.Text = $"{raid.raidRewardPoint:N0}";
    }
}
