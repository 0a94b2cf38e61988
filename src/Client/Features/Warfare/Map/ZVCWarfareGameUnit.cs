/*
 * Draws one squad from its record and reports clicks on it. After GetNewInstance the record is set
 * with SetZVMWarfareUnitData, then OneTimeSetUnitUI chooses between ship and coin and finds the
 * picture; UpdateTurnUI is enough when only the turn has changed. Which side the unit is on, its
 * dungeon and its face are worked out from the record at each reading, so they follow a new
 * record, but the picture does not until OneTimeSetUnitUI runs again. Close stops the tweens and
 * hands the instance back.
 */
using System.Numerics;
using static Veltrane.Client.ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION;

namespace Veltrane.Client;

/// <summary>A squad on the map: a ship that hovers over its tile, or a coin with its leader's head.</summary>
public sealed partial class ZVCWarfareGameUnit : Component
{
    /// <summary>Seconds in which the marks of a turn change.</summary>
    const float TurnFade = 0.9f;

    /// <summary>
    /// Multiplied into the picture once a unit has acted; raiders have a darker shade of their own,
    /// so that they stay recognisable.
    /// </summary>
    static readonly Color Tired = new(0.494f, 0.494f, 0.494f);

    /// <summary>Raiders sail the same ships, but by other lamps.</summary>
    static readonly Color Raider = new(0.84f, 0.62f, 0.86f);
    static readonly Color TiredRaider = new(0.47f, 0.35f, 0.48f);

    /// <summary>
    /// Received when the unit is opened and needed by Close to hand it back.
    /// </summary>
    ZVCAssetInstanceData? m_Instance;

    public enum ZVC_WARFARE_GAME_UNIT_ANIMATION
    {
        NWGUA_IDLE,
        NWGUA_RUNAWAY,
        NWGUA_ENTER,
    }

    public ZVCUIComStateButton m_btn = null!;
    public OpacityGroup m_Fade = null!;
    public Animator m_Motion = null!;

    /// <summary>Tilts, shakes and grows.</summary>
    public SceneObject m_goNUM_WARFARE_USER_UNIT_IMG = null!;
    public Image m_ImgUnit = null!;
    public SceneObject m_Coin = null!;
    public SceneObject m_Ship = null!;
    public Animator m_Looping = null!;
    public SceneObject m_NUM_WARFARE_USER_UNIT_IMG_TURN_ON = null!;
    public OpacityGroup m_NUM_WARFARE_USER_UNIT_END = null!;
    public SceneObject m_NUM_WARFARE_USER_UNIT_ATTACK = null!;

    /// <summary>The squad has no supplies: it would flee.</summary>
    public SceneObject m_NUM_WARFARE_USER_UNIT_ATTACK_GRAY = null!;
    public SceneObject m_NUM_WARFARE_USER_UNIT_CHANGE = null!;
    public SceneObject m_NUM_WARFARE_FX_TILE_REPAIR = null!;
    public SceneObject m_NUM_WARFARE_FX_TILE_SUPPLY = null!;
    public SceneObject m_NUM_WARFARE_FX_TILE_THUNDER = null!;

    /// <summary>The very record of the running game, so that what an answer changes is shown at the next refresh.</summary>
    public WarfareUnitData Data { get; private set; } = new();

    public int TileIndex => Data.tileIndex;

    /// <summary>
    /// A lent squad is still of type User, so IsOurs is true for it as well. Code that tells the
    /// two apart has to ask this first.
    /// </summary>
    public bool IsSupporter => Data.friendCode != 0;

    public bool IsOurs => Data.unitType == WarfareUnitData.Type.User;

    public static ZVCWarfareGameUnit? GetNewInstance(SceneObject parent, Action<int> onClick)
    {
        var unit = LayoutInstances.Open<ZVCWarfareGameUnit>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_UNIT", parent, out var record);
        if (unit is not null)
        {
            unit.m_Instance = record;
            // The identifier is read at the click and not at the binding, because the record is
            // set only after this method returns.
            ZVCUtil.SetBindFunction(unit.m_btn, () => onClick(unit.Data.warfareGameUnitUID));
            unit.Object.Show();
        }

        return unit;
    }

