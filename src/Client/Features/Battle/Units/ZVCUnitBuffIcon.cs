namespace Veltrane.Client;

/// <summary>One buff in a unit's gauge. A shade grows over it while its time runs out.</summary>
public sealed class ZVCUnitBuffIcon : Component
{
    int m_GageBuffID;
    int m_OverlapCount = -1;

    public Image m_UNIT_BUFF_Image = null!;
    public Image m_UNIT_BUFF_COOL_Image = null!;

    /// <summary>Marks a buff that neither runs out nor can be dispelled.</summary>
    public SceneObject m_UNIT_BUFF_OUTLINE = null!;
    public Label m_UNIT_BUFF_TEXT_OVERLAP_Text = null!;

    /// <param name="fLifeTimeRate">The share of its time that is left.</param>
    public void GageSetBuffIconActive(bool bActive, ZVMBuffData? cZVMBuffData, float fLifeTimeRate)
    {
        if (!bActive || cZVMBuffData is not { m_ZVMBuffTemplet: { m_bShowBuffIcon: true } templet, m_BuffSyncData: var sync })
        {
            Object.Hide();
            return;
        }

        Object.Show();
        m_UNIT_BUFF_OUTLINE.SetActive(templet.m_bInfinity || templet.m_bNotDispel);
        m_UNIT_BUFF_COOL_Image.FillAmount = 1 - fLifeTimeRate;
        if (templet.m_BuffID != m_GageBuffID && templet.m_IconName.Length > 1)
        {
            m_UNIT_BUFF_Image.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(UnitGauge.SpriteBundle, templet.m_IconName);
        }

        m_GageBuffID = templet.m_BuffID;

        // A buff that grows with the units around it has the level 1 while its holder is alone.
        ShowCount(
            templet.m_RangeOverlap ? sync.m_BuffStatLevel - 1
            : sync.m_OverlapCount > 1 ? sync.m_OverlapCount
            : -1
        );
    }

    /// <summary>Below 0: none.</summary>
    void ShowCount(int count)
    {
        m_UNIT_BUFF_TEXT_OVERLAP_Text.Object.SetActive(count >= 0);
        if (count >= 0 && count != m_OverlapCount)
        {
            m_OverlapCount = count;
            m_UNIT_BUFF_TEXT_OVERLAP_Text.Text = $"{count}";
        }
    }
}
