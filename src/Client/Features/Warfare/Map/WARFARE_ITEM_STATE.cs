namespace Veltrane.Client;

/// <summary>Of a container: nothing there, perhaps one, one, or one that is being picked up.</summary>
public enum WARFARE_ITEM_STATE
{
    None,
    Question,
    Item,
    Recv,
}
