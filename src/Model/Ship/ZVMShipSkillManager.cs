namespace Veltrane.Model;

public static partial class ZVMShipSkillManager
{
    public static ZVMShipSkillTemplet? GetShipSkillTempletByStrID(string strID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(strID);

    public static ZVMShipSkillTemplet? GetShipSkillTempletByID(int ID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(ID);

    public static ZVMShipSkillTemplet? GetShipSkillTempletByIndex(ZVMUnitTempletBase unit, int index) =>
        GetShipSkillTempletByStrID(unit.GetSkillStrID(index));

    /// <summary>The empty text for an unknown skill.</summary>
    public static string GetSkillStrID(int ID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(ID)?.m_ShipSkillStrID ?? "";

    /// <summary>-1 for an unknown skill.</summary>
    public static int GetSkillID(string strID) => GetShipSkillTempletByStrID(strID)?.m_ShipSkillID ?? -1;
}
