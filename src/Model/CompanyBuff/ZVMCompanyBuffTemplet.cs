/*
 * Describes a kind of company buff: its texts, its duration and the effects it gives. LoadFromLua
 * builds one from a table row, first asking whether the row belongs to the current contents
 * version, then reading the fields, then calling LoadEffect for each numbered effect. A row that
 * is skipped or faulty yields null. Loaded templets are found by id through the shared container,
 * and GetExpireDate turns the duration into an end time for a buff that starts.
 */
namespace Veltrane.Model;

/// <summary>An account-wide bonus for some time, with up to five effects.</summary>
public sealed partial class ZVMCompanyBuffTemplet : IZVMTemplet
{
    const int EffectCount = 5;

    public int m_CompanyBuffID;
    public ZVMCompanyBuffSource m_CompanyBuffSource;
    public ZVMCompanyBuffCategory m_CompanyBuffCategory;
    public string m_CompanyBuffIcon = "";
    public string? m_CompanyBuffItemIcon;
    public string m_CompanyBuffTitle = "";
    public string m_CompanyBuffDesc = "";
    public bool m_ShowEventMark = true;

    /// <summary>Minutes.</summary>
    public int m_CompanyBuffTime;

    public List<ZVMCompanyBuffInfo> m_CompanyBuffInfoList = [];

    public int Key => m_CompanyBuffID;

    public static ZVMCompanyBuffTemplet? Find(int key) => ZVMTempletContainer<ZVMCompanyBuffTemplet>.Find(key);

    public static ZVMCompanyBuffTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMCompanyBuffTemplet();
        // The single & reads every field even after one has failed, so a failure further down does
        // not hide the id that the error message prints.
        var complete =
            lua.GetData("m_CompanyBuffID", ref templet.m_CompanyBuffID)
            & lua.GetData("m_CompanyBuffSource", out templet.m_CompanyBuffSource)
            & lua.GetData("m_CompanyBuffCategory", out templet.m_CompanyBuffCategory)
            & lua.GetData("m_CompanyBuffIcon", ref templet.m_CompanyBuffIcon)
            & lua.GetData("m_CompanyBuffTitle", ref templet.m_CompanyBuffTitle)
            & lua.GetData("m_CompanyBuffDesc", ref templet.m_CompanyBuffDesc)
            & lua.GetData("m_CompanyBuffTime", ref templet.m_CompanyBuffTime);
        // These two have defaults and stay out of the sum above, so a row without them still
        // loads.
        lua.GetData("m_CompanyBuffItemIcon", out templet.m_CompanyBuffItemIcon, null);
        lua.GetData("m_ShowEventMark", out templet.m_ShowEventMark, true);
        for (var index = 1; index <= EffectCount; index++)
        {
            // False drops the row at once. An unreadable type merely clears complete, so the loop
            // goes on and the row is refused after it.
            if (!templet.LoadEffect(lua, index, ref complete))
            {
                return null;
            }
        }

        if (complete)
        {
            return templet;
        }

        Log.ErrorAndExit($"[CompanyBuff] loading templet failed, company buff id: {templet.m_CompanyBuffID}");
        return null;
    }

    /// <summary>
    /// Keeps the kind of the date it is given, so a UTC start yields a UTC end.
    /// </summary>
    public DateTime GetExpireDate(DateTime utc) => utc.AddMinutes(m_CompanyBuffTime);

    /// <summary>False when the effect makes the whole row useless. An effect that is not used is written as NONE.</summary>
    bool LoadEffect(ZVMLua lua, int index, ref bool complete)
    {
        if (!lua.GetData($"m_CompanyBuffType{index}", out ZVMConst.Buff.BuffType type))
        {
            complete = false;
            Log.ErrorAndExit($"company buff type is invalid, id: {m_CompanyBuffID}, index: {index}");
        }

        // An unused slot is no error, and the slots after it are still read.
        if (type == ZVMConst.Buff.BuffType.NONE)
        {
            return true;
        }

        // A ratio of 0 would be an effect that does nothing, so it is refused just like a missing
        // one.
        if (!lua.GetData($"m_CompanyBuffRatio{index}", out int ratio, 0) || ratio == 0)
        {
            Log.ErrorAndExit($"company buff ratio is invalid, id: {m_CompanyBuffID}, index: {index}");
            return false;
        }

        // The slot number is not kept: with slots 1 and 3 in use the list has two entries, at
        // positions 0 and 1.
        m_CompanyBuffInfoList.Add(new() { m_CompanyBuffType = type, m_CompanyBuffRatio = ratio });
        return true;
    }
}
