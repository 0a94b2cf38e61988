namespace Veltrane.Model;

// Aggro, marks for the followers, and distances.
public partial class ZVMUnit
{
    public void AddEventMark(ZVM_UNIT_EVENT_MARK eZVM_UNIT_EVENT_MARK)
    {
        m_UnitSyncData.m_listZVM_UNIT_EVENT_MARK.Add((byte)eZVM_UNIT_EVENT_MARK);
        m_bPushSimpleSyncData = true;
    }

    /// <summary>Draws an enemy to this unit. False for one that would never go for it.</summary>
    public bool SetAgro(ZVMUnit? targetUnit, float fDurationTime)
    {
        if (targetUnit is null || targetUnit == this || !IsEnemy(targetUnit) || targetUnit.IsDyingOrDie() || !targetUnit.CanBeDrawnBy(this))
        {
            return false;
        }

        SetAgroData(targetUnit, fDurationTime);
        return true;
    }

    /// <summary>The other one keeps this target until its next search.</summary>
    public void SetAgroData(ZVMUnit? targetUnit, float fDurationTime)
    {
        if (targetUnit is null)
        {
            return;
        }

        if (targetUnit.m_UnitSyncData.m_TargetUID != m_UnitDataGame.m_GameUnitUID)
        {
            targetUnit.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_GET_AGRO);
        }

        targetUnit.m_UnitSyncData.m_TargetUID = m_UnitDataGame.m_GameUnitUID;
        targetUnit.m_UnitFrameData.m_fFindTargetTime = fDurationTime;
    }

    /// <summary>False for a unit that looks for its own side.</summary>
    public bool GetTargetTypeToEnemy() =>
        FindTargetType is not (>= ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM and <= ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_AIR);

    /// <summary>Older contents versions let every unit attack any other.</summary>
    public bool CanAttackTargetDependingAirUnit(bool isTargetAirUnit)
    {
        if (!ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.AIR_UNIT))
        {
            return true;
        }

        var (land, air) = ZVMGame.GetLayers(FindTargetType);
        return isTargetAirUnit ? air : land;
    }

    public float GetDist(ZVMUnit unit) => Math.Abs(m_UnitSyncData.m_PosX - unit.m_UnitSyncData.m_PosX);

    public void CalcSortDist(float originPosX) => m_TempSortDist = Math.Abs(m_UnitSyncData.m_PosX - originPosX);

    /// <summary>Null when the state belongs to no skill.</summary>
    public ZVMUnitSkillTemplet? GetSkillTempletNowState() =>
        m_UnitStateNow is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER } state
            ? m_UnitData?.GetUnitSkillTempletByType(state.m_ZVM_SKILL_TYPE)
            : null;

    public void SetHPRate(float rate)
    {
        m_UnitSyncData.SetHP(GetMaxHP(rate));
        m_PushSyncData = true;
    }

    /// <summary>Darkens the unit while another one uses its skill; 0 gives it its colour back.</summary>
    public void SetUnitSkillColorFade(float fTime)
    {
        m_UnitFrameData.m_fColorEventTime = fTime;
        Fade(m_UnitFrameData.m_ColorR, m_UnitTemplet?.m_ColorR ?? 1);
        Fade(m_UnitFrameData.m_ColorG, m_UnitTemplet?.m_ColorG ?? 1);
        Fade(m_UnitFrameData.m_ColorB, m_UnitTemplet?.m_ColorB ?? 1);

        void Fade(ZVMTrackingFloat channel, float normal)
        {
            const float dark = 0.3f;
            const float fadeTime = 0.2f;
            if (fTime > 0)
            {
                channel.SetTracking(dark, fadeTime, TRACKING_DATA_TYPE.TDT_SLOWER);
            }
            else
            {
                channel.SetNowValue(normal);
            }
        }
    }
}
