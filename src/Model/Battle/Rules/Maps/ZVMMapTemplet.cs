/*
 * Holds a map's bounds, camera limits, music and picture layers as read from its table.
 * LoadFromLUA builds one, and Validate reports bounds that the position methods cannot work with.
 */
namespace Veltrane.Model;

/// <summary>The field of a battle. Team A's end is at the small x.</summary>
[TableRecord]
public sealed partial class ZVMMapTemplet : IZVMTemplet
{
    public int m_MapID;
    public string m_MapStrID = "";

    [NotRead]
    public ZVMAssetName m_MapAssetName = new();

    public bool m_bUsePVP;
    public string m_MusicName = "";
    public string m_PVPMusicName = "BATTLE_NORMAL_01";
    public string m_AmbientName = "";
    public float m_fInitPosX;
    public float m_fCamMinX;
    public float m_fCamMaxX;
    public float m_fCamMinY;
    public float m_fCamMaxY;
    public float m_fCamSize = 500;
    public float m_fCamSizeMax = 512;
    public float m_fMinX;
    public float m_fMaxX;
    public float m_fMinZ;
    public float m_fMaxZ;
    public List<ZVMBloomPoint> m_listBloomPoint = [];
    public List<ZVMMapLayer> m_listMapLayer = [];

    public int Key => m_MapID;

    public static ZVMMapTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var map = new ZVMMapTemplet();
        map.LoadFields(cZVMLua);
        // Comes after LoadFields because the fallback needs m_MapStrID: a map without an asset
        // name uses its string ID for both parts.
        if (!map.m_MapAssetName.LoadFromLua(cZVMLua, nameof(m_MapAssetName)))
        {
            map.m_MapAssetName = new(map.m_MapStrID, map.m_MapStrID);
        }

        return cZVMLua.Named(map);
    }

    public void Validate()
    {
        // Equal ends are reported too, so a map that sets neither is caught, as 0 <= 0. Shares of
        // the map are measured against this width.
        if (m_fMaxX <= m_fMinX)
        {
            ZVMTempletError.Add($"[Map:{m_MapStrID}] m_fMaxX must be above m_fMinX");
        }
    }
}
