namespace Veltrane.Client;

/// <summary>What the recruitment screens ask of a contract.</summary>
static class ContractLooks
{
    extension(ContractTempletBase contract)
    {
        public IEnumerable<ZVMUnitTempletBase> PickUps =>
            ((contract as ContractTempletV2)?.UnitPoolTemplet?.UnitTemplets ?? [])
                .Where(static unit => unit.PickUpTarget)
                .Select(static unit => unit.UnitTemplet);

        /// <summary>The units that a full count of tries can bring.</summary>
        public List<ZVMUnitTempletBase> BonusUnits =>
            [.. contract.PickUps.Where(static unit => unit.m_ZVM_UNIT_GRADE == ZVM_UNIT_GRADE.NUG_SSR)];

        public bool IsClassified =>
            ZVCContractCategoryTemplet.Find(contract.Category)?.m_Type switch
            {
                ZVCContractCategoryTemplet.TabType.Awaken => true,
                ZVCContractCategoryTemplet.TabType.FollowTarget => contract.PickUps.Any(static unit => unit.m_bAwaken),
                _ => false,
            };

        /// <summary>Whether the guarantee has brought this unit already; it brings the others first.</summary>
        public bool HasBrought(ZVMUnitTempletBase unit) =>
            ZVCContractDataMgr.Current.GetCurSelectableUnitList(contract.Key) is { Count: > 0 } open && !open.Contains(unit.m_UnitID);
    }

    extension(ContractTempletV2 contract)
    {
        public bool IsInFreeDays =>
            contract.m_resetFreeCount || !ZVCSynchronizedTime.IsFinished(contract.GetDateStartUtc().AddDays(contract.m_freeCountDays));

        /// <summary>Tries until a featured unit is certain; null where none is.</summary>
        public int? TriesToBonus =>
            contract.m_ContractBonusCountGroupID != 0 && ZVCContractDataMgr.Current.IsActiveContrctConfirmation(contract.Key)
                ? contract.m_ContractBounsItemReqireCount
                    - ZVCContractDataMgr.Current.GetContractBonusCnt(contract.m_ContractBonusCountGroupID)
                : null;
    }
}
