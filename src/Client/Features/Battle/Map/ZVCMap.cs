using System.Numerics;

namespace Veltrane.Client;

/// <summary>The place of a battle: layers that follow the camera, lens flares, and the colour that skills give to all of it.</summary>
public sealed class ZVCMap
{
    readonly MapTint tint = new();
    readonly InvalidLand m_MapInvalidLand = new();

    /// <summary>By the index of the bloom point.</summary>
    readonly Dictionary<int, ZVCASLensFlare> m_dicLensFlare = [];
    readonly Dictionary<ZVMMapLayer, SceneObject> m_dicMapLayer = [];
    ZVMMapTemplet? m_ZVMMapTemplet;
    ZVCAssetInstanceData? m_MapObject;

    static ZVMObjectPool? Pool => ZVCScenManager.GetScenManager()?.GetObjectPool();

    /// <summary>Gives everything back.</summary>
    public void Init()
    {
        m_ZVMMapTemplet = null;
        tint.Release();
        ZVCAssetResourceManager.CloseInstance(m_MapObject);
        m_MapObject = null;
        m_MapInvalidLand.Close();
        foreach (var flare in m_dicLensFlare.Values)
        {
            Pool?.CloseObj(flare);
        }

        m_dicLensFlare.Clear();
        m_dicMapLayer.Clear();
    }

    public void Load(int mapID, bool bAsync)
    {
        Init();
        m_ZVMMapTemplet = ZVMMapManager.GetMapTempletByID(mapID);
        if (m_ZVMMapTemplet is not { } map)
        {
            return;
        }

        m_MapObject = ZVCAssetResourceManager.OpenInstance<Layout>(map.m_MapAssetName, bAsync);
        foreach (var (index, point) in map.m_listBloomPoint.Index())
        {
            if (
                point.m_LensFlareName.m_AssetName.Length > 1
                && Pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASLensFlare, point.m_LensFlareName, bAsync) is ZVCASLensFlare flare
            )
            {
                m_dicLensFlare[index] = flare;
            }
        }

        m_MapInvalidLand.Load(bAsync);
    }

    public void LoadComplete()
    {
        if (m_ZVMMapTemplet is not { } map)
        {
            return;
        }

        if (m_MapObject?.m_Instant is { } place)
        {
            Place(place, map);
        }

        foreach (var (index, flare) in m_dicLensFlare)
        {
            flare.SetPos(map.m_listBloomPoint[index].m_fBloomPointX, map.m_listBloomPoint[index].m_fBloomPointY, -1);
        }

        m_MapInvalidLand.LoadComplete();
    }

    public void Update(float fDeltaTime)
    {
        if (m_ZVMMapTemplet is { } map)
        {
            tint.Update(fDeltaTime);
            UpdateLayer();
            m_MapInvalidLand.Update(map, fDeltaTime);
        }
    }

    /// <param name="fFactor">The share of the lane in which the player may deploy.</param>
    public void SetRespawnValidLandFactor(float fFactor, bool bTracking) => m_MapInvalidLand.SetShare(1 - fFactor, bTracking);

    /// <summary>Shows where the player may not deploy, and lets it fade.</summary>
    /// <param name="fCustomWidth">Above 0, the share that is shown in place of the true one.</param>
    public void SetRespawnValidLandAlpha(float fTrackingTime, float fCustomWidth) => m_MapInvalidLand.Flash(fTrackingTime, fCustomWidth);

    public void FadeColor(float fR, float fG, float fB, float fMapColorKeepTime, float fMapColorReturnTime) =>
        tint.Fade(new Vector3(fR, fG, fB), fMapColorKeepTime, fMapColorReturnTime);

    /// <summary>1 without a fade, 0 when it is black.</summary>
    public float GetMapBright() => tint.Brightness;

    public ZVCASLensFlare? GetLensFlare(int index) => m_dicLensFlare.GetValueOrDefault(index);

    public SpriteRenderer? GetInvalidLandRenderer() => m_MapInvalidLand.Renderer;

    public void SetActiveMap(bool bActive) => m_MapObject?.m_Instant?.SetActive(bActive);

    void Place(SceneObject place, ZVMMapTemplet map)
    {
        place.Show();
        BattleStage.MoveUnder(place, BattleStage.Map);
        place.LocalPosition = new Vector3(map.m_fInitPosX, 0, 0);
        tint.Collect(place);
        foreach (var layer in map.m_listMapLayer)
        {
            if (place.Find(layer.m_LayerName) is { } found)
            {
                found.LocalPosition = Vector3.Zero;
                m_dicMapLayer[layer] = found;
            }
        }
    }

    /// <summary>The more a layer moves with the camera, the further away it seems.</summary>
    void UpdateLayer()
    {
        var cameraX = ZVCCamera.GetPosNowX();
        foreach (var (layer, shown) in m_dicMapLayer)
        {
            shown.LocalPosition = shown.LocalPosition with { X = cameraX * layer.m_fMoveFactor };
        }
    }
}
