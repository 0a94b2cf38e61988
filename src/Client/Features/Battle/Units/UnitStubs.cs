/*
 * Gives the battle code types that it can create and call while nothing is drawn. The virtual
 * methods here have empty bodies, apart from GetRespawnReady, which answers false, so a call
 * changes no state unless a subclass overrides it.
 */
namespace Veltrane.Client;

// TODO(ZVCUnitClient): all in this file are stubs of what the game client calls; units fight unseen
public class ZVCUnitClient : ZVMUnit
{
    /// <summary>
    /// The class type and the pool type are set on construction, so the unit carries both before
    /// any other code sees it.
    /// </summary>
    public ZVCUnitClient() =>
        (m_ZVM_UNIT_CLASS_TYPE, m_ZVM_OBJECT_POOL_TYPE) = (ZVM_UNIT_CLASS_TYPE.NCT_UNIT_CLIENT, ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitClient);

    public ZVCUnitViewer? m_ZVCUnitViewer { get; set; }

    public Dictionary<short, ZVCASEffect> m_dicBuffEffect { get; } = [];

    public virtual void SetShowUI() { }

    public virtual void ObjectParentWait() { }

    public virtual void ObjectParentRestore() { }

    public virtual void MoveToLastTouchObject() { }

    public virtual void MiniMapFaceWarrning() { }

    public virtual void OnRecv(ZVMPacket_GAME_USE_UNIT_SKILL_ACK cPacket) { }
}

public class ZVCUnitViewer
{
    /// <summary>
    /// Doesn't depend on SetRespawnReady, which stores nothing: after SetRespawnReady(true) this
    /// class still answers false.
    /// </summary>
    public virtual bool GetRespawnReady() => false;

    public virtual void SetRespawnReady(bool bReady) { }

    public virtual void Update(float fDeltaTime) { }

    public virtual void SetActiveSprite(bool bActive) { }

    public virtual void SetActiveShadow(bool bActive) { }

    public virtual void Play(string animName, bool bLoop, float fNormalTime) { }

    public virtual void SetLayer(string layer) { }

    public virtual void SetRight(bool bRight) { }

    public virtual void SetPos(float fPosX, float fPosY, float fPosZ, bool bUseAirHigh) { }

    public virtual void SetColor(float fR, float fG, float fB, float fA) { }
}

public sealed class ZVCDamageEffectManager : ZVMDamageEffectManager;

public class ZVCBattleCondition
{
    public virtual void Init() { }

    public virtual void Load(List<int> lstBC) { }

    public virtual void LoadComplete() { }

    public virtual void Close() { }
}
