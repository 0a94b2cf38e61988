namespace Veltrane.Model;

public sealed partial class ZVMUnitTemplet
{
    /// <summary>Copies everything but the unit's description and stats. States that only this templet has stay.</summary>
    public void DeepCopyFromSource(ZVMUnitTemplet source)
    {
        CopyFields(source);
        m_dicAttackStateType.Clear();
        foreach (var (id, kind) in source.m_dicAttackStateType)
        {
            m_dicAttackStateType.Add(id, kind);
        }

        foreach (var state in source.m_dicZVMUnitState.Values)
        {
            if (m_dicZVMUnitStateID.TryGetValue(state.m_StateID, out var own))
            {
                own.DeepCopyFromSource(state);
            }
            else
            {
                AddCopy(state);
            }
        }
    }

    void AddCopy(ZVMUnitState state)
    {
        var copy = new ZVMUnitState();
        copy.DeepCopyFromSource(state);
        // A state of that name under another id makes room: it could no longer be reached by name.
        m_dicZVMUnitState[copy.m_StateName] = copy;
        m_dicZVMUnitStateID.Add(copy.m_StateID, copy);
    }
}
