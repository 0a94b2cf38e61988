namespace Veltrane.Client;

/// <summary>One difficulty in the popup of an episode's rewards. The lists have an entry for each reward.</summary>
public sealed class EP_POPUP_PROGRESS : Component
{
    public EpisodeProgressBar ObjProgress = null!;
    public List<ZVCUISlot> AB_ICON_SLOT = [];

    /// <summary>How many medals it takes.</summary>
    public List<Label> TEXT = [];

    /// <summary>Shown while it can be claimed.</summary>
    public List<SceneObject> FX = [];
}
