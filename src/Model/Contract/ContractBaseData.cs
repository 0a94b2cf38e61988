/*
 * Reads the tab rows that supply the shared part of a contract: texts, order, opening condition
 * and interval. LoadFromLua builds a row, or gives null when the contents version rules it out.
 * The contract tables are read afterwards and fetch their tab row by id through Of, so the tab
 * container has to be filled first. The interval is resolved separately, by name, in
 * JoinIntervalTemplet.
 */
namespace Veltrane.Model;

/// <summary>A row of the tab table: how one contract, of either kind, is shown and when it runs.</summary>
public sealed class ContractBaseData : IZVMTempletEx
{
    public string m_OpenTag = "";
    public bool m_bEnabled;
    public bool m_bPickUp;
    public int m_Order;
    public string m_ContractStrID = "";
    public string m_ContractName = "";
    public string m_ContractDesc = "";
    public string m_MainBannerFileName = "";
    /// <summary>
    /// Only the name of the interval; EventIntervalTemplet stays at its placeholder until
    /// JoinIntervalTemplet looks this up.
    /// </summary>
    public string intervalId = "";
    public int m_ContractCategory;
    public string m_Image = "";
    public int m_Priority;
    public string m_ContractBannerName = "";
    public string m_ContractBannerDesc = "";
    public CONTRACT_CONDITION m_OpenCond;

    /// <summary>The id of a contract, a warfare or a stage, by the condition.</summary>
    public int m_OpenCondValue;

    /// <summary>Its tries do not count for missions.</summary>
    public bool m_MissionCountIgnore;

    public int Key { get; init; }

    /// <summary>Always open until the server has told its intervals.</summary>
    public ZVMIntervalTemplet EventIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public static ContractBaseData? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // Collects the success of the required columns. The columns in the initializer below are
        // not tracked here, so a missing one does not count as an error.
        var complete = lua.GetData("m_ContractID", out int id, -1);
        var row = new ContractBaseData
        {
            Key = id,
            m_OpenTag = lua.GetText("m_OpenTag"),
            m_ContractDesc = lua.GetText("m_ContractDesc"),
            m_Image = lua.GetText("m_Image"),
            m_Priority = lua.GetInt32("m_Priority", 0),
            m_ContractBannerName = lua.GetText("m_ContractBannerName"),
            m_ContractBannerDesc = lua.GetText("m_ContractBannerDesc"),
            m_OpenCond = lua.GetEnum("m_OpenCond", CONTRACT_CONDITION.NONE),
            m_OpenCondValue = lua.GetInt32("m_OpenCondValue", 0),
            m_MissionCountIgnore = lua.GetBoolean("m_MissionCountIgnore", false),
        };
        // The single & reads every column even after one has failed; with && a missing m_bEnabled
        // would leave all the later fields at their defaults. The targets are fields because a
        // property cannot be passed by ref.
        complete &=
            lua.GetData("m_bEnabled", ref row.m_bEnabled)
            & lua.GetData("m_bPickUp", ref row.m_bPickUp)
            & lua.GetData("m_Order", ref row.m_Order)
            & lua.GetData("m_ContractStrID", ref row.m_ContractStrID)
            & lua.GetData("m_ContractName", ref row.m_ContractName)
            & lua.GetData("m_MainBannerFileName", ref row.m_MainBannerFileName)
            & lua.GetData("m_DateStrID", ref row.intervalId)
            & lua.GetData("m_ContractCategory", ref row.m_ContractCategory);
        // The result of Expect is not used: once it returns, an incomplete row is handed on with
        // defaults in the missing fields.
        lua.Expect(complete, $"[ContractTabTable] loading file failed. contractId:{id}");
        return row;
    }

    public void PostJoin() => JoinIntervalTemplet();

    /// <summary>
    /// Looks the name up afresh on each call, so it can be repeated when the known intervals
    /// change.
    /// </summary>
    public void JoinIntervalTemplet()
    {
        EventIntervalTemplet = ZVMIntervalTemplet.Named(intervalId);
        // Unuseable is compared separately, so an interval that counts as valid is still refused
        // if it is that one.
        if (!EventIntervalTemplet.IsValid || EventIntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            Log.ErrorAndExit($"[ContractBase:{Key}] 잘못된 interval id:{intervalId}");
        }
        else if (EventIntervalTemplet.IsRepeatDate)
        {
            // Contracts need one continuous period, so a repeating interval is an error even
            // though it was found.
            Log.ErrorAndExit($"[ContractBase:{Key}] 반복 기간설정 사용 불가. id:{intervalId}");
        }
    }

    /// <summary>The tab row of the contract row that is being read. Without one that row has no id, and is left out.</summary>
    internal static ContractBaseData? Of(ZVMLua lua, string tag)
    {
        // The version check comes first and short-circuits, so a row that is ruled out is not
        // reported for a missing id.
        if (
            !ZVMContentsVersionManager.CheckContentsVersion(lua)
            || !lua.Expect(lua.GetData("m_ContractID", out int id, -1), $"{tag} m_ContractID column loading failed.")
        )
        {
            return null;
        }

        // A contract row that passed its own version check but has no tab row is reported here,
        // and the null makes the caller skip it.
        var row = ZVMTempletContainer<ContractBaseData>.Find(id);
        lua.Expect(row is not null, $"{tag} ContractId not found in tabTamplet:{id}");
        return row;
    }
}
