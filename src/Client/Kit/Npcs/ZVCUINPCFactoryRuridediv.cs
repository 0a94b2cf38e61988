namespace Veltrane.Client;

/// <summary>The smith of the factory.</summary>
public sealed class ZVCUINPCFactoryRuridediv : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.FACTORY_RURIDEDIV;

    protected override bool PansScene => true;
}
