/*
 * Holds the help on sale for raids by id and level, each row with its price and the buffs it
 * grants. LoadFromLUA fills a row with plain values and buff ids; Join later turns those ids into
 * buff objects, so the buff table has to be loaded first. Find and Key both go through KeyOf,
 * which keeps lookups and rows in step.
 */
namespace Veltrane.Model;

/// <summary>One level of the help that a player can buy for a raid.</summary>
public sealed class ZVMRaidBuffTemplet : IZVMTemplet
{
    public int ID;
    public string RaidBuffName = "";
    public int Level;
    public int RaidBuffCost;

    readonly HashSet<string> BUFF_STR_ID_LIST = [];

    /// <summary>
    /// Id 3 at level 2 gives 3 * 256 + 2 = 770. Level 256 of id 3 would collide with level 0 of id
    /// 4.
    /// </summary>
    public int Key => KeyOf(ID, Level);

    public float CostChargeRate { get; private init; }

    public HashSet<ZVMBuffTemplet> BuffTempletList { get; } = [];

    public static ZVMRaidBuffTemplet? Find(int id, int level) => ZVMTempletContainer<ZVMRaidBuffTemplet>.Find(KeyOf(id, level));

    public static ZVMRaidBuffTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMRaidBuffTemplet { CostChargeRate = lua.GetFloat("COST_CHARGE_RATE", 0) };
        lua.GetData("BUFF_STR_ID_LIST", row.BUFF_STR_ID_LIST);
        // The single & reads each column even after one has failed.
        var isWhole =
            lua.GetData("ID", ref row.ID)
            & lua.GetData("RAID_BUFF_NAME", ref row.RaidBuffName)
            & lua.GetData("LEVEL", ref row.Level)
            & lua.GetData("RAID_BUFF_COST", ref row.RaidBuffCost);
        return lua.Whole(isWhole, row);
    }

    public void Join()
    {
        foreach (var id in BUFF_STR_ID_LIST)
        {
            if (ZVMBuffTemplet.Find(id) is { } buff)
            {
                BuffTempletList.Add(buff);
            }
            else
            {
                ZVMTempletError.Add($"[RaidBuffTemplet] 버프 정보가 존재하지 않음 RaidBuffName:{RaidBuffName}, BUFF_STR_ID:{id}");
            }
        }
    }

    /// <summary>Id and level in one number. Levels stay below 256.</summary>
    static int KeyOf(int id, int level) => (id << 8) + level;
}
