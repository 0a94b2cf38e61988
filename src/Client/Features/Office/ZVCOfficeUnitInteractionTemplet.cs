namespace Veltrane.Client;

/// <summary>What a unit does with another, or alone. The table is read when it is first asked.</summary>
public sealed class ZVCOfficeUnitInteractionTemplet(ZVMLua lua) : IZVMTemplet
{
    static Dictionary<int, string>? s_dicInteractionSkinGroup;

    public int UnitActID;
    public string ActorAni = "";
    public ActTargetType ActorType;
    public List<string> hsActorGroup = [];

    public int Key => UnitActID;
    public string TargetAni { get; } = lua.GetText("UnitActStrID2");

    /// <summary>The two step up to face each other.</summary>
    public bool AlignUnit { get; } = lua.GetBoolean("AlignUnit", false);

    public float ActRange { get; } = lua.GetFloat("ActRange", 0);
    public ActTargetType TargetType { get; } = lua.GetEnum("UnitType2", ActTargetType.Invalid);
    public IReadOnlyList<string> hsTargetGroup { get; } = lua.GetDataList("UnitID2", out List<string> ids) ? ids : [];
    public string InteractionSkinGroup { get; } = lua.GetText("InteractionSkinGroup");

    public bool IsSoloAction => hsTargetGroup.Count == 0;

    public static Dictionary<int, string> LoadFromLua()
    {
        s_dicInteractionSkinGroup = [];
        foreach (var row in OfficeActTables.Load("UNIT", static lua => new ZVCOfficeUnitInteractionTemplet(lua), Fill))
        {
            if (row.InteractionSkinGroup.Length > 0)
            {
                row.AddToSkinInteractionGroup(s_dicInteractionSkinGroup);
            }
        }

        return s_dicInteractionSkinGroup;
    }

    /// <summary>What the unit may begin and its figure can play.</summary>
    public static List<ZVCOfficeUnitInteractionTemplet> GetInteractionTempletList(IOfficeCharacter? character)
    {
        _ = s_dicInteractionSkinGroup ?? LoadFromLua();
        return
        [
            .. ZVMTempletContainer<ZVCOfficeUnitInteractionTemplet>.Values.Where(row =>
                row.CheckUnitInteractionCondition(character, bTarget: false)
                && ZVCAnimationEventManager.CanPlayAnimEvent(character, row.ActorAni)
            ),
        ];
    }

    /// <summary>Units meet only within one group. All without one count as a group too, the empty text.</summary>
    public static string GetSkinGroup(int skinID) =>
        skinID == 0 ? "" : (s_dicInteractionSkinGroup ?? LoadFromLua()).GetValueOrDefault(skinID, "");

    public bool CheckUnitInteractionCondition(IOfficeCharacter? character, bool bTarget) =>
        ZVCOfficeManager.IsActTarget(character, bTarget ? TargetType : ActorType, bTarget ? hsTargetGroup : hsActorGroup);

    static bool Fill(ZVMLua lua, ZVCOfficeUnitInteractionTemplet row) =>
        lua.GetData("UnitActID", ref row.UnitActID)
        & lua.GetData("UnitActStrID", ref row.ActorAni)
        & lua.GetData("UnitType1", out row.ActorType)
        & lua.GetDataList("UnitID1", out row.hsActorGroup);

    [DropsTables]
    static void Drop() => s_dicInteractionSkinGroup = null;

    void AddToSkinInteractionGroup(Dictionary<int, string> groups)
    {
        var name = $"[ZVCOfficeUnitInteractionTemplet:{UnitActID}]";
        if (ActorType != ActTargetType.Skin || TargetType != ActTargetType.Skin)
        {
            Log.Error($"{name} InteractionSkinGroup이 존재하나 양쪽 타입이 Skin이 아님");
            return;
        }

        foreach (var text in hsActorGroup.Concat(hsTargetGroup))
        {
            if (!int.TryParse(text, out var skinID))
            {
                Log.Error($"{name} Skin ID parse error");
            }
            else if (!groups.TryAdd(skinID, InteractionSkinGroup) && groups[skinID] != InteractionSkinGroup)
            {
                Log.Error($"{name} 스킨 {skinID}가 2개 이상의 그룹에 속함 : {InteractionSkinGroup}, {groups[skinID]}");
            }
        }
    }
}
