namespace Veltrane.Client;

/// <summary>Shows the first few of its children, in the order of their names, when an event says how many.</summary>
public sealed class ZVC_FX_INDEXED_ACTIVATER : Component
{
    bool init;

    public List<SceneObject> Targets = [];

    public void Execute(int index)
    {
        if (init)
        {
            NamedRow.ShowFirst(Targets, index);
        }
    }

    protected override void OnCreated()
    {
        (Targets, init) = (NamedRow.Of(Object, Targets), true);
        Execute(0);
    }
}
