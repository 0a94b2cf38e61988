/*
 * Runs a city's experience bar over one or more levels. SetData turns both ends into a single
 * scale, whole bars since the old level plus the filled share of the current one. InnerProcess
 * moves along that scale and Show splits each value back into a level and a bar. FinishProcess
 * draws the end value, so a run cut short ends on the same picture.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>The city that ran a mission; its bar runs from the old experience to the new.</summary>
public sealed class ZVCUIResultSubUIWorldmapBranchExp : ZVCUIResultSubUIBase
{
    const float SecondsPerLevel = 0.6f;

    int m_oldLevel;
    int m_newLevel;

    /// <summary>In full bars, counted from the old level.</summary>
    float m_fExpBeginRatio;
    float m_fExpTargetRatio;

    public Label m_lbLevel = null!;
    public Label m_lbCityName = null!;
    public Label m_lbExp = null!;
    public Image m_imgExpGauge = null!;

    public void SetData(int cityID, int cityOldLevel, int cityNewLevel, int cityOldExp, int cityNewExp)
    {
        var city = ZVMWorldMapManager.GetCityTemplet(cityID);
        // An unknown city or an old level without a table row leaves the page out; the code below
        // relies on the city being there.
        ProcessRequired = city is not null && ZVMWorldMapManager.GetCityExpTable(cityOldLevel) is not null;
        if (!ProcessRequired)
        {
            return;
        }

        (m_oldLevel, m_newLevel) = (cityOldLevel, Math.Max(cityOldLevel, cityNewLevel));
        // Experience starts again at each level, so the levels passed are added up. From level 2
        // with 80 of 100 to level 3 with 30 of 200, the label says 100 + 30 - 80 = 50 and the bar
        // runs from 0.8 to 1.15.
        var passed = Enumerable.Range(m_oldLevel, m_newLevel - m_oldLevel).Sum(Required);
        (m_lbCityName.Text, m_lbExp.Text) = (city!.GetName(), $"+{passed + cityNewExp - cityOldExp}");
        (m_fExpBeginRatio, m_fExpTargetRatio) = (Share(m_oldLevel, cityOldExp), m_newLevel - m_oldLevel + Share(m_newLevel, cityNewExp));
        Show(m_fExpBeginRatio);
    }

    public override void FinishProcess()
    {
        base.FinishProcess();
        Show(m_fExpTargetRatio);
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        // Time grows with the distance: 0.35 bars take 0.21 seconds. Without any gain the loop is
        // skipped.
        var total = (m_fExpTargetRatio - m_fExpBeginRatio) * SecondsPerLevel;
        for (var time = 0f; time < total; time += Time.Delta)
        {
            Show(ZVCUtil.TrackValue(TRACKING_DATA_TYPE.TDT_SLOWER, m_fExpBeginRatio, m_fExpTargetRatio, time, total));
            yield return Wait.NextFrame;
        }

        FinishProcess();
    }

    /// <summary>
    /// 0 stands for a level without a row, which Share then draws as full.
    /// </summary>
    static int Required(int level) => ZVMWorldMapManager.GetCityExpTable(level)?.m_ExpRequired ?? 0;

    /// <summary>The top level's bar is full.</summary>
    static float Share(int level, int exp) => Required(level) is > 0 and var required ? (float)exp / required : 1;

    void Show(float bars)
    {
        // The limit matters when the last bar is full: two levels gained up to the top end at 3
        // bars, shown as 2 levels and a full bar instead of 3 levels and an empty one.
        var levels = Math.Min((int)bars, m_newLevel - m_oldLevel);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", m_oldLevel + levels);
        m_imgExpGauge.FillAmount = bars - levels;
    }
}
