namespace Veltrane.Client;

/// <summary>The keeper of the guilds' shop, who has no voice.</summary>
public sealed class ZVCUINPCShopConsortium : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.STORE_SIGMA;
}
