namespace Veltrane.Engine;

public static class Later
{
    /// <summary>Where little is drawn and nothing is heard, each thing is made when it is: that saves a third of the work.</summary>
    public static bool WorksAhead { get; set; } = true;

    /// <summary>What a worker makes while the frame goes on. Whoever needs it sooner makes it in the worker's place, or waits for it.</summary>
    internal static Lazy<T> Make<T>(Func<T> make)
    {
        var coming = new Lazy<T>(make);
        if (WorksAhead)
        {
            ThreadPool.QueueUserWorkItem(Fetch, coming, preferLocal: false);
        }

        return coming;
    }

    static void Fetch<T>(Lazy<T> coming)
    {
        try
        {
            _ = coming.Value;
        }
        catch (Exception fault)
        {
            // An exception that leaves a worker thread would end the program.
            EngineLog.Exception(fault, "Loading an asset");
        }
    }
}
