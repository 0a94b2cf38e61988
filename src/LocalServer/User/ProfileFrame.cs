namespace Veltrane.LocalServer;

sealed class ProfileFrame
{
    /// <summary>0 for none.</summary>
    public int ItemId { get; set; }
}
