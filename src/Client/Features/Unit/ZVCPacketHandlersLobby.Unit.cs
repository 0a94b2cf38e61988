/*
 * Applies the server's answers about units to the player's local data, then lets the open screens
 * know. Check comes first in each handler, so a refused answer changes nothing here. Small changes
 * go through ChangeUnit, which finds the unit by uid, edits it in place and hands it to the army
 * data. Screens are called last because they should find the data already updated.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_ENHANCE_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.m_ArmyData.RemoveUnit(sPacket.consumeUnitUIDList);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        // The answer's values replace the first entries and the rest stay: [5, 6] over [1, 2, 3,
        // 4] gives [5, 6, 3, 4].
        ChangeUnit(
            sPacket.unitUID,
            unit => unit.m_listStatEXP = [.. sPacket.statExpList, .. unit.m_listStatEXP.Skip(sPacket.statExpList.Count)]
        );
        ZVCUILab.OpenedInstance?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_LIMIT_BREAK_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        user.m_ArmyData.RemoveUnit(sPacket.consumeUnitUIDList);
        // This answer carries the whole unit, so it goes straight to the army data and not through
        // ChangeUnit.
        user.m_ArmyData.UpdateUnitData(sPacket.unitData);
        // Just one screen gets this answer, and unit info goes before the lab.
        if (ZVCUIUnitInfo.OpenedInstance is { } file)
        {
            file.OnRecv(sPacket);
        }
        else
        {
            ZVCUILab.OpenedInstance?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_SKILL_UPGRADE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // Without a user this and ChangeUnit do nothing, yet both screens below still get the
        // answer.
        ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        ChangeUnit(
            sPacket.unitUID,
            unit =>
            {
                // A negative index means the unit lacks the skill, so no level is written.
                if (unit.GetUnitSkillIndex(sPacket.skillID) is >= 0 and var slot)
                {
                    unit.m_aUnitSkillLevel[slot] = sPacket.skillLevel;
                }
                else
                {
                    Log.Error($"Can't Find Skill {sPacket.skillID} from Unit {unit.m_UnitID}(Uid {unit.m_UnitUID})");
                }
            }
        );
        ZVCUIUnitInfo.OpenedInstance?.OnRecv(sPacket);
        ZVCUILab.OpenedInstance?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FAVORITE_UNIT_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ChangeUnit(sPacket.unitUid, unit => unit.isFavorite = sPacket.isFavorite);
        }
    }

    public static void OnRecv(ZVMPacket_SET_UNIT_SKIN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ChangeUnit(sPacket.unitUID, unit => unit.m_SkinID = sPacket.skinID);
        }
    }

    /// <summary>Changes a unit, trophy or ship if the player has it, and tells the screens.</summary>
    static void ChangeUnit(long uid, Action<ZVMUnitData> change)
    {
        // A uid that is not found ends here silently, and the change is not run.
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is { } army && army.GetUnitOrShipFromUID(uid) is { } unit)
        {
            change(unit);
            army.UpdateData(unit);
        }
    }
}
