namespace Veltrane.Engine;

/// <summary>Keeps a fault where it happened: it is logged with its object, and the frame goes on.</summary>
static class Guard
{
    public static void Run(Component component, Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, component.ToString());
        }
    }
}
