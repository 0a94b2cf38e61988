/*
 * Checks an upgrade recipe against the equipment and item tables. Validate compares the main stats
 * of the core and the result, then goes through both material lists. Findings are reported and
 * checking goes on, so one run lists all problems of a recipe.
 */
namespace Veltrane.Model;

public sealed partial class ZVMItemEquipUpgradeTemplet
{
    /// <summary>
    /// Needs Join to have run: while either templet is null, the main stats are not compared.
    /// </summary>
    public void Validate()
    {
        // What the join did not find is reported already.
        if (
            CoreEquipTemplet is not null
            && UpgradeEquipTemplet is not null
            && CoreEquipTemplet.m_StatType != UpgradeEquipTemplet.m_StatType
        )
        {
            Report(
                "업그레이드 장비의 메인 스텟 정보가 불일치. "
                    + $"coreEquipTemplet.StatType:{CoreEquipTemplet.m_StatType} upgradeEquipTemplet.StatType:{UpgradeEquipTemplet.m_StatType}"
            );
        }

        ValidateEquipMaterials();
        ValidateMiscMaterials();
    }

    void ValidateEquipMaterials()
    {
        var repeated = equipMaterials.RepeatedIds();
        if (repeated.Length > 0)
        {
            Report($"업그레이드 장비 재료 중복. duplicateEquipId:{repeated}");
        }

        foreach (var material in equipMaterials)
        {
            if (ZVMItemManager.GetEquipTemplet(material.ItemId) is null)
            {
                Report($"업그레이드 재료 장비 정보가 없음. material_Id:{material}");
            }

            // Together with the check for repeated ids, this allows one piece of a kind per
            // recipe: two of the same are reported both as one entry with count 2 and as two
            // entries with count 1.
            if (material.Count != 1)
            {
                Report($"업그레이드 재료 장비 필요 개수가 1이 아님. material_Id:{material}");
            }
        }
    }

    void ValidateMiscMaterials()
    {
        var repeated = miscMaterials.RepeatedIds();
        if (repeated.Length > 0)
        {
            Report($"업그레이드 misc 재료 중복. duplicateMiscId:{repeated}");
        }

        foreach (var material in miscMaterials)
        {
            if (ZVMItemManager.GetItemMiscTempletByID(material.ItemId) is null)
            {
                Report($"업그레이드 재료 mics 정보가 없음. material_Id:{material.ItemId}");
            }

            // The credit cost is the first entry of this list, so a recipe that costs 0 credits is
            // reported as well.
            if (material.Count <= 0)
            {
                Report($"업그레이드 재료 misc 필요 개수가 0 이하. material_Id:{material.ItemId}, material_count:{material.Count}");
            }
        }
    }
}
