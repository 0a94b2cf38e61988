/*
 * Finds ship skills by text id, by number, by slot of a ship or by the state they put the ship in.
 * All lookups end in the one container that LoadFromLUA fills, so it must run first. A slot is
 * resolved through the text id that the ship's templet holds for it.
 */
namespace Veltrane.Model;

public static partial class ZVMShipSkillManager
{
    const int SlotCount = 5;

    public static bool LoadFromLUA(string fileName)
    {
        ZVMTempletContainer<ZVMShipSkillTemplet>.Load(
            "AB_SCRIPT",
            fileName,
            "m_dicZVMShipSkillTempletByID",
            ZVMShipSkillTemplet.LoadFromLUA,
            static skill => skill.m_ShipSkillStrID
        );
        // Tells whether the container holds anything, not whether each row was accepted.
        return ZVMTempletContainer<ZVMShipSkillTemplet>.HasValue;
    }

    public static ZVMShipSkillTemplet? GetShipSkillTempletByStrID(string strID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(strID);

    public static ZVMShipSkillTemplet? GetShipSkillTempletByID(int ID) => ZVMTempletContainer<ZVMShipSkillTemplet>.Find(ID);

    public static ZVMShipSkillTemplet? GetShipSkillTempletByIndex(ZVMUnitTempletBase unit, int index) =>
        GetShipSkillTempletByStrID(unit.GetSkillStrID(index));

    /// <summary>The skill that the ship performs in that state.</summary>
    public static ZVMShipSkillTemplet? GetShipSkillFromUnitState(ZVMUnitTempletBase? shipTempletBase, string stateName)
    {
        // A null ship ends the loop at once and gives null. A slot without a known skill is passed
        // over, and the lowest matching slot from 0 to 4 wins.
        for (var slot = 0; shipTempletBase is not null && slot < SlotCount; slot++)
        {
            if (GetShipSkillTempletByIndex(shipTempletBase, slot) is { } skill && skill.m_UnitStateName == stateName)
            {
                return skill;
            }
        }

        return null;
    }

    /// <summary>The empty text for an unknown skill.</summary>
    public static string GetSkillStrID(int ID) => GetShipSkillTempletByID(ID)?.m_ShipSkillStrID ?? "";

    /// <summary>-1 for an unknown skill.</summary>
    public static int GetSkillID(string strID) => GetShipSkillTempletByStrID(strID)?.m_ShipSkillID ?? -1;
}
