namespace Veltrane.Client;

/// <summary>A row of stars: lit up to the rank, grey up to the most that can be had.</summary>
public sealed class ZVCUIComStarRank : Component
{
    public const int ShipStars = 6;

    public List<Image> m_lstStarImages = [];
    public Sprite? m_spStarGray;
    public Sprite? m_spStarYellow;
    public Sprite? m_spStarPurple;

    public void SetStarRank(int starRank, int maxStarRank, bool bTranscendence = false)
    {
        var lit = bTranscendence ? m_spStarPurple : m_spStarYellow;
        for (var i = 0; i < m_lstStarImages.Count; i++)
        {
            m_lstStarImages[i].Object.SetActive(i < maxStarRank);
            m_lstStarImages[i].Sprite = i < starRank ? lit : m_spStarGray;
        }
    }

    /// <summary>Lays an effect over one star, counted from 1; it is hidden where there is no such star.</summary>
    public void Mark(int star, SceneObject effect)
    {
        var marked = m_lstStarImages.ElementAtOrDefault(star - 1)?.Object;
        effect.SetActive(marked is not null);
        if (marked is not null)
        {
            effect.SetParent(marked, keepWorld: false);
        }
    }

    public void SetStarRank(ZVMUnitData? unitData)
    {
        if (unitData is null || ZVMUnitTempletBase.Find(unitData.m_UnitID) is not { } templet)
        {
            SetStarRank(0, 0);
        }
        else if (templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
        {
            SetStarRank(unitData.GetStarGrade(templet), ShipStars, ZVMShipManager.IsMaxLimitBreak(unitData));
        }
        else
        {
            SetStarRank(unitData.GetStarGrade(templet), templet.m_StarGradeMax, ZVMUnitLimitBreakManager.IsMaxLimitBreak(unitData, true));
        }
    }
}
