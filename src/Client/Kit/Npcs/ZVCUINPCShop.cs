/*
 * Gives the shopkeeper's lines to the shared behaviour; a drag does not pan the scene here.
 */
namespace Veltrane.Client;

/// <summary>The shopkeeper.</summary>
public sealed class ZVCUINPCShop : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.STORE_VEZAZO;
}
