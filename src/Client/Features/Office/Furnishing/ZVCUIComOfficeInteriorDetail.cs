namespace Veltrane.Client;

/// <summary>A strip of signs for what furniture can do: be used, move, sound, shine, play music.</summary>
public sealed class ZVCUIComOfficeInteriorDetail : Component
{
    public SceneObject m_objInteraction = null!;
    public SceneObject m_objAnimation = null!;
    public SceneObject m_objSound = null!;
    public SceneObject m_objEffect = null!;
    public SceneObject m_objBGM = null!;

    /// <summary>Dots between the signs: each is shown if there is a sign to its left.</summary>
    public SceneObject m_objAnimationDot = null!;
    public SceneObject m_objSoundDot = null!;
    public SceneObject m_objEffectDot = null!;
    public SceneObject m_objBGMDot = null!;

    public void SetData(int itemID) => SetData(ZVMItemMiscTemplet.FindInterior(itemID));

    public void SetData(ZVMItemMiscTemplet? templet) =>
        SetData(templet is { m_ItemMiscType: ZVM_ITEM_MISC_TYPE.IMT_INTERIOR } ? ZVMItemMiscTemplet.FindInterior(templet.Key) : null);

    /// <summary>One piece. It may well do nothing, and the strip is empty then.</summary>
    public void SetData(ZVMOfficeInteriorTemplet? templet)
    {
        Object.SetActive(templet is not null);
        Show(templet is null ? [] : [templet]);
    }

    public void SetData(IEnumerable<int> lstID) => SetData(lstID.Select(ZVMItemMiscTemplet.FindInterior));

    /// <summary>Shows what any of the pieces can do.</summary>
    public void SetData(IEnumerable<ZVMOfficeInteriorTemplet?> lstTemplet) =>
        Object.SetActive(Show([.. lstTemplet.OfType<ZVMOfficeInteriorTemplet>()]));

    /// <returns>Whether there is any sign.</returns>
    bool Show(List<ZVMOfficeInteriorTemplet> pieces)
    {
        (SceneObject Sign, SceneObject? Dot, bool Holds)[] signs =
        [
            (m_objInteraction, null, pieces.Exists(static piece => piece.HasInteraction)),
            (m_objAnimation, m_objAnimationDot, pieces.Exists(static piece => piece.Animation)),
            (m_objSound, m_objSoundDot, pieces.Exists(static piece => piece.HasSound)),
            (m_objEffect, m_objEffectDot, pieces.Exists(static piece => piece.Effect)),
            (m_objBGM, m_objBGMDot, pieces.Exists(static piece => piece.HasBGM)),
        ];
        var hasAny = false;
        foreach (var (sign, dot, holds) in signs)
        {
            sign.SetActive(holds);
            dot?.SetActive(holds && hasAny);
            hasAny |= holds;
        }

        return hasAny;
    }
}
