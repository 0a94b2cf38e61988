namespace Veltrane.LocalServer;

/// <summary>Somebody with an account, whether signed in or not.</summary>
public sealed class Player(PlayerRecord record)
{
    /// <summary>Another object after a failed change, so keep the player and not the record.</summary>
    public PlayerRecord Record { get; internal set; } = record;

    public ZVMUserData User => Record.Lobby.userData!;

    public long Uid => User.m_UserUID;

    /// <summary>The player's client, while there is one.</summary>
    public Session? Session { get; set; }

    /// <summary>Spares a client that lost its connection the sign-in. Empty before the first join.</summary>
    public string ReconnectKey { get; set; } = "";

    public long NewUid() => ++Record.LastUid;

    /// <summary>Takes the price, free items first, and tells what is left.</summary>
    public ZVMItemMiscData Pay(int itemId, long count)
    {
        var inventory = User.m_InventoryData;
        if (inventory.GetCountMiscItem(itemId) < count)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM);
        }

        inventory.RemoveItemMisc(itemId, count);
        return inventory.GetItemMisc(itemId)!;
    }

    /// <summary>For notices; whoever is away misses them.</summary>
    public void Send(ISerializable message) => Session?.Send(message);
}
