namespace Veltrane.Model;

public partial class ZVMGame
{
    /// <summary>Makes ready for a new battle.</summary>
    public virtual void Init() => throw new NotImplementedException();

    /// <summary>Every unit goes back to the pool of objects.</summary>
    public virtual void InitUnit() => throw new NotImplementedException();

    public virtual void StartGame(bool bIntrude) => throw new NotImplementedException();

    public virtual void EndGame()
    {
    }

    /// <summary>False once the battle has ended.</summary>
    public virtual bool SetGameState(ZVM_GAME_STATE eZVM_GAME_STATE) => throw new NotImplementedException();

    public void GiveUp() => throw new NotImplementedException();

    /// <summary>Null for a match that makes no units of its own.</summary>
    public virtual ZVMUnit? CreateNewUnitObj() => throw new NotImplementedException();

    /// <summary>The match has none; its subclasses do.</summary>
    public virtual ZVMDamageEffect? GetDamageEffect(int DEUID) => null;

    public virtual ZVMDamageEffectManager? GetDEManager() => null;

    public virtual void SetDefaultTacticalCommand()
    {
    }

    public virtual void AddKillCount(ZVMUnitDataGame unitDataGame)
    {
    }

    public virtual void IsThreadSafe()
    {
    }

    public virtual float CaculateFiercePointByDamage(ZVMUnit target) => 0;

    public virtual float CaculateTrimPointByDamage(ZVMUnit target) => 0;
}
