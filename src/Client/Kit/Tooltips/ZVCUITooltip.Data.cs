/*
 * Ties each kind of tooltip record to the layout that shows it. A record fixes its DataType when
 * it is constructed, Open passes that type to GetName to learn which layout to instantiate, and
 * the body on that layout receives the record. That body must be a TooltipBody of the same record
 * class, or SetData only logs an error. A new kind therefore needs an enum member, a name, a
 * record and a matching body.
 */
namespace Veltrane.Client;

// What the bodies show.
public sealed partial class ZVCUITooltip
{
    public enum DataType
    {
        None,
        Item,
        ShipSkill,
        UnitSkill,
        SkillLevel,
        Text,
        Ship,
        Unit,
        DiveArtifact,
        TacticalCommand,
        OperatorSkill,
        OperatorSkillCombo,
        Etc,
    }

    /// <summary>
    /// A type without a case, such as None, gives an empty name, and Open would request a layout by
    /// that.
    /// </summary>
    static string GetName(DataType type) =>
        type switch
        {
            DataType.Item => "ZVM_UI_POPUP_TOOLTIP_ITEM",
            DataType.ShipSkill => "ZVM_UI_POPUP_TOOLTIP_SKILL",
            DataType.UnitSkill => "ZVM_UI_POPUP_TOOLTIP_SKILL_UNIT",
            DataType.SkillLevel => "ZVM_UI_POPUP_TOOLTIP_SKILL_LEVEL",
            DataType.Text => "ZVM_UI_POPUP_TOOLTIP_TEXT",
            DataType.Ship => "ZVM_UI_POPUP_TOOLTIP_SHIP",
            DataType.Unit => "ZVM_UI_POPUP_TOOLTIP_UNIT",
            DataType.DiveArtifact => "ZVM_UI_POPUP_TOOLTIP_ARTIFACT",
            DataType.TacticalCommand => "ZVM_UI_POPUP_TOOLTIP_TACTICAL_COMMAND",
            DataType.OperatorSkill => "ZVM_UI_POPUP_TOOLTIP_SKILL_OPERATOR",
            DataType.OperatorSkillCombo => "ZVM_UI_POPUP_TOOLTIP_SKILL_OPERATOR_COMBO",
            DataType.Etc => "ZVM_UI_POPUP_TOOLTIP_ETC",
            _ => "",
        };

    /// <summary>
    /// Derived records pass the type themselves, so whoever builds one cannot pair it with the
    /// wrong layout.
    /// </summary>
    public abstract record Data(DataType Type);

    public sealed record ItemData(ZVCUISlot.SlotData Slot) : Data(DataType.Item);

    public sealed record ShipSkillData(ZVMShipSkillTemplet ShipSkillTemplet) : Data(DataType.ShipSkill);

    public sealed record UnitSkillData(ZVMUnitSkillTemplet UnitSkillTemplet, int UnitStarGradeMax, int UnitLimitBreakLevel)
        : Data(DataType.UnitSkill);

    public sealed record SkillLevelData(ZVMUnitSkillTemplet SkillTemplet) : Data(DataType.SkillLevel);

    public sealed record TextData(string Text) : Data(DataType.Text);

    /// <summary>
    /// The unit's own type picks the layout: NUT_NORMAL gives Unit, every other value gives Ship.
    /// The templet is read during construction, so it must not be null.
    /// </summary>
    public sealed record UnitData(ZVCUISlot.SlotData Slot, ZVMUnitTempletBase UnitTempletBase)
        : Data(UnitTempletBase.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL ? DataType.Unit : DataType.Ship);

    public sealed record DiveArtifactData(ZVCUISlot.SlotData Slot) : Data(DataType.DiveArtifact);

    public sealed record TacticalCommandData(ZVMTacticalCommandTemplet TacticalCommandTemplet) : Data(DataType.TacticalCommand);

    public sealed record OperatorSkillData(ZVMOperatorSkillTemplet skillTemplet, int skillLevel) : Data(DataType.OperatorSkill);

    public sealed record OperatorSkillComboData(IReadOnlyList<ZVMTacticalCombo> skillCombo) : Data(DataType.OperatorSkillCombo);

    public sealed record EtcData(string m_Title, string m_Desc) : Data(DataType.Etc);
}
