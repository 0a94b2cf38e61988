using System.Collections;

namespace Veltrane.Client;

/// <summary>The first page after a battle or a city's mission: missions, experience and a raid's boss together, run one by one.</summary>
public sealed class ZVCUIResultSubUIMiddle : ZVCUIResultSubUIBase
{
    float UI_END_DELAY_TIME = 1;
    bool m_bAutoSkip;
    bool bWaiting;

    /// <summary>The rewards come below this page, and take it away with them.</summary>
    bool hasCompany;

    public Animator m_animator = null!;
    public LinearGroup m_Sections = null!;
    public ZVCUIResultSubUIWorldmapBranchExp m_uiWorldMapBranchExp = null!;
    public ZVCUIResultSubUIUnitExp m_uiUnitExp = null!;
    public ZVCUIResultSubUIDungeon m_uiDungeonMission = null!;
    public ZVCUIResultSubUIRaid m_ZVCUIResultSubUIRaid = null!;

    ZVCUIResultSubUIBase[] Sections => [m_uiWorldMapBranchExp, m_uiUnitExp, m_uiDungeonMission, m_ZVCUIResultSubUIRaid];

    /// <summary>The height of the filled pages, with the gap below.</summary>
    public override float FilledHeight => Filled.Sum(section => section.Object.Size.Y + m_Sections.Spacing);

    IEnumerable<ZVCUIResultSubUIBase> Filled => Sections.Where(static section => section.ProcessRequired);

    public void SetDataBattleResult(ZVCUIResult.BattleResultData data, float endDelayTime, bool bIgnoreAutoClose = false)
    {
        (UI_END_DELAY_TIME, m_bIgnoreAutoClose) = (endDelayTime, bIgnoreAutoClose);
        m_uiUnitExp.SetData(data.m_lstUnitLevelupData, data.m_iUnitExpBonusRate);
        // Without a medal, the mission to win only repeats the heading.
        var tellsMore =
            data.m_bShowMedal
            || data.m_lstMissionData.Exists(static one =>
                one.eMissionType is not (DUNGEON_GAME_MISSION_TYPE.DGMT_NONE or DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR)
            );
        var missions = tellsMore ? data.m_lstMissionData : [];
        m_uiDungeonMission.SetData(missions, data.m_bShowMedal, data.m_bShowClearPoint, data.m_fArenaClearPoint);
        m_ZVCUIResultSubUIRaid.SetData(data);
        m_uiWorldMapBranchExp.ProcessRequired = false;
        ProcessRequired = Filled.Any();
    }

    public void SetDataWorldMapMissionResult(ZVCUIResult.CityMissionResultData data, float endDelayTime)
    {
        (UI_END_DELAY_TIME, m_bIgnoreAutoClose) = (endDelayTime, false);
        m_uiWorldMapBranchExp.SetData(data.m_CityID, data.m_CityLevelOld, data.m_CityLevelNew, data.m_CityExpOld, data.m_CityExpNew);
        m_uiUnitExp.SetData(data.m_lstUnitLevelupData, expBonusRate: 0, data.LeaderUnitLevelupData);
        m_uiDungeonMission.ProcessRequired = m_ZVCUIResultSubUIRaid.ProcessRequired = false;
        ProcessRequired = Filled.Any();
    }

    /// <summary>Whether a page of that height fits below; it then leaves together with this one.</summary>
    /// <param name="height">0 for nothing to come below.</param>
    public bool Accept(float height) => hasCompany = ProcessRequired && height > 0 && FilledHeight + height <= Object.Size.Y;

    public void Leave() => m_animator.Play("OUTRO");

    public override void FinishProcess()
    {
        if (bWaiting)
        {
            return;
        }

        bWaiting = true;
        StopAllRoutines();
        m_animator.Play("INTRO", normalizedTime: 1);
        foreach (var section in Filled)
        {
            section.FinishProcess();
        }

        StartRoutine(WaitForCloseAnimation());
    }

    public override void Close()
    {
        Array.ForEach(Sections, static section => section.Close());
        base.Close();
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        (bWaiting, m_bAutoSkip) = (false, bAutoSkip);
        // All at once, or the column would jump with each.
        Array.ForEach(Sections, static section => section.Object.SetActive(section.ProcessRequired));
        yield return Wait.Until(() => m_animator.Current.HasEnded);
        foreach (var section in Filled)
        {
            yield return section.Process(bAutoSkip);
        }

        FinishProcess();
    }

    IEnumerator WaitForCloseAnimation()
    {
        if (hasCompany)
        {
            m_bFinished = true;
            yield break;
        }

        yield return m_bAutoSkip ? WaitTimeOrUserInput(UI_END_DELAY_TIME) : WaitAniOrInput(null);
        yield return WaitWhilePaused();
        yield return PlayCloseAnimation(m_animator);
        m_bFinished = true;
    }
}
