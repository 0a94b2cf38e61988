/*
 * Checks a spawn's unit, skin and buffs against the managers that hold their templets. Validate
 * goes from the unit to its skin and then to the buffs, and each problem ends in Report with the
 * dungeon's id.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonRespawnUnitTemplet
{
    /// <summary>Reports every problem.</summary>
    public void Validate(string dungeonStrID)
    {
        // A spawn without a unit id skips the unit and skin checks, but its buffs are still
        // checked.
        if (m_UnitStrID.Length > 0)
        {
            CheckUnit(dungeonStrID);
        }

        foreach (var buff in m_listStaticBuffData)
        {
            if (!buff.Validate())
            {
                Report($" m_listStaticBuffData is invalid. DungeonStrID [{dungeonStrID}], StaticBuffStrID [{buff.m_BuffStrID}]");
            }
        }
    }

    void CheckUnit(string dungeonStrID)
    {
        if (ZVMUnitManager.GetUnitTemplet(m_UnitStrID) is null)
        {
            Report($" 유닛 정보가 존재하지 않음 DungeonStrID [{dungeonStrID}], m_UnitStrID [{m_UnitStrID}]");
        }

        // The skin check needs the base templet for its m_UnitID, so it waits for this lookup; a
        // skin of 0 is not checked.
        if (ZVMUnitManager.GetUnitTempletBase(m_UnitStrID) is not { } unit)
        {
            Report($" 유닛 템플릿이 존재하지 않음 DungeonStrID [{dungeonStrID}], m_UnitStrID [{m_UnitStrID}]");
        }
        else if (m_SkinID != 0)
        {
            CheckSkin(dungeonStrID, unit);
        }
    }

    void CheckSkin(string dungeonStrID, ZVMUnitTempletBase unit)
    {
        var where = $"DungeonStrID [{dungeonStrID}], m_UnitStrID [{m_UnitStrID}], m_SkinID [{m_SkinID}]";
        if (ZVMSkinManager.GetSkinTemplet(m_SkinID) is null)
        {
            Report($"스킨 템플릿이 존재하지 않음 {where}");
        }

        if (!ZVMSkinManager.IsSkinForCharacter(unit.m_UnitID, m_SkinID))
        {
            Report($"지정된 스킨이 목표 유닛을 위한 스킨이 아님 {where}");
        }
    }

    static void Report(string problem) => Log.ErrorAndExit($"[ZVMDungeonRespawnUnitTemplet]{problem}");
}
