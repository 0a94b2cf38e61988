/*
 * Draws a band from the map's far X edge inwards over the ground that is closed to the player.
 * Load opens the asset, LoadComplete puts it under the map and hides it, and Update then sizes,
 * places and fades it. Two tracked values drive it, a share of the map's width and an alpha, and
 * the band is active only while the alpha is above 0.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The band at the far end of the lane on which the player may not deploy. It shows only for a moment.</summary>
sealed class InvalidLand
{
    const string Asset = "AB_MAP_RESPAWN_INVALID_LAND";
    const float FirstShare = 0.6f;
    const float ChangeSeconds = 2;

    /// <summary>The layout is scaled by 100, as pictures of the world are.</summary>
    const float SpriteUnits = 0.01f;

    readonly ZVMTrackingFloat m_MapInvalidLandWidth = new();
    readonly ZVMTrackingFloat m_MapInvalidLandAlpha = new();
    ZVCAssetInstanceData? instance;
    /// <summary>
    /// Above 0 it is used in place of the tracked share, until the alpha has run out.
    /// </summary>
    float m_fCustomWidth;

    public SpriteRenderer? Renderer { get; private set; }

    public void Load(bool bAsync) => instance = ZVCAssetResourceManager.OpenInstance<Layout>(Asset, Asset, bAsync);

    public void LoadComplete()
    {
        m_MapInvalidLandWidth.SetNowValue(FirstShare);
        if (instance?.m_Instant is { } band)
        {
            Renderer = band.GetComponentBelow<SpriteRenderer>(withInactive: true);
            BattleStage.MoveUnder(band, BattleStage.Map);
            band.LocalPosition = Vector3.Zero;
            band.Hide();
        }
    }

    public void Close()
    {
        ZVCAssetResourceManager.CloseInstance(instance);
        (instance, Renderer, m_fCustomWidth) = (null, null, 0);
        m_MapInvalidLandWidth.SetNowValue(0);
        m_MapInvalidLandAlpha.SetNowValue(0);
    }

    /// <summary>
    /// An eased change also makes the band show, since Update flashes it while the share is moving.
    /// A change made at once shows nothing by itself.
    /// </summary>
    public void SetShare(float share, bool isEased)
    {
        if (isEased)
        {
            m_MapInvalidLandWidth.SetTracking(share, ChangeSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
        else
        {
            m_MapInvalidLandWidth.SetNowValue(share);
        }
    }

    public void Flash(float fadeSeconds, float customShare)
    {
        m_MapInvalidLandAlpha.SetNowValue(1);
        m_MapInvalidLandAlpha.SetTracking(0, fadeSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_fCustomWidth = customShare;
    }

    public void Update(ZVMMapTemplet map, float seconds)
    {
        m_MapInvalidLandWidth.Update(seconds);
        // While the share moves, the flash starts anew on each update, so the fade only gets under
        // way once the change has ended. The 0 drops a custom share, so that the true one is seen
        // moving.
        if (m_MapInvalidLandWidth.IsTracking())
        {
            Flash(ChangeSeconds, 0);
        }

        m_MapInvalidLandAlpha.Update(seconds);
        var alpha = m_MapInvalidLandAlpha.GetNowValue();
        instance?.m_Instant?.SetActive(alpha > 0);
        if (alpha <= 0)
        {
            m_fCustomWidth = 0;
        }
        else if (Renderer is { } band)
        {
            var share = m_fCustomWidth > 0 ? m_fCustomWidth : m_MapInvalidLandWidth.GetNowValue();
            var (width, depth) = (share * (map.m_fMaxX - map.m_fMinX), map.m_fMaxZ - map.m_fMinZ);
            band.Size = new Vector2(width, depth) * SpriteUnits;
            // The centre lies half the width in from the far edge. With X from -1000 to 1000 and a
            // share of 0.6, the width is 1200 and the centre is at 400, so the band covers -200 to
            // 1000.
            band.Object.LocalPosition = new Vector3(map.m_fMaxX - width / 2, map.m_fMinZ + depth / 2, band.Object.LocalPosition.Z);
            band.Color = band.Color with { A = alpha };
        }
    }
}
