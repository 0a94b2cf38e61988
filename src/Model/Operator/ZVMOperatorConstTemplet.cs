/*
 * Reads the operator settings from a Lua script and keeps them for lookups by grade or item id.
 * LoadFromLua appends the material and host rows, leaves the negotiation part to LoadNegotiation,
 * then reads the level cap. The two lists are never cleared here, so loading twice into one
 * instance would double their rows.
 */
namespace Veltrane.Model;

/// <summary>The game-wide numbers of operators: what they grow by, and the chances by grade of material.</summary>
public sealed partial class ZVMOperatorConstTemplet
{
    public const int MaxKindOfMaterialCount = 3;

    public int unitMaximumLevel;
    /// <summary>
    /// The 200 holds until LoadNegotiation reads a limit from the script.
    /// </summary>
    public int maxMaterialUsageLimit = 200;

    /// <summary>By slot; a slot may be empty.</summary>
    public readonly Negotiation?[] list = new Negotiation?[MaxKindOfMaterialCount];

    public readonly List<MaterialUnit> materialUntis = [];
    public readonly List<HostUnit> hostUnits = [];

    public void LoadFromLua(ZVMLua lua)
    {
        materialUntis.AddRange(
            lua.ReadRows(
                "MaterialUnit",
                "Operator MaterialUnit table failed",
                static row => new MaterialUnit(
                    row.GetEnum<ZVM_UNIT_GRADE>("m_ZVM_UNIT_GRADE"),
                    row.GetInt32("LevelUpSuccessRatePercent"),
                    row.GetInt32("TransportSuccessRatePercent")
                )
            )
        );
        hostUnits.AddRange(
            lua.ReadRows(
                "HostUnit",
                "Operator HostUnit table failed",
                static row => new HostUnit(
                    row.GetEnum<ZVM_UNIT_GRADE>("m_ZVM_UNIT_GRADE"),
                    row.GetInt32("ItemId"),
                    row.GetInt32("ItemCount")
                )
            )
        );
        LoadNegotiation(lua);
        // LoadNegotiation has closed its own tables by now, so Const is opened from the same level
        // as Negotiation was.
        using (lua.OpenTable("Const", "Operator Const table failed."))
        {
            lua.GetData("MaximumLevel", ref unitMaximumLevel);
        }
    }

    void LoadNegotiation(ZVMLua lua)
    {
        using var negotiation = lua.OpenTable("Negotiation", "Operator Negotiation table failed.");
        lua.GetData("MaxMaterialUsageLimit", ref maxMaterialUsageLimit);
        // On return the using declarations close in reverse order, Materials first and then
        // Negotiation.
        using var materials = lua.OpenTable("Materials", "Operator Negotiation loading materials table failed.");
        // These live outside the loop so that they carry over: if entry 1 has Credit 500 and entry
        // 2 has none, entry 2 gets 500 as well.
        var (itemId, exp, credit) = (0, 0, 0);
        for (var i = 0; i < MaxKindOfMaterialCount; i++)
        {
            // Lua counts from 1, so slot 0 reads entry 1. A missing entry leaves its slot null and
            // does not stop the later ones.
            if (!lua.OpenTable(i + 1))
            {
                continue;
            }
            // A value that an entry leaves out is that of the entry before it.
            lua.GetData("ItemId", ref itemId);
            lua.GetData("Exp", ref exp);
            lua.GetData("Credit", ref credit);
            list[i] = new(itemId, exp, credit);
            // Reached only when the entry did open, which keeps opening and closing in balance.
            lua.CloseTable();
        }
    }

    public sealed record MaterialUnit(ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE, int levelUpSuccessRatePercent, int transportSuccessRatePercent);

    public sealed record HostUnit(ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE, int itemId, int itemCount);

    public sealed record Negotiation(int itemId, int exp, int credit);
}
