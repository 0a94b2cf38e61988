namespace Veltrane.Client;

/// <summary>Tells others of the tree, and whoever asks it from outside.</summary>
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
