namespace Veltrane.Model;

/// <summary>What breaking down a piece of equipment gives.</summary>
public readonly record struct OnRemoveItemData(int m_ItemID, int m_ItemCount);
