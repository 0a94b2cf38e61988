namespace Veltrane.Client;

/// <summary>Sets a variable for other tasks of the tree, and for callers outside of it.</summary>
public sealed class BTSetBoolVariable : BehaviourTask
{
    public string name = "";
    public bool value;

    protected override void OnStart()
    {
        if (Tree.FindVariable(name) is SharedBool flag)
        {
            flag.Value = value;
        }
    }

    protected override BehaviourStatus OnTick() => BehaviourStatus.Success;
}
