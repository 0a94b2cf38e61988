/*
 * Holds the settings of one crafting tab and reads them from a Lua table. LoadFromLUA fills the
 * fields and then has CheckValidation compare the sort and filter keys with those that
 * ZVCMoldSortSystem knows. Problems in the required fields or the keys are reported through
 * Log.ErrorAndExit.
 */
namespace Veltrane.Client;

/// <summary>One tab of the crafting screen, with the orders and filters that it offers.</summary>
public sealed class ZVCRandomMoldTabTemplet : IZVMTemplet
{
    public int index;
    public int m_TabOrder;
    public ZVM_CRAFT_TAB_TYPE m_MoldTabID;
    public string m_MoldTabName = "";
    public string m_MoldTabIconName = "";
    public List<string> m_MoldTab_Filter = [];
    public List<string> m_MoldTab_Sort = [];
    public string? m_OpenTag;

    public int Key => index;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVCRandomMoldTabTemplet LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVCRandomMoldTabTemplet { m_OpenTag = cZVMLua.GetString("m_OpenTag", null) };
        // The single & evaluates every call even after one has failed, so the fields that can be
        // read are still filled in. With && the first failure would skip the rest.
        var complete =
            cZVMLua.GetData("IDX", ref templet.index)
            & cZVMLua.GetData("m_TabOrder", ref templet.m_TabOrder)
            & cZVMLua.GetData("m_MoldTabID", out templet.m_MoldTabID)
            & cZVMLua.GetData("m_MoldTabName", ref templet.m_MoldTabName)
            & cZVMLua.GetData("m_MoldTabIconName", ref templet.m_MoldTabIconName);
        if (!complete)
        {
            Log.ErrorAndExit($"ZVCRandomMoldTabTemplet 정보를 읽어오지 못하였습니다. index : {templet.index}");
        }

        // The results of these two reads are ignored, so a missing list isn't reported here.
        cZVMLua.GetData("m_MoldTab_Filter", templet.m_MoldTab_Filter);
        cZVMLua.GetData("m_MoldTab_Sort", templet.m_MoldTab_Sort);
        templet.CheckValidation();
        return templet;
    }

    /// <summary>
    /// An empty list passes, but ZVCUIForgeCraftMold.OnSelectTab refuses to show a tab that has no
    /// sort key.
    /// </summary>
    public void CheckValidation()
    {
        // The place in the message counts from 0, so the second key of the list is reported as 1.
        foreach (var (place, name) in m_MoldTab_Sort.Index())
        {
            if (!ZVCMoldSortSystem.MoldSortData.ContainsKey(name))
            {
                Log.ErrorAndExit($"[ZVCRandomMoldTabTemplet] Mold Sorting 정보가 없습니다. sortCnt : {place}, sort name : {name}");
            }
        }

        foreach (var (place, name) in m_MoldTab_Filter.Index())
        {
            if (!ZVCMoldSortSystem.MoldFilterData.Contains(name))
            {
                Log.ErrorAndExit($"[ZVCRandomMoldTabTemplet] Mold Filter 정보가 없습니다. filterCnt : {place}, sort name : {name}");
            }
        }
    }
}
