namespace Veltrane.Model;

/// <summary>The steps of a frame.</summary>
public partial class ZVMGame
{
    public virtual void ProcecssGameTime() => throw new NotImplementedException();

    /// <summary>Steps every unit on the field and takes the dead off it.</summary>
    public virtual void ProcessUnit() => throw new NotImplementedException();

    public void ProcessReAttack() => throw new NotImplementedException();

    public virtual void ProcessTacticalCommand() => throw new NotImplementedException();
}
