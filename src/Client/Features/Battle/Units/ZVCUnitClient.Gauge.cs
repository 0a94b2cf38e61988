using System.Numerics;

namespace Veltrane.Client;

// What the block of gauges above the unit shows, and where it stands.
public sealed partial class ZVCUnitClient
{
    const float GaugeEaseSeconds = 0.4f;

    /// <summary>In battles that cut HP down so far, the ticks of the bars stand closer.</summary>
    const float LowHPRate = 0.25f;

    // What the state adds to the gauge's place.
    readonly ZVMTrackingFloat m_GageOffsetPosX = new();
    readonly ZVMTrackingFloat m_GageOffsetPosY = new();

    /// <summary>From the unit's feet.</summary>
    Vector3 m_fGagePos;
    int m_BuffUnitLevelLastUpdate;

    Vector3 GaugePoint => BodyPoint + m_fGagePos;

    public void SetShowUI() =>
        m_UNIT_GAGE.Object.SetActive(
            m_ZVCGameClient.IsShowUI() && !IsDyingOrDie() && m_UnitStateNow?.m_bShowGage != false && Templet.m_bShowGage
        );

    public float GetTotalBarrierHP()
    {
        var total = 0f;
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            if (buff is { m_ZVMBuffTemplet.m_fBarrierHP: not -1, m_BuffSyncData.m_bAffect: true })
            {
                total += Math.Max(0, buff.m_fBarrierHP);
            }
        }

        return total;
    }

    void LoadUnitCompleteGage()
    {
        var isLowHP = m_ZVMGame.GetGameData()?.GameStatRate?.GetStatValueRate(ZVM_STAT_TYPE.NST_HP) <= LowHPRate;
        m_UNIT_GAGE.m_SKILL_GAUGE.SetActiveSkillGauge(Templet.m_listSkillStateData is [var skill, ..] && IsStateUnlocked(skill));
        m_UNIT_GAGE.m_SKILL_GAUGE.SetActiveHyperGauge(Templet.m_listHyperSkillStateData is [var hyper, ..] && IsStateUnlocked(hyper));
        m_UNIT_GAGE.m_UnitHealthBar.SetStepRatio(isLowHP ? 0.1f : 1);
        m_UNIT_GAGE.SetSide(IsTheirs);
        GageInit();
    }

    void GageInit()
    {
        var team = m_ZVMGame.GetGameData()?.GetTeamData(m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG);
        m_UNIT_GAGE.GageInit(Templet.m_UnitTempletBase, team?.IsAssistUnit(m_UnitDataGame.m_UnitUID) ?? false);
        m_UNIT_GAGE.m_UNIT_LEVEL_TEXT_Text.SetLevel(m_UnitData, m_BuffUnitLevelLastUpdate = 0);
        m_GageOffsetPosX.SetNowValue(0);
        m_GageOffsetPosY.SetNowValue(0);
    }

    void EaseGaugeOffset(ZVMUnitState state)
    {
        m_GageOffsetPosX.SetTracking(state.m_fGageOffsetX, GaugeEaseSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_GageOffsetPosY.SetTracking(state.m_fGageOffsetY, GaugeEaseSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    void UpdateGagePos(float fZScaleFactor, float seconds)
    {
        m_GageOffsetPosX.Update(seconds);
        m_GageOffsetPosY.Update(seconds);
        var moved = m_ZVCASUnitSpineSprite is { m_Bone_Move: { } bone, m_SPINE_SkeletonAnimation.LocalScale: var scale }
            ? bone.Position * new Vector2(scale.X, scale.Y)
            : Vector2.Zero;
        m_fGagePos = new Vector3(
            Facing * (Templet.m_fGageOffsetX + m_GageOffsetPosX.GetNowValue() + moved.X),
            (Templet.m_fGageOffsetY + m_GageOffsetPosY.GetNowValue() + moved.Y) * fZScaleFactor,
            0
        );
        m_UNIT_GAGE.Object.AnchoredPosition = new Vector2(m_fGagePos.X, m_fGagePos.Y);
    }

    void SetDataObject_HPGage() => m_UNIT_GAGE.ShowHealth(GetNowHP(), GetTotalBarrierHP(), GetMaxHP());

    void SetDataObject_SkillGage(float seconds)
    {
        var bars = m_UNIT_GAGE.m_SKILL_GAUGE;
        if (bars.GetSkillGauge().IsActive)
        {
            bars.SetSkillCoolTime(1 - GetSkillCoolRate());
        }

        if (bars.GetHyperGauge().IsActive)
        {
            bars.SetHyperCoolTime(1 - GetHyperSkillCoolRate());
        }

        m_UNIT_GAGE.SetBrief(m_ZVCGameClient.IsBrief(this));
        m_UNIT_GAGE.StepPanel(seconds);
        ShowManualSkillButton();
    }

    void ShowBuffLevel()
    {
        if (m_UnitFrameData.m_BuffUnitLevel == m_BuffUnitLevelLastUpdate)
        {
            return;
        }

        m_BuffUnitLevelLastUpdate = m_UnitFrameData.m_BuffUnitLevel;
        m_UNIT_GAGE.m_UNIT_LEVEL_TEXT_Text.SetLevel(m_UnitData, m_BuffUnitLevelLastUpdate);
        m_ZVCGameClient
            .GetGameHud()
            ?.GetHudDeckByUnitUID(m_UnitDataGame.m_UnitUID)
            ?.SetDeckUnitLevel(m_UnitData, m_BuffUnitLevelLastUpdate);
    }

    void ShowBuffIcons()
    {
        var slot = 0;
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            if (
                buff.m_ZVMBuffTemplet is { m_bShowBuffIcon: true } templet
                && (templet.m_AffectMe || !IsOwn(buff))
                && (!m_UNIT_GAGE.IsBrief || IsHarmful(buff, templet))
            )
            {
                var isLasting = buff.m_fLifeTime == -1 || templet.m_bInfinity || buff.m_BuffSyncData.m_bRangeSon;
                m_UNIT_GAGE.ShowBuff(slot++, buff, isLasting ? 1 : buff.m_fLifeTime / buff.GetLifeTimeMax());
            }
        }

        m_UNIT_GAGE.HideBuffsFrom(slot);
    }

    static bool IsHarmful(ZVMBuffData buff, ZVMBuffTemplet templet) =>
        buff.m_BuffSyncData.m_bRangeSon ? templet.m_bDebuffSon : templet.m_bDebuff;
}
