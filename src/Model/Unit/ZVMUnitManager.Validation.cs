/*
 * Checks the battle files read so far for animation and damage effect names that lead nowhere.
 * CheckValidation picks the units and adds up what CheckState counts for each of their states;
 * CheckState logs each gap through its local Report. ErrorAndExit comes only after the whole sum,
 * so one run lists all the gaps it finds.
 */
namespace Veltrane.Model;

public static partial class ZVMUnitManager
{
    /// <summary>Reports the animations and damage effects that the battle files read so far name and nobody has.</summary>
    public static void CheckValidation()
    {
        // The pattern also turns away a unit whose m_UnitTempletBase is null, which is what the
        // null-forgiving operator in the sum relies on.
        var invalidCount = m_dicZVMUnitTempletStrID
            .Values.Where(unit =>
                unit.m_UnitTempletBase is { m_ZVM_UNIT_TYPE: not ZVM_UNIT_TYPE.NUT_SYSTEM } unitBase && !unitBase.IsTrophy()
            )
            .Sum(unit => unit.m_dicZVMUnitState.Values.Sum(state => CheckState(unit.m_UnitTempletBase!, state)));
        if (invalidCount > 0)
        {
            Log.ErrorAndExit($"[UnitTemplet] 유닛 스크립트 정합성 체크에 실패 했습니다. invalidCount : {invalidCount}");
        }
    }

    /// <summary>
    /// Returns a count, not a flag: a state with an unknown animation and two unknown effects gives
    /// 3.
    /// </summary>
    static int CheckState(ZVMUnitTempletBase unit, ZVMUnitState state)
    {
        var invalidCount = 0;
        // A state may go without an animation. For a named one, a length of about zero is taken to
        // mean that the sprite lacks it.
        if (
            state.m_AnimName.Length > 0
            && ZVMAnimDataManager.GetAnimTimeMax(unit.m_SpriteBundleName, unit.m_SpriteName, state.m_AnimName).IsNearlyZero()
        )
        {
            Report("애니메이션이", $"AniName : {state.m_AnimName}");
        }

        foreach (var effect in state.m_listZVMEventDamageEffect)
        {
            if (ZVMDETempletManager.GetDETemplet(effect.m_DEName) is null)
            {
                Report("데미지 이펙트가", $"DEName : {effect.m_DEName}");
            }

            // The PvP name is optional: one of zero or one character counts as unset and is not
            // looked up.
            if (effect.m_DENamePVP.Length > 1 && ZVMDETempletManager.GetDETemplet(effect.m_DENamePVP) is null)
            {
                Report("데미지 이펙트(m_DENamePVP)가", $"DEName : {effect.m_DENamePVP}");
            }
        }

        return invalidCount;

        void Report(string kind, string name)
        {
            invalidCount++;
            Log.Error(
                $"[UnitTemplet] 유닛 상태에 따른 {kind} 존재하지 않음 UnitStrID : {unit.m_UnitStrID}, StateName : {state.m_StateName}, {name}"
            );
        }
    }
}
