/*
 * Loads the tables of the boss battle and gives their row classes two helpers. LoadFromLua first
 * hands each row reader to Rows with its file and table name, then has three of the classes build
 * their groups. ToGroups and ReadRewards serve the row classes while they group and read.
 */
using static Veltrane.Model.TableFiles;

namespace Veltrane.Model;

/// <summary>The five tables of the boss battle, and what their readers share.</summary>
public static class FierceTables
{
    public static void LoadFromLua()
    {
        Rows(ZVMFierceTemplet.LoadFromLUA, "LUA_FIERCE_TEMPLET", "FIERCE_TEMPLET");
        Rows(ZVMFierceBossGroupTemplet.LoadFromLUA, "LUA_FIERCE_BOSS_GROUP_TEMPLET", "FIERCE_GROUP_TEMPLET");
        Rows(ZVMFiercePointRewardTemplet.LoadFromLUA, "LUA_FIERCE_POINT_REWARD", "FIERCE_POINT_REWARD_TEMPLET");
        Rows(ZVMFierceRankRewardTemplet.LoadFromLUA, "LUA_FIERCE_RANK_REWARD", "FIERCE_RANK_REWARD_TEMPLET");
        // The groups are built from the loaded rows, so each MakeGroups must follow the Rows call
        // of its own table.
        ZVMFierceBossGroupTemplet.MakeGroups();
        ZVMFiercePointRewardTemplet.MakeGroups();
        ZVMFierceRankRewardTemplet.MakeGroups();
        Rows(ZVMFiercePenaltyTemplet.LoadFromLua, "LUA_FIERCE_PENALTY", "FIERCE_PENALTY");
    }

    internal static Dictionary<int, List<T>> ToGroups<T>(this IEnumerable<T> rows, Func<T, int> group) =>
        rows.GroupBy(group).ToDictionary(static each => each.Key, static each => each.ToList());

    /// <summary>All columns must be there; an unused line has the id 0.</summary>
    internal static bool ReadRewards(ZVMLua lua, string prefix, int lines, List<ZVM_REWARD_DATA> rewards)
    {
        var isWhole = true;
        for (var i = 1; i <= lines; i++)
        {
            isWhole &=
                lua.GetDataEnum($"{prefix}Type_{i}", out ZVM_REWARD_TYPE type)
                & lua.GetData($"{prefix}ID_{i}", out int id, 0)
                & lua.GetData($"{prefix}Quantity_{i}", out int quantity, 0);
            if (id != 0)
            {
                rewards.Add(
                    new()
                    {
                        RewardType = type,
                        RewardID = id,
                        RewardQuantity = quantity,
                    }
                );
            }
        }

        return isWhole;
    }
}
