namespace Veltrane.Client;

/// <summary>A trait of enemies, as the enemy list shows it.</summary>
public sealed class ZVCMonsterTagInfoTemplet : IZVMTemplet
{
    public int m_MonsterTagID;
    public string m_MonsterTagDesc = "";

    /// <summary>In the bundle AB_UI_ENEMY_SKILL_ICON.</summary>
    public string m_MonsterTagIcon = "";

    public int Key => m_MonsterTagID;

    public static ZVCMonsterTagInfoTemplet? Find(int key) => ZVMTempletContainer<ZVCMonsterTagInfoTemplet>.Find(key);

    public static ZVCMonsterTagInfoTemplet? LoadFromLUA(ZVMLua lua)
    {
        var trait = new ZVCMonsterTagInfoTemplet();
        return
            lua.GetData("m_MonsterTagID", ref trait.m_MonsterTagID)
            && lua.GetData("m_MonsterTagDesc", ref trait.m_MonsterTagDesc)
            && lua.GetData("m_MonsterTagIcon", ref trait.m_MonsterTagIcon)
            ? trait
            : null;
    }
}
