namespace Veltrane.Model;

/// <summary>The numbered decks of one type.</summary>
public sealed partial class ZVMDeckSet : ISerializable
{
    public ZVM_DECK_TYPE type;
    public List<ZVMDeckData> decks = [];

    public ZVMDeckSet()
    {
    }
}
