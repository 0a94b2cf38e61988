/*
 * Creates units, resets them, gives them their first skill levels and turns them into another
 * form. The constructors with arguments run the parameterless one first, so Init has already
 * cleared the object when they write their values. Init and Rearm both work in place: Init drops
 * the identity, while Rearm keeps the UID and the owner.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    public ZVMUnitData()
    {
        // The entries must exist before Init, which only zeroes those it finds. CopyOver depends
        // on this length as well, because it does not extend a list.
        m_listStatEXP.AddRange(Enumerable.Repeat(0, StatExpCount));
        Init();
    }

    public ZVMUnitData(long userUid, int unitId, long unitUid, short limitBreakLv, int loyalty, bool isPermanentContract, bool isLock)
        : this()
    {
        m_UserUID = userUid;
        m_UnitID = unitId;
        m_UnitUID = unitUid;
        m_LimitBreakLevel = limitBreakLv;
        this.loyalty = loyalty;
        this.isPermanentContract = isPermanentContract;
        m_bLock = isLock;
        // Has to come after Init, which sets all skill levels to 0.
        FillSkillLevelByUnitID(unitId);
    }

    public ZVMUnitData(
        int unit_id,
        long unit_uid,
        bool islock,
        bool isPermanentContract,
        bool isSeized,
        bool fromContract,
        bool isFavorite = false
    )
        : this()
    {
        m_UnitID = unit_id;
        m_UnitUID = unit_uid;
        m_bLock = islock;
        this.isPermanentContract = isPermanentContract;
        this.isSeized = isSeized;
        this.fromContract = fromContract;
        this.isFavorite = isFavorite;
        FillSkillLevelByUnitID(unit_id);
    }

    /// <summary>Skill levels stay 0.</summary>
    public ZVMUnitData(ZVMDummyUnitData dummyUnit)
        : this() => FillDataFromDummy(dummyUnit);

    /// <summary>Back to a level 1 unit without id. Skin, loyalty, contract, favourite and office fields stay.</summary>
    public void Init()
    {
        m_UnitID = 0;
        m_UnitLevel = 1;
        m_iUnitLevelEXP = 0;
        m_fInjury = 0;
        m_LimitBreakLevel = 0;
        m_bLock = false;
        m_UnitUID = 0;
        m_UserUID = 0;
        for (var index = 0; index < m_listStatEXP.Count; index++)
        {
            m_listStatEXP[index] = 0;
        }

        ResetEquipment();
        m_listGameUnitUID.Clear();
        m_listGameUnitUIDChange.Clear();
        m_listNearTargetRange.Clear();
        SetDungeonRespawnUnitTemplet(null);
        m_fLastRespawnTime = -1;
        m_fLastDieTime = -1;
        m_bSummonUnit = false;
        Array.Clear(m_aUnitSkillLevel);
        m_regDate = ServiceTime.UtcNow;
        // Replaced and not cleared: after FillDataFromAsyncUnitData the old list also belongs to
        // its source, which clearing would empty.
        ShipCommandModule = [];
    }

    /// <summary>Level 1 for each skill that a character unit has. Ships and others keep their levels.</summary>
    public void FillSkillLevelByUnitID(int unitID)
    {
        // An ID below 1 returns quietly; a positive ID without a templet is logged.
        if (unitID < 1)
        {
            return;
        }

        if (ZVMUnitManager.GetUnitTempletBase(unitID) is not { } templet)
        {
            Log.Error($"Can not found Unit ID. {unitID}");
            return;
        }

        if (templet.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            return;
        }

        // Overwrites the levels that are there, so a trained unit falls back to level 1. With five
        // slots and four skills the result is 1, 1, 1, 1, 0.
        for (var slot = 0; slot < m_aUnitSkillLevel.Length; slot++)
        {
            m_aUnitSkillLevel[slot] = slot < templet.GetSkillCount() ? 1 : 0;
        }
    }

    /// <summary>Turns the unit into the next form of its line: level 1 again, and locked. Skills it had keep their levels.</summary>
    public void Rearm(int newUnitId, ZVMUnitTempletBase fromUnitTemplet, ZVMUnitTempletBase toUnitTemplet)
    {
        // Limit break, loyalty, skin and equipment are left alone, so they carry over to the new
        // form.
        m_UnitID = newUnitId;
        m_UnitLevel = 1;
        m_iUnitLevelEXP = 0;
        m_bLock = true;
        // Only slots that the new form adds are set. Going from four skills to five writes index 4
        // and leaves 0 to 3; with no added skills the loop does not run. The new count must fit
        // the level array.
        for (var slot = fromUnitTemplet.GetSkillCount(); slot < toUnitTemplet.GetSkillCount(); slot++)
        {
            m_aUnitSkillLevel[slot] = 1;
        }
    }
}
