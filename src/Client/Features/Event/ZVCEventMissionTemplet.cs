/*
 * Says which mission tabs an event's page shows, which of them is special, and where its shop
 * shortcut leads. LoadFromLua fills the container row by row through LoadFromLUA; Find only looks
 * there and loads nothing, so loading has to come first. Validate compares the rows with the
 * mission tabs, which must be loaded by then.
 */
namespace Veltrane.Client;

/// <summary>What an event's page of missions shows.</summary>
public sealed class ZVCEventMissionTemplet : IZVMTemplet
{
    public const string NoShopTab = "TAB_NONE";

    public int m_EventID;
    public string m_ShortCutShopTabID = NoShopTab;
    public int m_ShortCutShopIndex;
    public int m_SpecialMissionTab;
    public List<int> m_lstMissionTab = [];

    public int Key => m_EventID;

    public static ZVCEventMissionTemplet? Find(int key) => ZVMTempletContainer<ZVCEventMissionTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCEventMissionTemplet>.Load("AB_SCRIPT", "LUA_EVENT_MISSION_TEMPLET", "EVENT_MISSION_TEMPLET", LoadFromLUA);

    public static ZVCEventMissionTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCEventMissionTemplet();
        // These three columns are optional and fall back to the given defaults; the two below are
        // required.
        lua.GetData("m_ShortCutShopTabID", out templet.m_ShortCutShopTabID, NoShopTab);
        lua.GetData("m_ShortCutShopIndex", out templet.m_ShortCutShopIndex, 0);
        lua.GetData("m_SpecialMissionTab", out templet.m_SpecialMissionTab, 0);
        // The single & reads both columns even if the first fails, and binds tighter than &&, so
        // the count is looked at only when both were read. A row with an ID but an empty list
        // gives null.
        return
            lua.GetData("m_EventID", ref templet.m_EventID) & lua.GetDataList("m_UseMissionTab", out templet.m_lstMissionTab)
            && templet.m_lstMissionTab.Count > 0
            ? templet
            : null;
    }

    public void Validate()
    {
        foreach (var tabID in m_lstMissionTab)
        {
            // Errors are only logged; the row and its tab ID stay in use.
            if (ZVMMissionManager.GetMissionTabTemplet(tabID) is not { } tab)
            {
                Log.Error($"Event {m_EventID} : MissionTab {tabID} does not Exist!");
            }
            else if (tab.m_MissionType != ZVM_MISSION_TYPE.EVENT)
            {
                Log.Error($"Event {m_EventID} : MissionTab {tabID} is not a EVENT tab!");
            }
        }
    }
}
