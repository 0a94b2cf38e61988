namespace Veltrane.Bench;

/// <summary>A company that somebody leads through the story. What he does is the same, whether he sees the game's screens or not.</summary>
interface ICompany
{
    ZVMUserData User { get; }

    /// <summary>Sends what the game's client would send.</summary>
    /// <returns>False where the server has refused it.</returns>
    bool Ask(ISerializable request);

    void TakeMail();

    void PassDay();

    /// <returns>Whether it has been won.</returns>
    bool Fight(ZVMStageTemplet stage, bool byHand);

    /// <summary>
    /// Plays a map. It counts as won beforehand, with its first reward, so that it plays itself and stops nobody; its battles are fought all
    /// the same, for what they bring.
    /// </summary>
    /// <param name="onBattle">Before each.</param>
    void Sail(ZVMStageTemplet stage, Action onBattle);

    void Watch(ZVMStageTemplet scene);

    /// <summary>A stage that nobody could win no longer bars the way.</summary>
    void Pass(ZVMStageTemplet stage);
}
