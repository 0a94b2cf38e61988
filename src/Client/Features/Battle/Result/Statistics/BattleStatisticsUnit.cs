namespace Veltrane.Client;

/// <summary>Half of a row.</summary>
public sealed class BattleStatisticsUnit : Component
{
    public ZVCUISlot unitSlot = null!;
    public SceneObject objBan = null!;
    public Label banText = null!;
    public Label nameText = null!;
    public Label details = null!;
    public Image damageSlider = null!;
    public Label damageText = null!;
    public Image recvDamageSlider = null!;
    public Label recvDamageText = null!;
    public Image healSlider = null!;
    public Label healText = null!;
    public SceneObject objHeal = null!;
    public SceneObject objLeader = null!;
    public SceneObject objBoss = null!;

    /// <summary>The other side: its first row is its boss, and its times are not told.</summary>
    public bool isRight;

    public void SetData(ZVCUIBattleStatistics.UnitBattleData? data, float maxValue, bool isDps, bool isFirst)
    {
        Object.SetActive(data is not null);
        if (data is null)
        {
            return;
        }

        var record = data.recordData;
        unitSlot.SetUnitData(data.unitData, bShowName: false, bShowLevel: false, bEnableLayoutElement: false, null);
        unitSlot.SetOpenTooltipOnPress();
        objLeader.SetActive(data.bLeader && !isFirst);
        objBoss.SetActive(isRight && isFirst);
        nameText.Text = string.IsNullOrEmpty(record.changeUnitName)
            ? ZVMUnitManager.GetUnitTempletBase(data.UnitID)?.GetUnitName() ?? ""
            : ZVCStringTable.GetString(record.changeUnitName);
        details.Text = string.Join(" · ", Details(data, isFirst));
        ShowBar(damageSlider, damageText, isDps ? data.PerSecond(record.recordGiveDamage) : record.recordGiveDamage);
        ShowBar(recvDamageSlider, recvDamageText, isDps ? data.PerSecond(record.recordTakeDamage) : record.recordTakeDamage);
        ShowBar(healSlider, healText, record.recordHeal);
        objHeal.SetActive(!isDps && record.recordHeal > 0);

        void ShowBar(Image bar, Label figure, float value) =>
            (bar.FillAmount, figure.Text) = (value / (maxValue > 0 ? maxValue : 1), $"{(long)value:#,##0}");
    }

    public void MarkBan(ZVCUIBattleStatistics.UnitBattleData? data, bool showsBans, bool showsBoosts) =>
        BanMark.Show(
            data is null ? null : BanMark.Of(ZVMUnitManager.GetUnitTempletBase(data.UnitID), showsBans, showsBoosts),
            objBan,
            banText
        );

    IEnumerable<string> Details(ZVCUIBattleStatistics.UnitBattleData data, bool isFirst)
    {
        var record = data.recordData;
        if (data.bAssist)
        {
            yield return ZVCStringTable.GetString("SI_STATISTICS_ASSIST");
        }

        if (!isFirst)
        {
            yield return data.bSummon
                ? ZVCStringTable.GetString("SI_STATISTICS_SUMMON")
                : ZVCStringTable.GetString("SI_DP_ATTACK_COUNT_ONE_PARAM", record.recordSummonCount);
        }

        if (!isFirst && !isRight)
        {
            yield return ZVCStringTable.GetString("SI_STATISTICS_SECONDS", record.playtime);
        }

        if (record.recordKillCount > 0)
        {
            yield return ZVCStringTable.GetString("SI_DP_KILL_COUNT_ONE_PARAM", record.recordKillCount);
        }
    }
}
