using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>One or more lines of <c>bench -- lists</c>, over the game's own tables. Each class of this kind is found by itself.</summary>
public abstract class ListFigure
{
    static readonly TimeSpan Trial = TimeSpan.FromSeconds(0.4);

    /// <param name="user">Signed in, and owning nothing yet.</param>
    public abstract void Measure(Figures figures, ZVMUserData user);

    /// <summary>Arguments choose by class name; none means all.</summary>
    public static bool MeasureAll(string[] wanted)
    {
        if (wanted is [ScreenFigure.Word, .. var named])
        {
            return ScreenFigure.MeasureAll(named);
        }

        var figures = new Figures();
        BenchTables.Load();
        FigureClasses.MeasureAll<ListFigure>(wanted, figure => figure.Measure(figures, SignIn()));
        return (wanted.Length > 0 || ScreenFigure.MeasureApart()) && figures.AllMet;
    }

    /// <summary>The best of many rounds.</summary>
    protected static double Milliseconds(Action work)
    {
        var (trial, best) = (Stopwatch.StartNew(), TimeSpan.MaxValue);
        for (var round = 0; round < 100 || trial.Elapsed < Trial; round++)
        {
            var watch = Stopwatch.StartNew();
            work();
            best = watch.Elapsed < best ? watch.Elapsed : best;
        }

        return best.TotalMilliseconds;
    }

    /// <summary>No frame is stepped, so the scene manager opens nothing. That it finds no bundles is not worth telling.</summary>
    static ZVMUserData SignIn()
    {
        StoredSettings.Store = new MemorySettings();
        var user = new ZVMUserData();
        var (log, errors) = (ModelCallbacks.Log, Console.Error);
        ModelCallbacks.Log = static (_, _, _) => { };
        Console.SetError(TextWriter.Null);
        new SceneObject("Bench").AddComponent<ZVCScenManager>().SetMyUserData(user);
        Console.SetError(errors);
        ModelCallbacks.Log = log;
        return user;
    }
}