    /// <summary>Sets the unit's looks, once it has its record.</summary>
    public void OneTimeSetUnitUI()
    {
        var isShip = CheckShipType();
        m_Coin.SetActive(!isShip);
        m_Ship.SetActive(isShip);
        m_Ship.GetComponent<Image>()?.Color = (IsOurs ? Palette.Ours : Palette.Theirs).WithAlpha(0.4f);
        m_Looping.Enabled = isShip;
        // A figure that is found wins. Without one, our unit gets no picture, while an enemy gets
        // the icon for an empty unit, so that it can still be seen.
        m_ImgUnit.Sprite =
            FaceName is { Length: > 0 } name && ZVCResourceUtility.GetOrLoadMapFigure(name) is { } figure ? figure
            : IsOurs ? null
            : ZVCResourceUtility.GetAssetResourceUnitInvenIconEmpty()?.GetAsset<Sprite>();
        // Without a sprite the image is turned off and its size becomes zero.
        m_ImgUnit.Enabled = m_ImgUnit.Sprite is not null;
        m_ImgUnit.Object.SizeDelta = m_ImgUnit.Sprite?.Size ?? default;
        // Everybody is drawn looking to the right, and the enemy comes from there.
        m_ImgUnit.Object.LocalScale = new(IsOurs ? 1 : -1, 1, 1);
        UpdateTurnUI();
    }

