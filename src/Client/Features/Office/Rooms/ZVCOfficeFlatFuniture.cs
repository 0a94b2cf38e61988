namespace Veltrane.Client;

/// <summary>A picture spread over its cells: rugs, and what floors and walls are laid with.</summary>
public sealed class ZVCOfficeFlatFuniture : ZVCOfficeFuniture
{
    public override void SetData(ZVMOfficeInteriorTemplet templet, float tileSize)
    {
        base.SetData(templet, tileSize);
        m_eFunitureType = templet.Target;
        m_imgFuniture?.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            ZVMAssetName.ParseBundleName(templet.PrefabName, templet.PrefabName)
        );
        m_imgFuniture?.Type = ImageType.Tiled;
    }

    /// <summary>The picture lies in the footprint and turns with it.</summary>
    public override void SetInvert(bool bInvert, bool bEditMode = false)
    {
        m_bInvert = bInvert;
        TurnFootprint(bInvert, bEditMode);
    }
}
