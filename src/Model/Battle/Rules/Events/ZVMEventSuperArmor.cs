/*
 * Carries the super armor level that holds during the inherited time window.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventSuperArmor : ZVMWindowEvent
{
    public ZVM_SUPER_ARMOR_LEVEL m_SuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
}
