using System.Numerics;

namespace Veltrane.Client;

/// <summary>A squad on the map, as its ship or its leader's face.</summary>
public sealed class ZVCWarfareGameUnit : Component
{
    public enum ZVC_WARFARE_GAME_UNIT_ANIMATION
    {
        NWGUA_IDLE,
        NWGUA_RUNAWAY,
        NWGUA_ENTER,
    }

    /// <summary>The very record of the running game, so that what an answer changes is shown at the next refresh.</summary>
    public WarfareUnitData Data { get; private set; } = new();

    public int TileIndex => Data.tileIndex;

    public bool IsSupporter => Data.friendCode != 0;

    public bool IsMoving() => false; // TODO(ZVCWarfareGameUnit)

    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    /// <summary>Ships glide, enemies hop. Both are there after that time; a second movement drops the first one's callback.</summary>
    public void Move(Vector3 to, float time, Action<ZVCWarfareGameUnit>? onComplete = null, bool bOnlyJump = false)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void PlayAni(ZVC_WARFARE_GAME_UNIT_ANIMATION animation, Action? onComplete = null)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void PlayDieAni()
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void PlayEnemySpawnAni()
    {
        // TODO(ZVCWarfareGameUnit)
    }

    /// <summary>What its tile has done to it, before the change is applied.</summary>
    public void ShowUserUnitTileFX(WarfareUnitSyncData change)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void UseServiceFX(ZVM_WARFARE_SERVICE_TYPE service)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void SetAttackIcon(bool bActive, bool bGray = false)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void SetChangeIcon(bool bActive)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    /// <summary>Calls back 0.9 s after a turn that ended without a movement.</summary>
    public void SetTurnEndTimer(Action<ZVCWarfareGameUnit> onEnd)
    {
        // TODO(ZVCWarfareGameUnit)
    }

    public void SetPause(bool bPause)
    {
        // TODO(ZVCWarfareGameUnit)
    }
}
