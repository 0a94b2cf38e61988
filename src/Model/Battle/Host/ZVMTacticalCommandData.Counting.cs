namespace Veltrane.Model;

public sealed partial class ZVMTacticalCommandData
{
    public void Update(float deltaTime) => throw new NotImplementedException();

    public void AddComboCount() => throw new NotImplementedException();

    /// <summary>Null when all goals are met.</summary>
    public ZVMTacticalCombo? GetZVMTacticalComboGoal() => throw new NotImplementedException();

    public void DeepCopyFromSource(ZVMTacticalCommandData source) => throw new NotImplementedException();
}
