namespace Veltrane.Client;

/// <summary>The shopkeeper.</summary>
public sealed class ZVCUINPCShop : ZVCUINPCSpine
{
    public override string LUA_ASSET_NAME => "LUA_NPC_STORE_VEZAZO_TEMPLET";

    public override NPC_TYPE NPCType => NPC_TYPE.STORE_VEZAZO;
}
