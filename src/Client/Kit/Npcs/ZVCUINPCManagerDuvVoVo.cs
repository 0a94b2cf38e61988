namespace Veltrane.Client;

/// <summary>The manager of the headquarters.</summary>
public sealed class ZVCUINPCManagerDuvVoVo : ZVCUINPCSpine
{
    public override string LUA_ASSET_NAME => "LUA_NPC_MANAGER_REZODAZ_TEMPLET";

    public override NPC_TYPE NPCType => NPC_TYPE.MANAGER_REZODAZ;

    protected override bool PansScene => true;
}
