using System.Numerics;

namespace Veltrane.Client;

/// <summary>A squad on the map, as its ship or its leader's face.</summary>
public sealed class ZVCWarfareGameUnit : Component
{
    ZVCAssetInstanceData? m_Instance;
    Tween? m_Movement;

    public enum ZVC_WARFARE_GAME_UNIT_ANIMATION
    {
        NWGUA_IDLE,
        NWGUA_RUNAWAY,
        NWGUA_ENTER,
    }

    public Image m_ImgUnit = null!;
    public ZVCUIComStateButton m_btn = null!;
    public OpacityGroup m_Fade = null!;

    /// <summary>The very record of the running game, so that what an answer changes is shown at the next refresh.</summary>
    public WarfareUnitData Data { get; private set; } = new();

    public static ZVCWarfareGameUnit? GetNewInstance(SceneObject parent, Action<int> onClick)
    {
        var unit = LayoutInstances.Open<ZVCWarfareGameUnit>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_UNIT", parent, out var record);
        if (unit is not null)
        {
            unit.m_Instance = record;
            ZVCUtil.SetBindFunction(unit.m_btn, () => onClick(unit.Data.warfareGameUnitUID));
            unit.Object.Show();
        }

        return unit;
    }

    /// <summary>Its face, once it has its record.</summary>
    public void OneTimeSetUnitUI()
    {
        // TODO(ZVCWarfareGameUnit): enemies face the other way
        var dungeon = ZVMDungeonManager.GetDungeonTemplet(Data.dungeonID);
        var face =
            IsSupporter ? ZVCWarfareGame.GetZVMWarfareGameData()?.supportUnitData.deckData?.GetShipTemplet()?.m_MiniMapFaceName
            : IsOurs
                ? ZVMUnitManager
                    .GetUnitTempletBase(ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckShip(Data.deckIndex))
                    ?.m_MiniMapFaceName
            : dungeon?.m_DungeonTempletBase.m_DungeonIcon is { Length: > 0 } icon ? $"MINI_MAP_FACE_{icon}"
            : ZVMUnitManager.GetUnitTempletBase(dungeon?.m_BossUnitStrID ?? "")?.m_MiniMapFaceName;
        m_ImgUnit.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(face ?? "");
        UpdateTurnUI();
    }

    public void UpdateTurnUI()
    {
        // TODO(ZVCWarfareGameUnit): marks
        m_ImgUnit.Color = Data.isTurnEnd ? Palette.Muted : Palette.White;
    }

    public void Close()
    {
        m_Movement?.Stop();
        ZVCAssetResourceManager.CloseInstance(m_Instance);
        m_Instance = null;
    }

    public int TileIndex => Data.tileIndex;

    public bool IsSupporter => Data.friendCode != 0;

    public bool IsOurs => Data.unitType == WarfareUnitData.Type.User;

    public bool IsMoving() => m_Movement is { IsRunning: true };

    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    /// <summary>Ships glide, enemies hop. Both are there after that time; a second movement drops the first one's callback.</summary>
    public void Move(Vector3 to, float time, Action<ZVCWarfareGameUnit>? onComplete = null, bool bOnlyJump = false)
    {
        // TODO(ZVCWarfareGameUnit): enemies hop
        m_Movement?.Stop();
        m_Movement = Object.TweenLocal(to, time).Eased(Ease.OutCubic).Then(() => onComplete?.Invoke(this));
    }

    public void PlayAni(ZVC_WARFARE_GAME_UNIT_ANIMATION animation, Action? onComplete = null)
    {
        // TODO(ZVCWarfareGameUnit): NUM_WARFARE_UNIT_RUNAWAY and NUM_WARFARE_UNIT_ENTER
        m_Fade.TweenAlpha(0, 1).Then(() => onComplete?.Invoke());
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
    public void SetTurnEndTimer(Action<ZVCWarfareGameUnit> onEnd) => CallLater(() => onEnd(this), 0.9f);

    public void SetPause(bool bPause)
    {
        if (bPause)
        {
            m_Movement?.Pause();
        }
        else
        {
            m_Movement?.Resume();
        }
    }
}
