/*
 * Loads the map templets and finds them by number or string ID. The templets live in the shared
 * container, while a list beside it keeps the IDs of maps for battles between players, so that a
 * random one can be drawn. LoadFromLUA fills both and Drop empties both; lookups need a load
 * first.
 */
namespace Veltrane.Model;

public static class ZVMMapManager
{
    static readonly List<int> m_listPVPMap = [];

    /// <summary>False, after an error line, without a map for battles between players.</summary>
    public static bool LoadFromLUA(string fileName, bool bReload)
    {
        if (bReload)
        {
            Drop();
        }

        ZVMTempletContainer<ZVMMapTemplet>.Load(
            "AB_SCRIPT",
            fileName,
            "m_listZVMMapTemplet",
            ZVMMapTemplet.LoadFromLUA,
            map => map.m_MapStrID
        );
        // Rebuilt from the whole container, so a second load without bReload does not list an ID
        // twice.
        m_listPVPMap.Clear();
        m_listPVPMap.AddRange(ZVMTempletContainer<ZVMMapTemplet>.Values.Where(map => map.m_bUsePVP).Select(map => map.m_MapID));
        if (m_listPVPMap.Count > 0)
        {
            return true;
        }

        Log.ErrorAndExit("Invalid PvpMapTemplet.");
        return false;
    }

    public static ZVMMapTemplet? GetMapTempletByID(int mapID) => ZVMTempletContainer<ZVMMapTemplet>.Find(mapID);

    public static ZVMMapTemplet? GetMapTempletByStrID(string mapStrID) => ZVMTempletContainer<ZVMMapTemplet>.Find(mapStrID);

    public static List<string> GetTotalMapStrID() => [.. ZVMTempletContainer<ZVMMapTemplet>.Values.Select(map => map.m_MapStrID)];

    /// <summary>0 when no map is made for battles between players.</summary>
    public static int GetPVPRandomMap() => m_listPVPMap.Count == 0 ? 0 : m_listPVPMap[ZVMRandom.Range(0, m_listPVPMap.Count)];

    public static void Drop()
    {
        ZVMTempletContainer<ZVMMapTemplet>.Drop();
        // Cleared along with the container, or GetPVPRandomMap could return the ID of a dropped
        // map.
        m_listPVPMap.Clear();
    }
}
