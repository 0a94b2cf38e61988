using System.Numerics;

namespace Veltrane.Client;

/// <summary>The squads on the board: the ship of the one that leads.</summary>
public sealed class ZVCDiveGameUnit : Component
{
    public const float UNIT_SHAKE_TIME = 2;
    public const float UNIT_FADE_OUT_TIME = 0.6f;

    const float SpawnTime = 1.5f;

    static readonly Vector3 SpawnOffset = new(-500, 1000, -1000);

    TweenSequence? m_UnitDieSequence;
    ZVCAssetInstanceData? m_InstanceData;

    public Image m_ZVM_UI_DIVE_PROCESS_UNIT_IMG = null!;
    public Animator m_ZVM_UI_DIVE_PROCESS_UNIT = null!;
    public Animator? m_ZVM_UI_DIVE_PROCESS_UNIT_SEARCH_FX;
    public ZVCDiveGameUnitMover m_ZVCDiveGameUnitMover = null!;

    public static ZVCDiveGameUnit? GetNewInstance(SceneObject? parent)
    {
        var unit = LayoutInstances.Open<ZVCDiveGameUnit>("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "ZVM_UI_DIVE_PROCESS_UNIT", parent, out var record);
        unit?.m_InstanceData = record;
        return unit;
    }

    public void SetUI(int unitID)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is not { } ship)
        {
            return;
        }

        var figure =
            ZVCResourceUtility.GetOrLoadMapFigure(ship.m_MiniMapFaceName)
            ?? ZVCResourceUtility.GetAssetResourceUnitInvenIconEmpty()?.GetAsset<Sprite>();
        m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Sprite = figure;
        m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Object.SizeDelta = figure?.Size ?? default;
        m_ZVM_UI_DIVE_PROCESS_UNIT.Play("ZVM_UI_DIVE_PROCESS_UNIT_CRUISER");
    }

    /// <summary>It comes flying out of the depth behind the player.</summary>
    public void PlaySpawnAni(Action onComplete)
    {
        m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Color = m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Color.WithAlpha(1);
        var place = Object.Position;
        Object.Position = place + SpawnOffset;
        Object.TweenWorld(place, SpawnTime).Eased(Ease.OutCubic).Then(onComplete);
    }

    public void Move(Vector3 to, float time, Action onComplete) => m_ZVCDiveGameUnitMover.Move(to, time, onComplete);

    public bool IsMoving() => m_ZVCDiveGameUnitMover.IsMoving();

    public void SetPause(bool bPause) => m_ZVCDiveGameUnitMover.SetPause(bPause);

    public void PlaySearch() => m_ZVM_UI_DIVE_PROCESS_UNIT_SEARCH_FX?.Play("ZVM_UI_DIVE_PROCESS_UNIT_SEARCH_FX_BASE");

    /// <summary>Heels over, shakes and is gone.</summary>
    public void PlayDieAniExplosion(Action onComplete)
    {
        m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Object.TweenAngles(new(0, 0, 20), UNIT_SHAKE_TIME);
        Die(Tweens.Sequence().Append(Object.ShakePosition(UNIT_SHAKE_TIME, new Shake(30, vibrato: 30))), onComplete);
    }

    public void PlayDieAniWarp(Action onComplete) => Die(Tweens.Sequence().Wait(UNIT_SHAKE_TIME), onComplete);

    public void ResetRotation() => m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Object.LocalAngles = Vector3.Zero;

    /// <summary>Forgets the callbacks that wait for its movements.</summary>
    public void Clear()
    {
        m_ZVCDiveGameUnitMover.Stop();
        Tweens.Stop(Object);
        Tweens.Stop(m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.Object);
        m_UnitDieSequence?.Stop();
        m_UnitDieSequence = null;
    }

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_InstanceData);

    void Die(TweenSequence last, Action onComplete)
    {
        m_UnitDieSequence?.Stop();
        m_UnitDieSequence = last.Append(m_ZVM_UI_DIVE_PROCESS_UNIT_IMG.TweenAlpha(0, UNIT_FADE_OUT_TIME)).Call(onComplete);
    }
}
