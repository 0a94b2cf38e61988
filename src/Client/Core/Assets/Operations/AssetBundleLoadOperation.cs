namespace Veltrane.Client;

/// <summary>Work on bundles that takes several frames; routines can wait for it.</summary>
public abstract class AssetBundleLoadOperation : IWait
{
    bool IWait.IsDone => IsDone();

    /// <summary>One step a frame. False: the manager need not ask again.</summary>
    public abstract bool Update();

    public abstract bool IsDone();
}
