namespace Veltrane.Bench;

/// <summary>What a player can do in a battle, whoever decides it.</summary>
interface ICards
{
    void SendOut(long unitUID, float x);

    void TakeBack(long unitUID);

    void Strike(ZVMShipSkillTemplet skill, float x);
}
