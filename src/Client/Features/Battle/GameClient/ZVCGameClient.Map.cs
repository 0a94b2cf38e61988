namespace Veltrane.Client;

// What the battle does to its map: the landing zone, lights, and the darkness around a skill.
public sealed partial class ZVCGameClient
{
    /// <summary>The share of the lane that is open to units which may land anywhere.</summary>
    const float FreeLandFactor = 0.8f;

    float MyValidLand => IsBTeam(m_MyTeam) ? m_fRespawnValidLandTeamB : m_fRespawnValidLandTeamA;

    public void FadeColor(ZVMUnit? caller, float fR, float fG, float fB, float fMapColorKeepTime, float fMapColorReturnTime) =>
        m_Map.FadeColor(fR, fG, fB, fMapColorKeepTime, fMapColorReturnTime);

    /// <summary>Darkens all units but the caller.</summary>
    public void SetSkillFadeUnit(ZVMUnit caller, float fTime)
    {
        foreach (var unit in m_listZVMUnit)
        {
            unit.SetUnitSkillColorFade(unit == caller ? 0 : fTime);
        }
    }

    bool LandsAnywhere(ZVMUnitTemplet? unit) =>
        unit?.m_UnitTempletBase is { m_bRespawnFreePos: true } || m_ZVMDungeonTemplet is { m_bRespawnFreePos: true };

    void ShowValidLand(bool bTracking)
    {
        if (IsATeam(m_MyTeam) || IsBTeam(m_MyTeam))
        {
            m_Map.SetRespawnValidLandFactor(MyValidLand, bTracking);
        }
    }

    void ProcessMap()
    {
        if (ProcecssValidLand(m_MyTeam))
        {
            ShowValidLand(bTracking: true);
        }

        if (m_bDeckDrag)
        {
            m_Map.SetRespawnValidLandAlpha(1, LandsAnywhere(m_DeckSelectUnitTemplet) ? 1 - FreeLandFactor : 0);
        }

        m_Map.Update(m_fDeltaTime);
    }

    /// <summary>The nearer the camera comes to a light, the more the picture glows.</summary>
    void ProcessBloomPoint()
    {
        for (var i = 0; i < m_ZVMMapTemplet?.m_listBloomPoint.Count; i++)
        {
            var point = m_ZVMMapTemplet.m_listBloomPoint[i];
            var nearness =
                point.m_fBloomDistance > 0 ? 1 - Math.Min(ZVCCamera.GetDist(point.m_fBloomPointX) / point.m_fBloomDistance, 1) : 0;
            ZVCCamera.SetBloomIntensity(ZVCCamera.GetBloomIntensityOrg() * (1 + nearness * point.m_fBloomAddIntensity));
            ZVCCamera.SetBloomThreshHold(ZVCCamera.GetBloomThreshHoldOrg() * (1 + nearness * point.m_fBloomAddThreshHold));
            if (m_Map.GetLensFlare(i) is { } flare)
            {
                flare.SetPos(point.m_fBloomPointX, point.m_fBloomPointY, -1);
                flare.SetLensFlareBright(nearness * flare.GetLensFlareBrightOrg() * m_Map.GetMapBright());
            }
        }
    }
}