    public void UpdateTurnUI()
    {
        // Without a running game the marks stay as they were.
        if (ZVCWarfareGame.GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        // The comparison covers both sides: turn A belongs to ours, and when isTurnA is false, an
        // enemy's IsOurs is false too, so the two match. A unit without hit points, or any unit in
        // a stopped game, has no turn.
        var hasTurn = game.isTurnA == IsOurs && Data.hp > 0 && game.warfareGameState != ZVM_WARFARE_GAME_STATE.NWGS_STOP;
        // isTurnEnd counts only during the unit's own side's turn. When the turn passes to the
        // other side, the unit goes back to its rested colour even if the flag is still set.
        var hasActed = hasTurn && Data.isTurnEnd;
        m_NUM_WARFARE_USER_UNIT_IMG_TURN_ON.SetActive(hasTurn && IsOurs && !hasActed);
        m_NUM_WARFARE_USER_UNIT_END.Object.SetActive(hasActed);
        // Fades of an earlier refresh are stopped first, or they would go on pulling at the same
        // colour and opacity.
        Tweens.Stop(m_ImgUnit);
        Tweens.Stop(m_NUM_WARFARE_USER_UNIT_END);
        m_ImgUnit.TweenColor(hasActed ? Spent : Rested, TurnFade).Eased(hasActed ? Ease.InCubic : Ease.OutCubic);
        if (hasActed)
        {
            m_NUM_WARFARE_USER_UNIT_END.TweenAlpha(1, TurnFade).Eased(Ease.InCubic);
        }
        else
        {
            // Set at once, so that the next end mark fades in from nothing.
            m_NUM_WARFARE_USER_UNIT_END.Alpha = 0;
        }
    }

    public void Close()
    {
        // Tweens are stopped before the instance is handed back, so that none goes on working on
        // its objects.
        StopMoving();
        Tweens.Stop(m_ImgUnit);
        Tweens.Stop(m_NUM_WARFARE_USER_UNIT_END);
        Tweens.Stop(m_goNUM_WARFARE_USER_UNIT_IMG);
        ZVCAssetResourceManager.CloseInstance(m_Instance);
        m_Instance = null;
    }

    /// <summary>
    /// Only the reference is kept and nothing is redrawn; the caller refreshes the looks
    /// afterwards.
    /// </summary>
    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    /// <summary>Their ships glide and sink as ours do. Whoever has a face of its own is none.</summary>
    public bool CheckShipType() =>
        IsOurs || (Dungeon is { m_DungeonTempletBase.m_DungeonIcon: "" } && Boss is { m_UnitID: >= 50001 and <= 59999 });

    /// <summary>Shows what the tile has done to the unit, before the change is applied.</summary>
    public void ShowUserUnitTileFX(WarfareUnitSyncData change)
    {
        // The new values are compared with the current record, so after the change is applied
        // nothing would differ. A loss of hit points goes first: hp from 100 to 80 together with
        // supply from 0 to 1 plays only the thunder. A gain in hit points alone plays nothing.
        if (change.hp < Data.hp)
        {
            Replay(m_NUM_WARFARE_FX_TILE_THUNDER);
        }
        else if (change.supply > Data.supply)
        {
            Replay(m_NUM_WARFARE_FX_TILE_SUPPLY);
        }
    }

    public void UseServiceFX(ZVM_WARFARE_SERVICE_TYPE service)
    {
        if (service == ZVM_WARFARE_SERVICE_TYPE.NWST_REPAIR)
        {
            Replay(m_NUM_WARFARE_FX_TILE_REPAIR);
        }
        else if (service == ZVM_WARFARE_SERVICE_TYPE.NWST_RESUPPLY)
        {
            Replay(m_NUM_WARFARE_FX_TILE_SUPPLY);
        }
    }

    public void HideFX()
    {
        m_NUM_WARFARE_FX_TILE_REPAIR.Hide();
        m_NUM_WARFARE_FX_TILE_SUPPLY.Hide();
        m_NUM_WARFARE_FX_TILE_THUNDER.Hide();
    }

    /// <summary>
    /// The two icons exclude each other, and bGray has no effect while bActive is false.
    /// </summary>
    public void SetAttackIcon(bool bActive, bool bGray = false)
    {
        m_NUM_WARFARE_USER_UNIT_ATTACK.SetActive(bActive && !bGray);
        m_NUM_WARFARE_USER_UNIT_ATTACK_GRAY.SetActive(bActive && bGray);
    }

    public void SetChangeIcon(bool bActive) => m_NUM_WARFARE_USER_UNIT_CHANGE.SetActive(bActive);

    /// <summary>
    /// Only enemy ships are tinted; ours and all coins keep the colours of their picture.
    /// </summary>
    Color Rested => IsOurs || !CheckShipType() ? Palette.White : Raider;

    Color Spent => Rested == Raider ? TiredRaider : Tired;

    static void Replay(SceneObject effect)
    {
        // Hidden first, so that an effect that is still showing starts again from the beginning.
        effect.Hide();
        effect.Show();
    }

    /// <summary>
    /// Null for our units, which have no dungeon, so Boss has no leader to look up through it.
    /// </summary>
    ZVMDungeonTemplet? Dungeon => IsOurs ? null : ZVMDungeonManager.GetDungeonTemplet(Data.dungeonID);

    ZVMUnitTempletBase? Boss => ZVMUnitManager.GetUnitTempletBase(Dungeon?.m_BossUnitStrID ?? "");

    /// <summary>
    /// Lent squads are asked for first, because their ship is in the lender's deck and not in the
    /// player's army. If the friend code does not match the lender, the result is null and not a
    /// ship of the player's own. An enemy's dungeon icon goes before the face of its boss.
    /// </summary>
    string? FaceName =>
        IsSupporter
            ? ZVCWarfareGame.GetZVMWarfareGameData()?.supportUnitData is { } lender && lender.commonProfile.friendCode == Data.friendCode
                ? lender.deckData?.GetShipTemplet()?.m_MiniMapFaceName
                : null
            : IsOurs
                ? ZVMUnitManager
                    .GetUnitTempletBase(ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckShip(Data.deckIndex))
                    ?.m_MiniMapFaceName
                : Dungeon?.m_DungeonTempletBase.m_DungeonIcon is { Length: > 0 } icon
                    ? $"MINI_MAP_FACE_{icon}"
                    : Boss?.m_MiniMapFaceName;
}
