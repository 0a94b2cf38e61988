namespace Veltrane.Model;

/// <summary>The live damage effects of a battle. They belong to its pool of objects and are lent out from there.</summary>
public class ZVMDamageEffectManager
{
    protected ZVMGame m_ZVMGame = null!;

    readonly Dictionary<short, ZVMDamageEffect> m_dicZVMDamageEffect = [];

    /// <summary>Made during a pass; they join at its end.</summary>
    readonly List<ZVMDamageEffect> m_listZVMDamageEffectNextFrame = [];

    readonly List<short> m_listDEUIDDelete = [];
    protected short m_DEUIDIndex = 1;
    protected float m_fDeltaTime;

    public void Init(ZVMGame cZVMGame) => throw new NotImplementedException();

    /// <summary>Null when no effect came to be. Effects start others with bNextFrame, for they run inside the pass.</summary>
    public ZVMDamageEffect? UseDamageEffect(
        string templetID,
        short masterGameUID,
        short targetGameUID,
        ZVMUnitSkillTemplet? cUnitSkillTemplet,
        int masterUnitPhase,
        float posX,
        float posY,
        float posZ,
        bool bRight = true,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        float fAddRotate = 0,
        bool bUseZScale = true,
        float fSpeedFactorX = 0,
        float fSpeedFactorY = 0,
        float reserveTime = 0,
        bool bNextFrame = false) => throw new NotImplementedException();

    public void Update(float fDeltaTime) => throw new NotImplementedException();

    public bool IsLiveEffect(short effectUID) => m_dicZVMDamageEffect.ContainsKey(effectUID);

    public ZVMDamageEffect? GetDamageEffect(short DEUID) => m_dicZVMDamageEffect.GetValueOrDefault(DEUID);

    public short GetDEUID() => throw new NotImplementedException();

    public void DeleteDE(short DEUID) => throw new NotImplementedException();

    protected virtual ZVMDamageEffect? CreateDamageEffect() => throw new NotImplementedException();

    protected virtual void CloseDamageEffect(ZVMDamageEffect cZVMDamageEffect) => throw new NotImplementedException();
}
