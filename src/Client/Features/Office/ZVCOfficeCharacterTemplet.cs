namespace Veltrane.Client;

/// <summary>How a unit, or one of its skins, looks and moves in the office.</summary>
public sealed class ZVCOfficeCharacterTemplet(ZVMLua lua) : IZVMTemplet
{
    public eType Type;
    public int ID;

    public enum eType
    {
        Unit,
        Skin,
    }

    public int Key => KeyOf(Type, ID);
    public string PrefabAsset { get; } = lua.GetText("PrefabAsset");

    /// <summary>The behaviour tree.</summary>
    public string BTAsset { get; } = lua.GetText("BTAsset");

    public float WalkSpeed { get; } = lua.GetFloat("WalkSpeed", 0);
    public float RunSpeed { get; } = lua.GetFloat("RunSpeed", 0);
    public bool IgnoreObstacles { get; } = lua.GetBoolean("IgnoreObstacles", false);
    public string Variables { get; } = lua.GetText("Variables");

    public static ZVCOfficeCharacterTemplet? Find(eType type, int id) =>
        ZVMTempletContainer<ZVCOfficeCharacterTemplet>.Find(KeyOf(type, id));

    public static ZVCOfficeCharacterTemplet? Find(int unitID, int skinID) =>
        (skinID == 0 ? null : Find(eType.Skin, skinID)) ?? Find(eType.Unit, unitID);

    public static ZVCOfficeCharacterTemplet? Find(ZVMUnitData? unitData) =>
        unitData is null ? null : Find(unitData.m_UnitID, unitData.m_SkinID);

    public static ZVCOfficeCharacterTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVCOfficeCharacterTemplet(lua);
        return lua.Whole(lua.GetData("Type", out row.Type) & lua.GetData("ID", ref row.ID), row);
    }

    public void Validate() =>
        ZVMTempletError.Require(
            Type == eType.Skin ? ZVMSkinManager.GetSkinTemplet(ID) is not null : ZVMUnitManager.GetUnitTempletBase(ID) is not null,
            $"[ZVCOfficeCharacterTemplet] invalid {(Type == eType.Skin ? "SkinID" : "CharID")}:{ID}"
        );

    static int KeyOf(eType type, int id) => (id * 10) + (int)type;
}
