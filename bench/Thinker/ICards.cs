namespace Veltrane.Bench;

/// <summary>What a player can do in a battle, whoever decides it.</summary>
interface ICards
{
    /// <summary>How long ago that has happened which a player sees now.</summary>
    float SecondsBehind { get; }

    void SendOut(long unitUID, float x);

    void TakeBack(long unitUID);

    void Strike(ZVMShipSkillTemplet skill, float x);
}
