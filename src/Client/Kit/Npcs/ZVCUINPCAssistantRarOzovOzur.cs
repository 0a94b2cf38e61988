/*
 * Ties the assistant's lines to the shared behaviour of the illustrations and lets a drag pan the
 * scene.
 */
namespace Veltrane.Client;

/// <summary>The professor's assistant.</summary>
public sealed class ZVCUINPCAssistantRarOzovOzur : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.ASSISTANT_RAROZOVOZUR;

    protected override bool PansScene => true;
}
