using System.Numerics;

namespace Veltrane.Client;

// In a crowd the block says only who that is and how he fares. Whoever is about to fall shows among the others.
public sealed partial class UnitGauge
{
    const float FallingRate = 0.3f;
    const float FallingScale = 1.3f;
    const int AboveOthers = 1;
    const float RoleWidth = 22;

    /// <summary>Then the ultimate's button lies on the role's icon, instead of above the bar.</summary>
    const float BriefSkillScale = 0.6f;

    float levelWidth;
    Vector2 skillPlace;
    bool isFalling;

    /// <summary>A frame around the bar.</summary>
    public SceneObject m_FALLING = null!;
    public Image m_FALLING_Image = null!;
    public SortingGroup m_Order = null!;

    public bool IsBrief { get; private set; }

    public void SetBrief(bool isBrief)
    {
        if (IsBrief == isBrief)
        {
            return;
        }

        IsBrief = isBrief;
        m_UNIT_LEVEL_TEXT_Text.Object.SetActive(!isBrief);
        m_UNIT_LEVEL.SizeDelta = m_UNIT_LEVEL.SizeDelta with { X = isBrief ? RoleWidth : levelWidth };
        m_UNIT_SKILL.LocalScale = Vector3.One * (isBrief ? BriefSkillScale : 1);
        if (!m_UNIT_GAGE_PANEL.ActiveSelf)
        {
            PlaceLevel(m_UNIT_LEVEL.SizeDelta.X / 2);
        }
    }

    void PlaceSkill()
    {
        var ofRole = m_UNIT_LEVEL.AnchoredPosition.X - ((Object.SizeDelta.X + RoleWidth) / 2);
        m_UNIT_SKILL.AnchoredPosition = IsBrief ? new Vector2(ofRole, 0) : skillPlace;
    }

    void SetFalling(bool now)
    {
        if (isFalling != now)
        {
            isFalling = now;
            m_FALLING.SetActive(now);
            Object.LocalScale = Vector3.One * (now ? FallingScale : 1);
            m_Order.SortingOrder += now ? AboveOthers : -AboveOthers;
        }
    }
}
