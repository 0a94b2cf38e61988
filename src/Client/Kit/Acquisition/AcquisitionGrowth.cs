/*
 * Fills the growth block of the acquisition screen: lines of text and, for a ship's upgrade, its
 * skill icons. Show picks a builder by mode and level, drops the lines that came back null, and
 * hides the block for modes that have none. The builders compare the level reached with the one
 * before it. A ship's upgrade takes its numbers from SetShipData instead, which therefore has to
 * run before Show.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVMUnitLimitBreakManager;
using Mode = Veltrane.Client.ZVCUIGameResultGetUnit.Type;

namespace Veltrane.Client;

/// <summary>The acquisition screen's account of what a limit break, a transcendence or a ship's upgrade has brought.</summary>
public sealed class AcquisitionGrowth : Component
{
    /// <summary>
    /// Level 3 is still told as a limit break, level 4 as a transcendence.
    /// </summary>
    const int LastLimitBreak = 3;
    const int HyperSkillSlot = 3;
    const int PlainMaxLevel = 100;

    /// <summary>Every ship has these from the start.</summary>
    const int FirstShipSkills = 2;

    int m_iCurSkillCnt;
    int m_iCurMaxShipLv;
    int m_iNextMaxShipLv;

    public Label m_lbLines = null!;
    public SceneObject m_objSkills = null!;

    /// <summary>Each has its mark "New" below it.</summary>
    public List<Image> m_lstSkill = null!;

    /// <summary>
    /// The values stay until the next call. Only a ship's upgrade, which has limit break level 0,
    /// reads them.
    /// </summary>
    public void SetShipData(int curSkillCnt, int curMaxLv, int nextMaxLv) =>
        (m_iCurSkillCnt, m_iCurMaxShipLv, m_iNextMaxShipLv) = (curSkillCnt, curMaxLv, nextMaxLv);

    public void Show(Mode mode, ZVCUIGameResultGetUnit.GetUnitResultData record)
    {
        var (level, unit) = (record.m_LimitBreakLevel, record.Templet!);
        // Null when there is no player or the unit is not in the army; LimitBreak then leaves out
        // what depends on the owned unit.
        var owned = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(record.m_UnitUID);
        // The guarded cases have to stand before the plain ones of the same mode, which would
        // otherwise take each level.
        string?[] lines = mode switch
        {
            Mode.Ship when level > 0 => ShipLimitBreak(unit, record.limitBreakStarCount, level),
            Mode.Ship => [GetString("SI_DP_RESULT_LIMIT_BREAK_UNIT_MAX_LEVEL_TWO_PARAM", m_iCurMaxShipLv, m_iNextMaxShipLv)],
            Mode.LimitBreak when level > LastLimitBreak => Transcendence(owned, level),
            Mode.LimitBreak => LimitBreak(unit, owned, level),
            _ => [],
        };
        Object.SetActive(lines.Length > 0);
        m_lbLines.Text = string.Join('\n', lines.OfType<string>());
        m_objSkills.SetActive(mode == Mode.Ship && level == 0);
        // The filter does not look at the icon: when the skills were hidden just above, it lets
        // none through.
        foreach (var (slot, icon) in m_lstSkill.Index().Where(_ => m_objSkills.ActiveSelf))
        {
            var skill = ZVMShipSkillManager.GetShipSkillTempletByIndex(unit, slot);
            icon.Object.SetActive(skill is not null);
            icon.Sprite = ZVCUtil.GetSkillIconSprite(skill);
            // Slots count from 0. With 3 skills before the upgrade, slot 3 is the first marked as
            // new; with a count of 0, slots 0 and 1 still stay unmarked.
            icon.Object.Find("New")?.SetActive(slot >= Math.Max(FirstShipSkills, m_iCurSkillCnt));
        }
    }

    /// <summary>
    /// The command module and maximum level lines are left out when their table rows are missing;
    /// the growth line is always there.
    /// </summary>
    static string?[] ShipLimitBreak(ZVMUnitTempletBase ship, int stars, int level) =>
        [
            ZVMShipManager.GetShipLimitBreakTemplet(ship.m_UnitID, level) is null
                ? null
                : GetString("SI_DP_SHIP_COMMANDMODULE_OPEN", level),
            MaxLevels(
                ZVMShipLevelUpTemplet.Find(stars, ship.m_ZVM_UNIT_GRADE, level - 1)?.m_ShipMaxLevel,
                ZVMShipLevelUpTemplet.Find(stars, ship.m_ZVM_UNIT_GRADE, level)?.m_ShipMaxLevel
            ),
            GetString("SI_DP_RESULT_TRANSCENDENCE_UNIT_GROWTH_DIFFERENCE_ONE_PARAM", Percent(GetLimitBreakStatMultiplierForShip, level)),
        ];

    /// <summary>
    /// Show calls this only above LastLimitBreak, so the row before is at least that of level 3.
    /// </summary>
    static string?[] Transcendence(ZVMUnitData? owned, int level) =>
        [
            GetString("SI_DP_LIMITBREAK_TRANSCENDENCE_LEVEL_ONE_PARAM", GetTranscendenceCount(owned)),
            MaxLevels(GetLBInfo(level - 1)?.m_iMaxLevel, GetLBInfo(level)?.m_iMaxLevel),
            GetString("SI_DP_RESULT_TRANSCENDENCE_UNIT_GROWTH_DIFFERENCE_ONE_PARAM", Percent(GetLimitBreakStatMultiplier, level)),
        ];

    static string?[] LimitBreak(ZVMUnitTempletBase unit, ZVMUnitData? owned, int level)
    {
        var hyper = unit.GetSkillStrID(HyperSkillSlot);
        // The unlock level has to match exactly, so the skill is announced at the level that opens
        // it and not again at later ones.
        var opensHyper =
            owned is not null && hyper.Length > 0 && ZVMUnitSkillManager.GetUnitSkillTemplet(hyper, owned)?.m_UnlockReqUpgrade == level;
        return
        [
            (GetLBInfo(level - 1), GetLBInfo(level)) is ({ } before, { } now)
                ? GetString("SI_DP_RESULT_LIMIT_BREAK_UNIT_MAX_LEVEL_TWO_PARAM", before.m_iMaxLevel, now.m_iMaxLevel)
                : null,
            GetString(
                opensHyper ? "SI_DP_RESULT_LIMIT_BREAK_UNIT_ONE_PARAM_UNLOCK_HYPER_SKILL" : "SI_DP_RESULT_LIMIT_BREAK_UNIT_ONE_PARAM",
                Percent(GetLimitBreakStatMultiplier, level)
            ),
            owned?.IsUnlockAccessory2() == true ? GetString("SI_GET_UNIT_SECOND_ACCESSORY") : null,
        ];
    }

    /// <summary>
    /// The step between two multipliers in percentage points: from 0.1 to 0.25 gives 15. Rounding
    /// comes before the cast, which would cut a float result just below 15 down to 14.
    /// </summary>
    static int Percent(Func<int, float> multiplier, int level) => (int)MathF.Round((multiplier(level) - multiplier(level - 1)) * 100);

    /// <summary>
    /// Without either of the two rows there is nothing to compare, and Show drops the null line.
    /// </summary>
    static string? MaxLevels(int? before, int? now) => before is null || now is null ? null : $"{Level(before.Value)} > {Level(now.Value)}";

    /// <summary>
    /// Only a maximum of exactly PlainMaxLevel stays uncoloured; lower ones are coloured as well as
    /// higher ones.
    /// </summary>
    static string Level(int level) =>
        level == PlainMaxLevel
            ? GetString("SI_DP_LEVEL_ONE_PARAM", level)
            : $"<color=grade-sr>{GetString("SI_DP_LEVEL_ONE_PARAM", level)}</color>";
}
