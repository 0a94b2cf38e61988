namespace Veltrane.Engine;

/// <summary>Keeps a fault where it happened: it is logged with its object, and the frame goes on.</summary>
static class Guard
{
    /// <summary>The hook is called with the component, so that no call makes a delegate of its own.</summary>
    public static void Run(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, component.ToString());
        }
    }

    public static void Run(string what, Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, what);
        }
    }
}
