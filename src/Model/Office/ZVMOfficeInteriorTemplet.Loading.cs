/*
 * Reads interiors from their table, adds them to the container of misc items, and links and checks
 * them. LoadFromLua makes a row and Load fills it, the inherited item part first. The refund item
 * is kept as an id until Join, when it can be looked up among the items. Validate then applies
 * separate rules to decoration and to furniture.
 */
using static Veltrane.Model.ZVM_ITEM_MISC_SUBTYPE;

namespace Veltrane.Model;

public sealed partial class ZVMOfficeInteriorTemplet
{
    /// <summary>
    /// Carries the id from Load to Join, which turns it into RefundItem.
    /// </summary>
    int refundItemId;

    public static ZVMOfficeInteriorTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMOfficeInteriorTemplet();
        // The version is checked first, so a row outside it is not read further. Null means that
        // the row is to be left out.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) && row.Load(lua) ? row : null;
    }

    /// <summary>From here on the interiors are found among the items too, and are joined and validated with them.</summary>
    public static void MergeContainer()
    {
        // Taken before AddRange, because the log line reads Values.Count again afterwards for the
        // sum.
        var before = Values.Count;
        ZVMTempletContainer<ZVMItemMiscTemplet>.AddRange(InteriorValues, static item => item.m_ItemMiscStrID);
        Log.Debug($"[InteriorTemplet] miscCount {before} + interiorCount {InteriorValues.Count} = {Values.Count}");
    }

    public override void Join()
    {
        base.Join();
        RefundItem = ZVMItemMiscTemplet.Find(refundItemId);
        ZVMTempletError.Require(RefundItem is not null, $"[Interior] invalid refundItemId:{refundItemId}");
    }

    public override void Validate()
    {
        base.Validate();
        Require(m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_INTERIOR, $"invalid miscType:{m_ItemMiscType}");
        Require(m_ItemMiscSubType is IMST_INTERIOR_DECO or IMST_INTERIOR_FURNITURE, $"invalid miscSubType:{m_ItemMiscSubType}");
        // The category comes from the subtype, and whatever is not IMST_INTERIOR_FURNITURE counts
        // as DECO.
        if (InteriorCategory == InteriorCategory.DECO)
        {
            Require(Target != InteriorTarget.Tile, "Tile decoration not allowed.");
            Require(MaxStack == 1, $"DECO 타입은 하나 이상 stack 불가. maxStack:{MaxStack}");
        }
        else
        {
            // Furniture takes up cells, so both sizes must be positive. PlacementEnable logs an
            // error for furniture aimed at the background.
            Require(Target != InteriorTarget.Background, "Background Furniture not allowed.");
            Require(CellX > 0 && CellY > 0, $"nonpositive cell size. x:{CellX} y:{CellY}");
            Require(MaxStack >= 1, $"invalid maxStack:{MaxStack}");
        }

        // The range matters only to interiors with an InteractionGroupID; the others may leave it
        // at 0.
        Require(!HasInteraction || TargetRange > 0, $"invalid TargetRange:{TargetRange}");
    }

    protected override bool Load(ZVMLua lua)
    {
        if (!base.Load(lua))
        {
            return false;
        }

        Target = lua.GetEnum<InteriorTarget>("Target");
        CellX = lua.GetInt32("CellX");
        CellY = lua.GetInt32("CellY");
        PrefabName = lua.GetString("PrefabName") ?? "";
        IsTexture = lua.GetBoolean("IsTexture", false);
        InteriorScore = lua.GetInt32("InteriorScore");
        MaxStack = lua.GetInt32("MaxStack");
        refundItemId = lua.GetInt32("RefundItemID");
        RefundItemPrice = lua.GetInt32("RefundItemPrice");
        InteractionGroupID = lua.GetText("InteractionGroupID");
        TargetRange = lua.GetFloat("TargetRange", 0);
        ExclusiveBool = lua.GetBoolean("ExclusiveBool", false);
        Animation = lua.GetBoolean("Animation", false);
        Effect = lua.GetBoolean("Effect", false);
        TouchSound = lua.GetText("TouchSound");
        SoundDelay = lua.GetFloat("SoundDelay", 0);
        RoamingUnitPrefab = lua.GetText("RoamingUnitPrefab");
        UnitInteractionMotion = lua.GetText("UnitInteractionMotion");
        GroupID = lua.GetText("GroupID");
        PlayBGM = lua.GetText("PlayBGM");
        // Without the column the volume is 100. GetBGMVolume turns 50 into 0.5, and both 100 and 0
        // into 1.
        BGMVolume = lua.GetInt32("BGMVolume", 100);
        return true;
    }

    void Require(bool holds, string message) => ZVMTempletError.Require(holds, $"[Interior:{Id}] {message}");
}
