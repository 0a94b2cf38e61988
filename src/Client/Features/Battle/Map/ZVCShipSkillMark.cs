/*
 * Keeps two marks under the battle's map, one for the centre and one for the land. Init opens them
 * if needed and hides both; SetPos moves them together, while SetScale changes the land mark
 * alone. Until Init has opened them, the other calls do nothing.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows on the ground where the ship's skill is aimed, and how far it reaches.</summary>
public sealed class ZVCShipSkillMark
{
    const string Bundle = "AB_FX_UI_SHIP_SKILL_TARGET";

    ZVCAssetInstanceData? m_ZVM_SHIP_SKILL_MARK;
    ZVCAssetInstanceData? m_ZVM_SHIP_SKILL_MARK_LAND;

    SceneObject? Center => m_ZVM_SHIP_SKILL_MARK?.m_Instant;

    SceneObject? Land => m_ZVM_SHIP_SKILL_MARK_LAND?.m_Instant;

    public void Init()
    {
        // A centre that is missing or destroyed is opened again, while one that still lives is
        // reused, so Init can be called repeatedly.
        if (Center is not { IsDestroyed: false } && BattleStage.Map is { } map)
        {
            m_ZVM_SHIP_SKILL_MARK = ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, "AB_FX_UI_SHIP_SKILL_TARGET_CENTER", parent: map);
            m_ZVM_SHIP_SKILL_MARK_LAND = ZVCAssetResourceManager.OpenInstance<Layout>(
                Bundle,
                "AB_FX_UI_SHIP_SKILL_TARGET_LAND",
                parent: map
            );
        }

        SetShow(false);
    }

    public void SetShow(bool bShow)
    {
        Center?.SetActive(bShow);
        Land?.SetActive(bShow);
    }

    public void SetPos(float fX, float fZ)
    {
        // The ground's fZ goes into the local Y; the local Z stays as it was.
        Center?.LocalPosition = new Vector3(fX, fZ, Center.LocalPosition.Z);
        Land?.LocalPosition = new Vector3(fX, fZ, Land.LocalPosition.Z);
    }

    public void SetScale(float fX, float fY) => Land?.LocalScale = new Vector3(fX, fY, 1);
}
