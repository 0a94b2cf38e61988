/*
 * Turns the thing to be explained into a list of records and hands it to the Open that takes
 * records, which stacks one body for each in list order. When the argument is null, or the unit or
 * operator skill looked up here is not found, the overloads return before that call, so bodies
 * already on screen stay.
 */
using System.Numerics;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

// Which bodies explain which thing.
public sealed partial class ZVCUITooltip
{
    public void Open(SlotData? slotData, Vector2? touchPos)
    {
        switch (slotData?.eType)
        {
            // A null slot makes the switched value null and ends here, so the later cases can read
            // slotData without a check.
            case null:
                break;
            case eSlotMode.Unit or eSlotMode.UnitCount:
                // UnitData needs the templet to choose between the unit and ship layouts, so an
                // unknown ID opens nothing.
                if (ZVMUnitTempletBase.Find(slotData.ID) is { } unit)
                {
                    Open([new UnitData(slotData, unit)], touchPos);
                }

                break;
            case eSlotMode.DiveArtifact:
                Open([new DiveArtifactData(slotData)], touchPos);
                break;
            default:
                Open([new ItemData(slotData), new TextData(GetDesc(slotData.eType, slotData.ID))], touchPos);
                break;
        }
    }

    /// <summary>
    /// A mode other than Etc passes an empty list, which still clears the earlier bodies and lays
    /// out a panel without any.
    /// </summary>
    public void Open(eSlotMode mode, string title, string desc, Vector2? touchPos) =>
        Open(mode == eSlotMode.Etc ? [new EtcData(title, desc)] : Array.Empty<Data>(), touchPos);

    public void Open(string title, string desc, Vector2? touchPos) => Open(eSlotMode.Etc, title, desc, touchPos);

    /// <summary>
    /// Goes through a slot made from the unit's ID, so the slot overload looks the templet up again
    /// and builds the record.
    /// </summary>
    public void Open(ZVMUnitTempletBase? unit, Vector2? touchPos) =>
        Open(unit is null ? null : SlotData.MakeUnitData(unit.m_UnitID, 1), touchPos);

    public void Open(TextData? text, Vector2? touchPos)
    {
        if (!string.IsNullOrEmpty(text?.Text))
        {
            Open([text], touchPos);
        }
    }

    public void Open(ZVMShipSkillTemplet? skill, Vector2? touchPos)
    {
        if (skill is not null)
        {
            Open([new ShipSkillData(skill), new TextData(skill.GetDesc())], touchPos);
        }
    }

    public void Open(ZVMTacticalCommandTemplet? command, int level, Vector2? touchPos)
    {
        // Opens only if at least one of the two buff checks succeeds.
        if (command is not null && (command.CheckMyTeamTargetBuffExist() || command.CheckEnemyTargetBuffExist()))
        {
            Open([new TacticalCommandData(command), new TextData(Describe(command, level))], touchPos);
        }
    }

    public void Open(ZVMUnitSkillTemplet? skill, Vector2? touchPos, int unitStarGradeMax, int unitLimitBreakLevel)
    {
        if (skill is null)
        {
            return;
        }

        // Higher levels only say what they add.
        var first = skill.m_Level == 1 ? skill : ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, 1);
        // The description comes from level 1 and what higher levels add from SkillLevelData. A
        // level 3 skill so gets its own head, the level 1 text and the level list; if level 1 is
        // not found, the empty array drops only the text.
        Data[] text = first is null ? [] : [new TextData(first.GetSkillDesc())];
        Open([new UnitSkillData(skill, unitStarGradeMax, unitLimitBreakLevel), .. text, new SkillLevelData(skill)], touchPos);
    }

    public void Open(int operatorSkillID, int skillLevel, Vector2? touchPos)
    {
        if (ZVCOperatorUtil.GetSkillTemplet(operatorSkillID) is not { } skill)
        {
            return;
        }

        List<Data> records =
        [
            new OperatorSkillData(skill, skillLevel),
            new TextData(ZVCOperatorUtil.MakeOperatorSkillDesc(skill, skillLevel)),
        ];
        // The combo body is added only for a tactical skill whose target names a command with at
        // least one combo step; the pattern also fails on a missing command or list.
        if (
            skill.m_OperSkillType == OperatorSkillType.m_Tactical
            && ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(skill.m_OperSkillTarget) is { m_listComboType.Count: > 0 } command
        )
        {
            records.Add(new OperatorSkillComboData(command.m_listComboType));
        }

        Open(records, touchPos);
    }

    /// <summary>
    /// Puts a blank line between the paragraphs. A command type without a price leaves an empty
    /// last paragraph, whose separator TrimEnd removes: "A", "B" and "" join to "A\n\nB\n\n" and
    /// end as "A\n\nB".
    /// </summary>
    static string Describe(ZVMTacticalCommandTemplet command, int level)
    {
        string Effect(string buff, string text) =>
            ZVCUtilString.ApplyBuffValueToString(text, ZVMBuffManager.GetBuffTempletByStrID(buff), level, level);

        // The cast cuts the cooldown to whole seconds, so 7.9 is shown as 7.
        var price = command.m_ZVM_TACTICAL_COMMAND_TYPE switch
        {
            ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO => ZVCStringTable.GetString("SI_DP_COOLTIME_ONE_PARAM", (int)command.m_fCoolTime),
            ZVM_TACTICAL_COMMAND_TYPE.NTCT_ACTIVE => ZVCStringTable.GetString("SI_TC_COST", command.m_StartCost, command.m_CostAdd),
            _ => "",
        };
        // Buffs and descriptions are paired by index within their own team's list, so their orders
        // must agree.
        string[] paragraphs =
        [
            .. command.m_lstBuffStrID_MyTeam.Select((buff, i) => Effect(buff, command.GetTCDescMyTeam(i))),
            .. command.m_lstBuffStrID_Enemy.Select((buff, i) => Effect(buff, command.GetTCDescEnemy(i))),
            price,
        ];
        return string.Join("\n\n", paragraphs).TrimEnd();
    }
}
