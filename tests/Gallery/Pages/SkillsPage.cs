namespace Veltrane.Gallery;

/// <summary>Cards of equipment, skills, stars and the counters of runs.</summary>
sealed class SkillsPage : CardShelf
{
    public override string Name => "SKILLS_EQUIPMENT";

    protected override void Fill()
    {
        var set = All<ZVMItemEquipSetOptionTemplet>().First().Key;
        var pieces = All<ZVMEquipTemplet>().OrderBy(static piece => piece.m_ZVM_ITEM_TIER).ToList();
        EquipCard(pieces[0].Key);
        EquipCard(pieces[pieces.Count / 2].Key, set);
        EquipCard(pieces[^1].Key, set);
        NextRow();
        Skill(10013, isHyper: false);
        Skill(10014, isHyper: true);
        Skill(10013, isHyper: false).SetHighlight(true);
        Skill(10013, isHyper: false).LockSkill(true);
        Skill(0, isHyper: false);
        var ship = ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().Last();
        foreach (var status in Enum.GetValues<ZVCUIShipSkillSlot.eShipSkillSlotStatus>())
        {
            Add<ZVCUIShipSkillSlot>("SLOT_SHIP_SKILL").SetData(ZVMShipSkillManager.GetShipSkillTempletByIndex(ship, 0), status);
        }

        Add<ZVCUIComSkillLevelDetail>("SKILL_LEVEL").SetData(10014, bTrained: true, 2);
        Add<ZVCUIComSkillLevelDetail>("SKILL_LEVEL").SetData(10014, bTrained: false, 3);
        Add<ZVCUIOperatorTacticalSkillCombo>("OPERATOR_COMBO").SetData(Operator("VIGIL"));
        NextRow();
        Add<ZVCUIComStarRank>("STAR_RANK").SetStarRank(4, 6);
        Add<ZVCUIComStarRank>("STAR_RANK").SetStarRank(6, 6, bTranscendence: true);
        Add<ZVCUIOperationSkip>("COUNTER_SKIP").SetData(0, 0, ZVMMain.IMI_ZERODUZE, 120, 3, 1, 99);
        Add<ZVCUIOperationMultiply>("COUNTER_MULTIPLY").SetLockUI(true);
    }

    ZVCUISkillSlot Skill(int id, bool isHyper)
    {
        var slot = Add<ZVCUISkillSlot>("SLOT_SKILL");
        slot.SetData(id == 0 ? null : ZVMUnitSkillManager.GetSkillTemplet(id, 3), isHyper);
        return slot;
    }
}
