/*
 * Reads one stage of the story collection from a table row, keyed by stage id. A row outside the
 * current contents version, or one lacking a required column, gives null instead of a half-filled
 * record.
 */
namespace Veltrane.Model;

/// <summary>A stage whose cutscenes the collection plays again, and what opens them.</summary>
public sealed partial class ZVMCollectionStoryTemplet : IZVMTemplet
{
    public int m_StageID;
    public List<(STAGE_UNLOCK_REQ_TYPE Type, int Value)> m_UnlockReqList = [];
    public EPISODE_CATEGORY m_EPCategory;
    public int m_EpisodeID;
    public int m_ActID;

    public int Key => m_StageID;

    public static ZVMCollectionStoryTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMCollectionStoryTemplet();
        var complete = templet.LoadRequirement(lua, "m_UnlockReqType", "m_UnlockReqValue");
        // The result is dropped on purpose of the rule that only the first requirement is
        // mandatory; a row without a second one still loads.
        templet.LoadRequirement(lua, "m_UnlockReqType_2", "m_UnlockReqValue_2");
        complete &=
            lua.GetData("m_StageID", ref templet.m_StageID)
            & lua.GetData("m_EPCategory", out templet.m_EPCategory)
            & lua.GetData("m_EpisodeID", ref templet.m_EpisodeID)
            & lua.GetData("m_actID", ref templet.m_ActID);
        return complete ? templet : null;
    }

    /// <summary>
    /// Uses &amp; rather than &amp;&amp; so that both columns are read and both variables assigned.
    /// A requirement enters the list only as a complete pair.
    /// </summary>
    bool LoadRequirement(ZVMLua lua, string typeKey, string valueKey)
    {
        if (!(lua.GetData(typeKey, out STAGE_UNLOCK_REQ_TYPE type) & lua.GetData(valueKey, out int value, 0)))
        {
            return false;
        }

        m_UnlockReqList.Add((type, value));
        return true;
    }
}
