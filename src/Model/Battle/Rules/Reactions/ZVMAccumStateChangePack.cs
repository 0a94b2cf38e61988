/*
 * Puts a list of state changes under one shared condition, exposed through the base class's
 * Condition.
 */
namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMAccumStateChangePack : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public List<ZVMAccumStateChange> m_listAccumStateChange = [];

    public override ZVMEventCondition Condition => m_Condition;
}
