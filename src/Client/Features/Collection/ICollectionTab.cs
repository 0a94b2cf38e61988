namespace Veltrane.Client;

interface ICollectionTab
{
    /// <summary>Fills the tab anew.</summary>
    void Open();

    /// <summary>After another screen lay on top: what was claimed or voted there may show.</summary>
    void Refresh() { }

    /// <summary>Called when the collection closes.</summary>
    void Clear() { }
}
