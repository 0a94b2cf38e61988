/*
 * Holds what imprinting a piece of equipment costs and how strongly it multiplies the main option,
 * by kind of slot. LoadImprint replaces the defaults from the script, and ValidateImprint then
 * reports multipliers, items and counts that make no sense. Both do nothing while the open tag is
 * closed, so the defaults stay and go unchecked. GetEquipIimprintMainOptEffect picks the slot's
 * pair of multipliers, and GetMultiplyValue takes the one for the main or the sub stat.
 */
namespace Veltrane.Model;

// Imprinting of equipment. Its table is read only while the feature's open tag is open.
public static partial class ZVMCommonConst
{
    public static string ImprintOpenTag = "EQUIP_IMPRINT";

    // Until the table is read an imprint changes nothing: 0 would take the main option away.
    public static ImprintMainOptEffect ImprintMainOptEffectWeapon = new(1, 1);
    public static ImprintMainOptEffect ImprintMainOptEffectDefence = new(1, 1);
    public static ImprintMainOptEffect ImprintMainOptEffectAccessary = new(1, 1);
    /// <summary>
    /// The default is the same id as ZVMMain.IMI_CREDIT, so a first imprint costs 300000 of that
    /// item until the table says otherwise.
    /// </summary>
    public static int ImprintCostItemId = 1;
    public static int ImprintCostItemCount = 300000;
    public static int ReImprintCostItemId = 1;
    public static int ReImprintCostItemCount = 500000;

    /// <summary>
    /// Both accessory slots share one effect. A position not listed gets 1 and 1, which leaves its
    /// options as they are.
    /// </summary>
    public static ImprintMainOptEffect GetEquipIimprintMainOptEffect(ITEM_EQUIP_POSITION equipPosition) =>
        equipPosition switch
        {
            ITEM_EQUIP_POSITION.IEP_WEAPON => ImprintMainOptEffectWeapon,
            ITEM_EQUIP_POSITION.IEP_DEFENCE => ImprintMainOptEffectDefence,
            ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2 => ImprintMainOptEffectAccessary,
            _ => new(1, 1),
        };

    static void LoadImprint(ZVMLua lua)
    {
        if (!ZVMOpenTagManager.IsOpened(ImprintOpenTag))
        {
            return;
        }

        using var table = lua.OpenTable("IMPRINT_STAT", "[Equip Imprint] loading Equip Imprint table failed.");
        // The helper reads from whichever table is open, so these calls must stay inside
        // IMPRINT_STAT.
        ImprintMainOptEffectWeapon = LoadEffect(lua, "IEP_WEAPON");
        ImprintMainOptEffectDefence = LoadEffect(lua, "IEP_DEFENCE");
        ImprintMainOptEffectAccessary = LoadEffect(lua, "IEP_ACC");
        // The results of these four reads are not used. Bad ids and counts are left for
        // ValidateImprint to report.
        lua.GetData("IEP_IMPRINT_COST_ITEM_ID", ref ImprintCostItemId);
        lua.GetData("IEP_IMPRINT_COST_ITEM_COUNT", ref ImprintCostItemCount);
        lua.GetData("IEP_RE_IMPRINT_COST_ITEM_ID", ref ReImprintCostItemId);
        lua.GetData("IEP_RE_IMPRINT_COST_ITEM_COUNT", ref ReImprintCostItemCount);
    }

    /// <summary>
    /// Builds the keys from the position: IEP_WEAPON reads IEP_WEAPON_MAIN_OPTION_MAIN_STAT and
    /// IEP_WEAPON_MAIN_OPTION_SUB_STAT.
    /// </summary>
    static ImprintMainOptEffect LoadEffect(ZVMLua lua, string position) =>
        new(lua.GetFloat($"{position}_MAIN_OPTION_MAIN_STAT"), lua.GetFloat($"{position}_MAIN_OPTION_SUB_STAT"));

    /// <summary>
    /// Must run after LoadImprint and after the item templets are loaded, because it looks the cost
    /// items up. Problems are collected one by one, so a single run can report several.
    /// </summary>
    static void ValidateImprint()
    {
        if (!ZVMOpenTagManager.IsOpened(ImprintOpenTag))
        {
            return;
        }

        ImprintMainOptEffectWeapon.Validate();
        ImprintMainOptEffectDefence.Validate();
        ImprintMainOptEffectAccessary.Validate();
        if (ZVMItemMiscTemplet.Find(ImprintCostItemId) is null)
        {
            ZVMTempletError.Add($"[LUA_COMMON_CONST] 장비 각인 아이템 아이디가 잘못 되었습니다. ImprintCostItemId:{ImprintCostItemId}");
        }

        if (ImprintCostItemCount < 1)
        {
            ZVMTempletError.Add($"[LUA_COMMON_CONST] 장비 각인 아이템 개수가 잘못 되었습니다. ImprintCostItemCount:{ImprintCostItemCount}");
        }

        if (ZVMItemMiscTemplet.Find(ReImprintCostItemId) is null)
        {
            ZVMTempletError.Add(
                $"[LUA_COMMON_CONST] 장비 재각인 아이템 아이디가 잘못 되었습니다. ReImprintCostItemId:{ReImprintCostItemId}"
            );
        }

        if (ReImprintCostItemCount < 1)
        {
            ZVMTempletError.Add(
                $"[LUA_COMMON_CONST] 장비 재각인 아이템 개수가 잘못 되었습니다. ReImprintCostItemCount:{ReImprintCostItemCount}"
            );
        }
    }

    /// <summary>What an imprint multiplies the main option of one kind of slot by.</summary>
    public readonly record struct ImprintMainOptEffect(float MainStatMultiply, float SubStatMultiply)
    {
        public float GetMultiplyValue(bool isMainStat) => isMainStat ? MainStatMultiply : SubStatMultiply;

        public void Validate()
        {
            // Exactly 1 is allowed and changes nothing. Less would make an imprint weaken the
            // option: 0.9 turns 100 into 90.
            if (MainStatMultiply < 1)
            {
                ZVMTempletError.Add($"[LUA_COMMON_CONST] 장비 각인 계수가 잘못 되었습니다. MainStatMultiply:{MainStatMultiply}");
            }

            if (SubStatMultiply < 1)
            {
                ZVMTempletError.Add($"[LUA_COMMON_CONST] 장비 각인 계수가 잘못 되었습니다. SubStatMultiply:{SubStatMultiply}");
            }
        }
    }
}
