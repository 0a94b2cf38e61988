namespace Veltrane.Model;

public static partial class ZVMShipSkillManager
{
    public static ZVMShipSkillTemplet? GetShipSkillTempletByStrID(string strID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(strID);

    /// <summary>The empty text for an unknown skill.</summary>
    public static string GetSkillStrID(int ID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(ID)?.m_ShipSkillStrID ?? "";

    /// <summary>-1 for an unknown skill.</summary>
    public static int GetSkillID(string strID) => GetShipSkillTempletByStrID(strID)?.m_ShipSkillID ?? -1;
}
