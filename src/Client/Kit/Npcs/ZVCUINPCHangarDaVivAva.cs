namespace Veltrane.Client;

/// <summary>The engineer of the hangar.</summary>
public sealed class ZVCUINPCHangarDaVivAva : ZVCUINPCSpine
{
    public override string LUA_ASSET_NAME => "LUA_NPC_HANGAR_DAVIVAVA_TEMPLET";

    public override NPC_TYPE NPCType => NPC_TYPE.HANGAR_DAVIVAVA;

    protected override bool PansScene => true;
}
