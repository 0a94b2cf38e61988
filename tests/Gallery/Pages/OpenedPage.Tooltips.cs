/*
 * Supplies one page for each kind of thing that a tooltip can explain, from items and units to
 * skills, artifacts and plain text. The entries share one ZVCUITooltip and differ in the overload
 * of Open that their arguments choose. Each opens at the middle of the screen and gets the tooltip
 * through the Tooltip property.
 */
using System.Numerics;

namespace Veltrane.Gallery;

sealed partial class OpenedPage
{
    /// <summary>
    /// Computed at each read, so it follows the current screen size: 1920 by 1080 gives (960, 540).
    /// </summary>
    static Vector2 Middle => Screen.Size / 2;

    /// <summary>Nobody holds a button here, so it must not look for that.</summary>
    static ZVCUITooltip Tooltip
    {
        // Reading this property changes the shared instance: it is disabled first and then
        // returned, so Open is called on a component that is already off.
        get
        {
            ZVCUITooltip.Instance!.Enabled = false;
            return ZVCUITooltip.Instance;
        }
    }

    static IEnumerable<OpenedPage> Tooltips() =>
        [
            new("TOOLTIP_ITEM", static () => Tooltip.Open(Item, Middle)),
            new("TOOLTIP_EQUIPMENT", static () => Tooltip.Open(ZVCUISlot.SlotData.MakeEquipData(51103, 3), Middle)),
            new("TOOLTIP_UNIT", static () => Tooltip.Open(ZVMUnitTempletBase.Find(Unit("MAREN").m_UnitID), Middle)),
            new("TOOLTIP_SHIP", static () => Tooltip.Open(ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().First(), Middle)),
            new("TOOLTIP_SKILL", static () => Tooltip.Open(Skill(3), Middle, 6, 0)),
            new("TOOLTIP_SHIP_SKILL", static () => Tooltip.Open(ZVMShipSkillManager.GetShipSkillTempletByID(20011), Middle)),
            new("TOOLTIP_OPERATOR", static () => Tooltip.Open(Army.m_dicMyOperator.Values.First().mainSkill!.id, 3, Middle)),
            new("TOOLTIP_PASSIVE", static () => Tooltip.Open(Army.m_dicMyOperator.Values.First().subSkill!.id, 8, Middle)),
            new("TOOLTIP_COMMAND", static () => Tooltip.Open(Command, 1, Middle)),
            new("TOOLTIP_ARTIFACT", static () => Tooltip.Open(Artifact, Middle)),
            new("TOOLTIP_TEXT", static () => Tooltip.Open("Reinforced bolts", "Hold a ship together a little longer.", Middle)),
        ];

    /// <summary>
    /// Follows the first operator's main skill to its templet, whose m_OperSkillTarget is the
    /// string id of the command. The army needs at least one operator.
    /// </summary>
    static ZVMTacticalCommandTemplet? Command =>
        ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(
            ZVCOperatorUtil.GetSkillTemplet(Army.m_dicMyOperator.Values.First().mainSkill!.id)!.m_OperSkillTarget
        );

    static ZVCUISlot.SlotData Artifact => ZVCUISlot.SlotData.MakeDiveArtifactData(All<ZVMDiveArtifactTemplet>().First().Key, 1);
}
