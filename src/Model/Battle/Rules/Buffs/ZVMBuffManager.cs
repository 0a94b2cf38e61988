namespace Veltrane.Model;

public static class ZVMBuffManager
{
    static readonly string[] fileNames = ["LUA_BUFF_TEMPLET", "LUA_BUFF_TEMPLET2", "LUA_BUFF_TEMPLET3"];

    /// <summary>Needs the damage templets and the common heal events.</summary>
    public static void LoadFromLUA() =>
        ZVMTempletContainer<ZVMBuffTemplet>.Load(
            "AB_SCRIPT",
            fileNames,
            "m_dicZVMBuffTemplet",
            ZVMBuffTemplet.LoadFromLUA,
            templet => templet.m_BuffStrID
        );

    public static ZVMBuffTemplet? GetBuffTempletByStrID(string buffStrID) => ZVMTempletContainer<ZVMBuffTemplet>.Find(buffStrID);

    /// <summary>A unit holds a buff that an enemy gave it under the negative id.</summary>
    public static ZVMBuffTemplet? GetBuffTempletByID(short buffID) => ZVMTempletContainer<ZVMBuffTemplet>.Find(Math.Abs((int)buffID));
}
