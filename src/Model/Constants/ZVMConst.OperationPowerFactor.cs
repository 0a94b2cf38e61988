/*
 * Turns a unit's role and its grade into the whole numbers that feed its operation power.
 * GetClassValue and GetGradeValue are independent lookups without state, and both throw
 * InvalidOperationException for input they have no value for.
 */
namespace Veltrane.Model;

public static partial class ZVMConst
{
    /// <summary>What a unit's role and grade are worth in its operation power.</summary>
    public static class OperationPowerFactor
    {
        public const int ClassValueOfStriker = 850;
        public const int ClassValueOfRanger = 850;
        public const int ClassValueOfDefender = 900;
        public const int ClassValueOfSniper = 900;
        public const int ClassValueOfSuppoter = 800;
        public const int ClasValueOfSiege = 700;
        public const int ClassValueOfTower = 700;

        /// <summary>
        /// GetGradeValue picks among these by grade and two flags. An awakened SSR gets 10075
        /// whether or not it is rearmed, because that arm ignores bRearm. Rearming lifts SR from
        /// 9125 to 9275 and SSR from 9500 to 9675. Awakening exists for SSR only and rearming for
        /// SR and SSR only, so an awakened SR or a rearmed R throws.
        /// </summary>
        public const int GradeValueOfN = 8600;
        public const int GradeValueOfR = 8850;
        public const int GradeValueOfSR = 9125;
        public const int GradeValueOfSSR = 9500;
        public const int GradeValueOfRearmSR = 9275;
        public const int GradeValueOfRearmSSR = 9675;
        public const int GradeValueOfAwakenSSR = 10075;

        /// <summary>
        /// Neither method applies these factors; they return the plain values.
        /// </summary>
        public const float AdjustmentFactorOfUnit = 0.6f;
        public const float AdjustmentFactorOfEquip = 0.5f;

        /// <summary>
        /// A new role needs an arm here, or its units throw.
        /// </summary>
        public static int GetClassValue(ZVM_UNIT_ROLE_TYPE unitRoleType) =>
            unitRoleType switch
            {
                ZVM_UNIT_ROLE_TYPE.NURT_STRIKER => ClassValueOfStriker,
                ZVM_UNIT_ROLE_TYPE.NURT_RANGER => ClassValueOfRanger,
                ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER => ClassValueOfDefender,
                ZVM_UNIT_ROLE_TYPE.NURT_SNIPER => ClassValueOfSniper,
                ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER => ClassValueOfSuppoter,
                ZVM_UNIT_ROLE_TYPE.NURT_SIEGE => ClasValueOfSiege,
                ZVM_UNIT_ROLE_TYPE.NURT_TOWER => ClassValueOfTower,
                _ => throw new InvalidOperationException("invalid unitRoleType"),
            };

        /// <summary>Awakening wins over rearming.</summary>
        public static int GetGradeValue(ZVM_UNIT_GRADE unitGrade, bool bAwaken, bool bRearm) =>
            (unitGrade, bAwaken, bRearm) switch
            {
                (ZVM_UNIT_GRADE.NUG_SSR, true, _) => GradeValueOfAwakenSSR,
                (ZVM_UNIT_GRADE.NUG_SR, false, true) => GradeValueOfRearmSR,
                (ZVM_UNIT_GRADE.NUG_SSR, false, true) => GradeValueOfRearmSSR,
                (ZVM_UNIT_GRADE.NUG_N, false, false) => GradeValueOfN,
                (ZVM_UNIT_GRADE.NUG_R, false, false) => GradeValueOfR,
                (ZVM_UNIT_GRADE.NUG_SR, false, false) => GradeValueOfSR,
                (ZVM_UNIT_GRADE.NUG_SSR, false, false) => GradeValueOfSSR,
                _ => throw new InvalidOperationException("invalid unitGrade"),
            };
    }
}
