/*
 * Changes how the figure looks and measures the area it covers. Skins and materials go to the main
 * graphic and the background graphic alike. An effect material is a pooled copy held in m_matTemp
 * until the next effect or Unload, while the default materials are those that LoadComplete found
 * on the graphics. The measured rectangle is kept until InvalidateWorldRect is called.
 */
using System.Globalization;
using System.Numerics;

namespace Veltrane.Client;

// Skins, materials and what the figure covers.
public sealed partial class ZVCASUISpineIllust
{
    const string DEFAULT_SKIN_NAME = "default";
    const string UNITONLY_SKIN_NAME = "ONLY_UNIT";

    ZVCASMaterial? m_matTemp;
    Material? m_matDefault;
    Material? m_matDefaultBG;
    /// <summary>
    /// True once the graphic's rectangle has been fitted to the mesh; GetWorldRect then skips the
    /// fitting.
    /// </summary>
    bool m_bRectCalculated;

    public void SetMaterial(Material? mat)
    {
        m_SpineIllustInstant_SkeletonGraphic?.Material = mat;
        m_SpineIllustBG?.Material = mat;
    }

    public override void SetDefaultMaterial()
    {
        m_SpineIllustInstant_SkeletonGraphic?.Material = m_matDefault;
        m_SpineIllustBG?.Material = m_matDefaultBG;
    }

    public override void SetEffectMaterial(ZVCUICharacterView.EffectType effect)
    {
        // Lets go of the previous effect's copy before it opens the new one.
        m_matTemp = MakeEffectMaterial(effect);
        // An effect without a material of its own ends here as well, with the warning and the
        // default look.
        if (m_matTemp?.m_Material is { } material)
        {
            SetMaterial(material);
            return;
        }

        Log.Warn("EffectMaterial Load Failed!");
        SetDefaultMaterial();
    }

    public override void SetIllustBackgroundEnable(bool bValue)
    {
        // A graphic that lacks the wanted skin keeps its present one, so a figure without
        // ONLY_UNIT goes on showing its background.
        SetSkin(bValue ? DEFAULT_SKIN_NAME : UNITONLY_SKIN_NAME);
        m_SpineIllustInstant_SkeletonGraphic?.GetComponent<ZVC_FX_SPINE_ILLUST>()?.EnableExceptionalVfx(bValue);
    }

    public override void SetSkin(string skinName)
    {
        SetSkin(m_SpineIllustInstant_SkeletonGraphic, skinName);
        SetSkin(m_SpineIllustBG, skinName);
    }

    /// <summary>
    /// One of the two graphics is enough, since SetSkin passes over the one that lacks the skin.
    /// </summary>
    public override bool HasSkin(string skinName) => Data?.HasSkin(skinName) == true || m_SpineIllustBG?.Data?.HasSkin(skinName) == true;

    public override bool HasOwnBackdrop => HasSkin(UNITONLY_SKIN_NAME);

    public override int GetSkinOptionCount()
    {
        var count = 0;
        // Counts upwards from SKIN_1 and stops at the first gap: SKIN_1, SKIN_2 and SKIN_4 make 2.
        while (HasSkin(OptionName(count)))
        {
            count++;
        }

        return count;
    }

    /// <param name="index">From 0.</param>
    public override void SetSkinOption(int index) => SetSkin(OptionName(index));

    /// <summary>The graphic's rectangle takes the figure's size; the figure stays where it is.</summary>
    public override Rect GetWorldRect()
    {
        if (m_SpineIllustInstant_SkeletonGraphic is not { } graphic)
        {
            return Instance?.GetWorldRect() ?? default;
        }

        // An empty mesh is not measured: its size would be a divisor below. The flag stays false,
        // so the next call tries again.
        if (!m_bRectCalculated && graphic.MeshRect is { IsEmpty: false } mesh)
        {
            m_bRectCalculated = true;
            // Remembered before size and pivot change, and put back afterwards with a depth of 0.
            var place = graphic.Object.LocalPosition;
            graphic.Object.SetSize(mesh.Size);
            // The pivot moves to where the skeleton's origin lies within the mesh. A mesh of 200
            // by 400 with its centre at (50, 100) gives 0.5 - 0.25 on both axes, so (0.25, 0.25).
            graphic.Object.Pivot = new Vector2(0.5f) - (mesh.Center / mesh.Size);
            graphic.Object.LocalPosition = place with { Z = 0 };
        }

        return graphic.Object.GetWorldRect();
    }

    public override void InvalidateWorldRect() => m_bRectCalculated = false;

    /// <summary>
    /// Options count from 0 and skin names from 1: index 0 is SKIN_1.
    /// </summary>
    static string OptionName(int index) => string.Create(CultureInfo.InvariantCulture, $"SKIN_{index + 1}");

    static void SetSkin(SkeletonGraphic? graphic, string skinName)
    {
        if (graphic is { Skeleton: { } skeleton } && skeleton.Data.HasSkin(skinName))
        {
            skeleton.SetSkin(skinName);
            // Shows the new skin at once, even if the animation is paused.
            graphic.Step(0);
        }
    }

    /// <summary>Not given back to the pool: the next effect takes a fresh one.</summary>
    void UnloadEffectMaterial()
    {
        m_matTemp?.Unload();
        m_matTemp = null;
    }

    ZVCASMaterial? MakeEffectMaterial(ZVCUICharacterView.EffectType effect)
    {
        UnloadEffectMaterial();
        // Hologram, HologramClose and Gray share one material. An effect not listed gets an empty
        // name, for which the pool is not asked.
        var (bundle, name) = effect switch
        {
            ZVCUICharacterView.EffectType.Hologram or ZVCUICharacterView.EffectType.HologramClose or ZVCUICharacterView.EffectType.Gray => (
                "ab_material",
                "MAT_ZVC_SPINE_GRAYSCALE"
            ),
            ZVCUICharacterView.EffectType.VersusMaskL => ("ab_material", "MAT_ZVC_SPINE_VERSUS_MASK_L"),
            ZVCUICharacterView.EffectType.VersusMaskR => ("ab_material", "MAT_ZVC_SPINE_VERSUS_MASK_R"),
            ZVCUICharacterView.EffectType.TwopassTransparency => ("shaders", "SkeletonGraphic2Pass"),
            _ => ("", ""),
        };
        return name.Length == 0
            ? null
            : ZVCScenManager.GetScenManager()?.GetObjectPool()?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASMaterial, bundle, name)
                as ZVCASMaterial;
    }
}
