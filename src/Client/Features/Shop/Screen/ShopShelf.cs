namespace Veltrane.Client;

/// <summary>Where tabs of some display types show their products: a list, or pages to swipe through.</summary>
public sealed class ShopShelf : Component
{
    public List<ShopDisplayType> slotTypes = null!;
    public ZVCUIShopSlotBase slotPrefab = null!;

    /// <summary>In its place for cells of at least this height: words below the picture.</summary>
    public ZVCUIShopSlotBase? tallPrefab;
    public float tallHeight;
    public LoopingList? scrollRect;
    public ZVCUIComDragSelectablePanel? draggablePanel;

    bool IsTall => tallPrefab is not null && scrollRect?.Content?.GetComponent<GridGroup>()?.CellSize.Y >= tallHeight;

    public void Init(Action<ZVCUIShopSlotBase> initSlot, Action<ZVCUIShopSlotBase, int> fillSlot)
    {
        if (scrollRect is not null)
        {
            _ = new CellPool<ZVCUIShopSlotBase>(scrollRect, () => IsTall ? tallPrefab! : slotPrefab, fillSlot, initSlot);
            ZVCUtil.SetScrollHotKey(scrollRect);
        }

        if (draggablePanel is not null)
        {
            draggablePanel.Init(bBannerRotation: false, bUseHotkey: true);
            PagePool.Lend(draggablePanel, slotPrefab, fillSlot, initSlot);
        }
    }

    /// <summary>Hides itself for a type that is not its own.</summary>
    public void Show(ShopDisplayType type, int count)
    {
        Object.SetActive(slotTypes.Contains(type));
        if (Object.ActiveSelf)
        {
            scrollRect?.TotalCount = count;
            scrollRect?.PrepareCells();
            scrollRect?.JumpTo(0);
            draggablePanel?.TotalCount = count;
            draggablePanel?.CurrentIndex = 0;
            Refill();
        }
    }

    public void Refill()
    {
        if (Object.ActiveSelf)
        {
            scrollRect?.Refresh(force: true);
            draggablePanel?.SetIndex(draggablePanel.CurrentIndex);
        }
    }
}
