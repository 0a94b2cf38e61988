/*
 * Holds the collection's own data about a unit and links it with the unit's base templet.
 * LoadFromLUA fills a record from a row, and Join later connects the two records in both
 * directions. Until then UnitTemplet is null, and EnableValues, which filters by it, leaves the
 * entry out.
 */
namespace Veltrane.Model;

/// <summary>A unit's entry in the collection.</summary>
public sealed partial class ZVMCollectionUnitTemplet : IZVMTemplet
{
    public int Idx;
    public int m_UnitID;
    public string m_UnitStrID = "";
    public ZVM_UNIT_TYPE m_ZVM_UNIT_TYPE;
    public string m_UnitIntro = "";

    /// <summary>Cutscene that begins the unit's own story.</summary>
    public string? m_CutsceneLifetime_Start;

    public string? m_CutsceneLifetime_End;
    public string? m_CutsceneLifetime_BG;

    /// <summary>Left out of the lists and counts.</summary>
    public bool m_bExclude;

    public int Key => m_UnitID;

    /// <summary>Null before the join, and for a unit that does not exist.</summary>
    public ZVMUnitTempletBase? UnitTemplet { get; private set; }

    /// <summary>
    /// Includes entries marked m_bExclude and units whose tags are closed; callers must filter for
    /// themselves.
    /// </summary>
    public static IReadOnlyCollection<ZVMCollectionUnitTemplet> Values => ZVMTempletContainer<ZVMCollectionUnitTemplet>.Values;

    /// <summary>The units that the current open tags release.</summary>
    public static IEnumerable<ZVMCollectionUnitTemplet> EnableValues =>
        Values.Where(templet => templet.UnitTemplet is { CollectionEnableByTag: true });

    public static ZVMCollectionUnitTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMCollectionUnitTemplet();
        // These results are ignored because the columns are optional: a missing cutscene is left
        // null, and a missing m_bExclude does not reject the row.
        lua.GetData("m_CutsceneLifetime_Start", out templet.m_CutsceneLifetime_Start, null);
        lua.GetData("m_CutsceneLifetime_End", out templet.m_CutsceneLifetime_End, null);
        lua.GetData("m_CutsceneLifetime_BG", out templet.m_CutsceneLifetime_BG, null);
        lua.GetData("m_bExclude", ref templet.m_bExclude);
        // These columns are required. The single & reads them all, and one that is missing makes
        // the row null.
        var complete =
            lua.GetData("Idx", ref templet.Idx)
            & lua.GetData("m_UnitID", ref templet.m_UnitID)
            & lua.GetData("m_UnitStrID", ref templet.m_UnitStrID)
            & lua.GetData("m_ZVM_UNIT_TYPE", out templet.m_ZVM_UNIT_TYPE)
            & lua.GetData("m_UnitIntro", ref templet.m_UnitIntro);
        return complete ? templet : null;
    }

    /// <summary>
    /// Needs the unit base templets to be loaded already, since it looks the unit up by id.
    /// </summary>
    public void Join()
    {
        UnitTemplet = ZVMUnitTempletBase.Find(m_UnitID);
        if (UnitTemplet is null)
        {
            Log.ErrorAndExit($"[CollectionUnitTemplet] invalid unitId:{m_UnitID}");
        }
        else
        {
            // The back link lets code that starts from the unit reach its entry. If two entries
            // named the same unit, the one joined last would hold it.
            UnitTemplet.CollectionUnitTemplet = this;
        }
    }
}
