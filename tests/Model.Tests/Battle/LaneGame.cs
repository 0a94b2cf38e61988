namespace Veltrane.Model.Tests;

/// <summary>A match that deals damage and lets effects fly, and does nothing by itself.</summary>
sealed class LaneGame : ZVMGame
{
    public LaneGame()
    {
        m_ZVM_GAME_CLASS_TYPE = ZVM_GAME_CLASS_TYPE.NGCT_GAME_SERVER;
        Effects.Init(this);
    }

    public ZVMDamageEffectManager Effects { get; } = new();

    public override ZVMDamageEffectManager GetDEManager() => Effects;

    public override ZVMDamageEffect? GetDamageEffect(int DEUID) => Effects.GetDamageEffect((short)DEUID);
}
