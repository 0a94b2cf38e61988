namespace Veltrane.Engine.Tests;

/// <summary>Takes some frames and notes when it starts and ends.</summary>
public sealed class Errand : BehaviourTask
{
    public static readonly List<string> Done = [];

    public string Name = "";
    public int Frames = 1;
    public BehaviourStatus Result = BehaviourStatus.Success;
    public bool StopsTree;
    public SharedString Whom = "";

    int left;

    protected override void OnStart()
    {
        left = Frames;
        Done.Add(Whom.Value.Length > 0 ? $"+{Name}({Whom})" : $"+{Name}");
    }

    protected override BehaviourStatus OnTick()
    {
        if (StopsTree)
        {
            Tree.Stop();
        }

        return --left > 0 ? BehaviourStatus.Running : Result;
    }

    protected override void OnEnd() => Done.Add($"-{Name}");
}
