namespace Veltrane.Client;

/// <remarks>A ship's skills have no levels: each of its six grades is a ship of its own, which may have a better one in the same slot.</remarks>
public sealed partial class ZVCPopupSkillInfo
{
    const int FirstShipID = 21000;
    const int IDsPerStar = 1000;

    public List<ShipSkillSlot> m_lstShipSkillDetail = [];

    /// <param name="hasShipLv">The stars of the player's ship; 0 without one.</param>
    public void OpenForShip(int slotIdx, int UnitID, int hasShipLv)
    {
        var bestID = ZVMShipManager.GetMaxLevelShipID(UnitID);
        if (SkillOf(bestID, slotIdx) is not { } best)
        {
            Log.Error(
                ZVMUnitTempletBase.Find(bestID) is null
                    ? $"함선 정보를 획득 할 수 없습니다. id({bestID}) 의 함선정보를 확인해주세요. "
                    : $"함선 스킬정보를 확인 할 수 없습니다. shipID : {bestID} slot idx : {slotIdx}"
            );
            return;
        }

        var isLocked = hasShipLv == 0 || SkillOf(UnitID, slotIdx) is null;
        var steps = StepsOf(UnitID, slotIdx)
            .DistinctBy(static step => step.Skill.m_ShipSkillStrID)
            .Take(m_lstShipSkillDetail.Count)
            .ToList();
        var reached = steps.Count(step => step.Stars <= hasShipLv);
        var shown = reached > 0 ? steps[reached - 1].Skill : best;
        m_lbSkillName.Text = shown.GetName();
        m_lbSkillType.Text = ZVCUtilString.GetSkillTypeName(best.m_ZVM_SKILL_TYPE);
        m_lbSkillDescription.Text = shown.GetDesc();
        m_ZVCUISkillSlot.SetShipData(best, isLocked);
        ZVCUtil.SetStarRank(m_lstObjSkillLockStar, steps.FirstOrDefault().Stars, ZVCUIComStarRank.ShipStars);
        foreach (var (index, row) in m_lstShipSkillDetail.Index())
        {
            row.RANK_SLOT.SetActive(index < steps.Count);
            if (index < steps.Count)
            {
                row.Show(steps[index].Stars, steps[index].Skill, !isLocked && index < reached, !isLocked && index == reached - 1);
            }
        }

        Show(isShip: true, isLocked, isLeader: false);
    }

    static ZVMShipSkillTemplet? SkillOf(int shipID, int slot) =>
        ZVMUnitTempletBase.Find(shipID) is { } ship ? ZVMShipSkillManager.GetShipSkillTempletByIndex(ship, slot) : null;

    static IEnumerable<(int Stars, ZVMShipSkillTemplet Skill)> StepsOf(int shipID, int slot)
    {
        for (var stars = 1; stars <= ZVCUIComStarRank.ShipStars; stars++)
        {
            if (SkillOf(FirstShipID + (shipID % IDsPerStar) + (IDsPerStar * (stars - 1)), slot) is { } skill)
            {
                yield return (stars, skill);
            }
        }
    }
}
