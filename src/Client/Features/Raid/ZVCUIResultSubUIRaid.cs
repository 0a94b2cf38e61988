using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

/// <summary>A part of the middle page: the damage to a raid's boss, and what is left of it.</summary>
public sealed class ZVCUIResultSubUIRaid : ZVCUIResultSubUIBase
{
    public Label m_lbDamageAmount = null!;
    public Label m_lbRemainBossHP = null!;
    public Image m_imgRemainBossHP = null!;
    public float RAID_DELAY_TIME = 1;

    public void SetData(BattleResultData data)
    {
        ProcessRequired = data.m_RaidBossResultData is not null;
        if (data.m_RaidBossResultData is not { } boss)
        {
            return;
        }

        // A sliver of health is not shown as none.
        var (left, max, damage) = (boss.curHP is > 0 and < 1 ? 1 : (long)boss.curHP, (long)boss.maxHp, (long)boss.damage);
        m_lbDamageAmount.Text = $"{damage:#,##0} ({Share(damage) * 100:0.##}%)";
        m_lbRemainBossHP.Text = $"{left:#,##0} ({Share(left) * 100:0.##}%)";
        m_imgRemainBossHP.FillAmount = Share(left);

        float Share(long part) => max == 0 ? 0 : (float)part / max;
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return Wait.Seconds(RAID_DELAY_TIME);
        FinishProcess();
    }
}
