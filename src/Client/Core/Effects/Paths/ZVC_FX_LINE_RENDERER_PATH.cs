namespace Veltrane.Client;

/// <summary>Gives a line the shape of a path, once.</summary>
public sealed class ZVC_FX_LINE_RENDERER_PATH : Component
{
    /// <summary>None: the one on the own object.</summary>
    public ZVC_FX_PATH? Path;

    /// <summary>The line has two to the power of this many pieces.</summary>
    public int Resolution = 4;

    /// <summary>None: the one on the own object.</summary>
    public LineRenderer? LR;

    protected override void OnCreated()
    {
        (Path, LR) = (Path ?? GetComponent<ZVC_FX_PATH>(), LR ?? GetComponent<LineRenderer>());
        if (Path is null || LR is null)
        {
            EngineLog.Warning((Path is null ? "Null ZVC_FX_PATH -> " : "Null LineRenderer -> ") + Name);
            return;
        }

        var vertexCount = 1 << Resolution;
        LR.UseWorldSpace = false;
        LR.Points = [.. Enumerable.Range(0, vertexCount + 1).Select(i => Path.GetPoint((float)i / vertexCount, Space.Self))];
    }
}
