/*
 * Holds one passive that a command module slot may draw. PassiveGroupId and Ratio place it among
 * the rows it competes with, the two sets limit which units it helps, and StatGroupId leads to the
 * stats in ZVMShipModuleGroupTemplet. LoadFromLUA builds the row, and Validate checks it once the
 * stat groups are loaded.
 */
namespace Veltrane.Model;

/// <summary>Whom a slot of a command module may help, and from which stats it draws.</summary>
public sealed class ZVMCommandModulePassiveTemplet : IZVMTemplet
{
    readonly HashSet<ZVM_UNIT_STYLE_TYPE> allowStyleTypes = [];
    readonly HashSet<ZVM_UNIT_ROLE_TYPE> allowRoleTypes = [];

    int id;
    int cmdPassiveGroupId;
    int ratio;
    int statGroupId;

    public int Key => id;

    public int PassiveGroupId => cmdPassiveGroupId;

    /// <summary>Weight within the group.</summary>
    public int Ratio => ratio;

    public int StatGroupId => statGroupId;

    /// <summary>Empty: every style.</summary>
    public IReadOnlySet<ZVM_UNIT_STYLE_TYPE> StyleTypes => allowStyleTypes;

    /// <summary>Empty: every role.</summary>
    public IReadOnlySet<ZVM_UNIT_ROLE_TYPE> RoleTypes => allowRoleTypes;

    public static ZVMCommandModulePassiveTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMCommandModulePassiveTemplet
        {
            id = lua.GetInt32("ID"),
            cmdPassiveGroupId = lua.GetInt32("CMDPassiveGroupID"),
            ratio = lua.GetInt32("Ratio"),
            statGroupId = lua.GetInt32("StatGroupID"),
        };
        // The sets are filled in place; one that receives nothing leaves the passive open to all.
        lua.GetDataListEnum("ListRangeSonAllowStyleType", templet.allowStyleTypes);
        lua.GetDataListEnum("ListRangeSonAllowRoleType", templet.allowRoleTypes);
        return templet;
    }

    /// <summary>
    /// Both checks run and add to the error list, so one row can be reported twice.
    /// </summary>
    public void Validate()
    {
        // A weight of 0 is accepted.
        if (ratio < 0)
        {
            ZVMTempletError.Add($"[ZVMCommandModulePassive:{id}] a negative weight. ratio:{ratio}");
        }

        if (ZVMShipModuleGroupTemplet.GetStatListsByGroupId(statGroupId) is null)
        {
            ZVMTempletError.Add($"[ZVMCommandModulePassive:{id}] no such stats. statGroupId:{statGroupId}");
        }
    }
}
