namespace Veltrane.Client;

/// <summary>The battle as this player sees it; still only its pool of objects and the data of the next battle.</summary>
public sealed partial class ZVCGameClient : ZVMGame
{
    public ZVCGameClient() => m_ObjectPool = new ZVCObjectPool();

    /// <summary>The battle that the scene is about to load.</summary>
    public ZVMGameData? m_ZVMGameDataDummy { get; private set; }

    /// <summary>The player joins while it runs.</summary>
    public bool m_bIntrude { get; private set; }

    public void SetGameDataDummy(ZVMGameData? gameData, bool bIntrude = false) => (m_ZVMGameDataDummy, m_bIntrude) = (gameData, bIntrude);

    public override void Init() { }
}
