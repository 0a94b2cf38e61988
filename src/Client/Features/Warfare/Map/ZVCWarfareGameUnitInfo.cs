/*
 * Fills and places the information plate of one squad. GetNewInstance ties the plate to a unit,
 * whose position it copies late in each frame until that unit is destroyed. The caller sets the
 * record, m_bFlag and m_bTarget and then calls SetUnitInfoUI, which reads all three; setting them
 * alone changes nothing on the screen. That method shows the marks common to both sides and then
 * branches into ShowSquad or ShowEnemies for level, bar colour and waves.
 */
using System.Numerics;
using static Veltrane.Model.ZVM_WARFARE_ENEMY_ACTION_TYPE;

namespace Veltrane.Client;

/// <summary>The plate that follows a squad: level, hit points, supplies, and what it is to the player.</summary>
public sealed class ZVCWarfareGameUnitInfo : Component
{
    /// <summary>
    /// Drop and shrinking share this time, so that the mark reaches its place and its size
    /// together.
    /// </summary>
    const float FlagTime = 0.7f;

    /// <summary>How far above its place the flagship's mark begins.</summary>
    const float FlagDrop = 20;

    static readonly Color OwnBar = new(0.353f, 0.984f, 0.333f);
    static readonly Color LentBar = new(1, 0.773f, 0.004f);
    static readonly Color EnemyBar = new(1, 0, 0.306f);

    ZVCAssetInstanceData? m_Instance;
    /// <summary>
    /// Only followed, not owned: Close leaves the unit alone.
    /// </summary>
    SceneObject? m_UnitTransform;

    public OpacityGroup m_Fade = null!;
    public Animator m_Motion = null!;
    public SceneObject m_NUM_WARFARE_UNIT_FLAG = null!;
    public SceneObject m_NUM_WARFARE_UNIT_TARGET = null!;

    /// <summary>Marks an enemy that arrived during the operation.</summary>
    public SceneObject m_NUM_WARFARE_UNIT_INCR = null!;
    public Label m_NUM_WARFARE_UNIT_LV_TEXT = null!;
    public SquadCondition m_Condition = null!;
    public SceneObject m_NUM_WARFARE_UNIT_HP = null!;
    public SceneObject m_NUM_WARFARE_UNIT_BATTLE_POINT = null!;
    public Label m_NUM_WARFARE_UNIT_ENEMY_WAVE = null!;
    public SceneObject m_NUM_WARFARE_UNIT_ENEMY_MOVE = null!;
    public Label m_NUM_WARFARE_UNIT_ENEMY_MOVE2 = null!;
    public SceneObject m_NUM_WARFARE_UNIT_ENEMY_MOVE_TOLEADER = null!;
    public SceneObject m_NUM_WARFARE_UNIT_DECKNUMBER = null!;
    public Label m_NUM_WARFARE_UNIT_DECKNUMBER_COUNT = null!;
    public SceneObject m_NUM_WARFARE_UNIT_DECKNUMBER_SUPPORT = null!;
    public SceneObject m_NUM_WARFARE_UNIT_DECKNUMBER_FRIEND_GUEST = null!;
    public SceneObject m_NUM_WARFARE_UNIT_DECKNUMBER_GUILD_GUEST = null!;
    public SceneObject m_NUM_WARFARE_UNIT_SPECIALTILE_REPAIR = null!;
    public Image m_imgService = null!;
    public SceneObject m_NUM_WARFARE_UNIT_BATTLEASSIST = null!;

    public WarfareUnitData Data { get; private set; } = new();

    /// <summary>It is the flagship.</summary>
    public bool m_bFlag { get; set; }

    /// <summary>
    /// Shown only on a plate that is not the flagship's, and it also suppresses the mark for a
    /// later arrival.
    /// </summary>
    public bool m_bTarget { get; set; }

    /// <summary>
    /// Asked for at each reading, so the plate does not hold on to a game that has ended.
    /// </summary>
    static WarfareGameData? Game => ZVCWarfareGame.GetZVMWarfareGameData();

    public static ZVCWarfareGameUnitInfo? GetNewInstance(SceneObject parent, ZVCWarfareGameUnit unit)
    {
        var plate = LayoutInstances.Open<ZVCWarfareGameUnitInfo>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_UNIT_INFO", parent, out var record);
        if (plate is not null)
        {
            (plate.m_Instance, plate.m_UnitTransform) = (record, unit.Object);
            plate.Object.Show();
        }

        return plate;
    }

    public void Close()
    {
        // The flag's tweens are stopped first, so that none goes on moving an object that has been
        // handed back.
        Tweens.Stop(m_NUM_WARFARE_UNIT_FLAG);
        ZVCAssetResourceManager.CloseInstance(m_Instance);
        m_Instance = null;
    }

    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    public void SetUnitInfoUI()
    {
        var isOurs = Data.unitType == WarfareUnitData.Type.User;
        m_NUM_WARFARE_UNIT_FLAG.SetActive(m_bFlag);
        // PlayFlagAni enlarges the mark, so a refresh brings it back to normal size.
        m_NUM_WARFARE_UNIT_FLAG.LocalScale = Vector3.One;
        // The flagship's mark is enough, since the flagship is the target anyway.
        m_NUM_WARFARE_UNIT_TARGET.SetActive(m_bTarget && !m_bFlag);
        // Only for enemies, and the least important of the three marks: it gives way to both the
        // flag and the target.
        m_NUM_WARFARE_UNIT_INCR.SetActive(!isOurs && Data.isSummonee && !m_bTarget && !m_bFlag);
        m_NUM_WARFARE_UNIT_BATTLE_POINT.SetActive(isOurs);
        ShowWhose(isOurs);
        ShowWay(isOurs);
        if (isOurs)
        {
            ShowSquad();
        }
        else
        {
            ShowEnemies();
        }

        m_Condition.Show(Data.supply, Data.hp, Data.hpMax);
    }

    /// <summary>The flagship's mark drops into its place.</summary>
    public void PlayFlagAni()
    {
        // An inactive mark is left alone, so SetUnitInfoUI has to show the flag before this is
        // called.
        if (m_NUM_WARFARE_UNIT_FLAG.ActiveSelf)
        {
            // A mark that is still dropping is put into its place first.
            Tweens.Complete(m_NUM_WARFARE_UNIT_FLAG);
            // Read only after the earlier drop is complete. With the place at 100, the mark starts
            // at 120; a second call halfway would otherwise take 110 for the place, and the mark
            // would end too high.
            var place = m_NUM_WARFARE_UNIT_FLAG.LocalPosition;
            m_NUM_WARFARE_UNIT_FLAG.LocalPosition = place + new Vector3(0, FlagDrop, 0);
            m_NUM_WARFARE_UNIT_FLAG.TweenLocal(place, FlagTime).Eased(Ease.OutQuad);
            // Starts at two and a half times its size and shrinks while it falls.
            m_NUM_WARFARE_UNIT_FLAG.LocalScale = new(2.5f);
            m_NUM_WARFARE_UNIT_FLAG.TweenScale(1, FlagTime).Eased(Ease.OutQuad);
        }
    }

    public void PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION animation)
    {
        // NWGUA_IDLE has no case, so the plate keeps the animation it has.
        switch (animation)
        {
            case ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_ENTER:
                m_Motion.Play("NUM_WARFARE_UNIT_INFO_ENTER");
                break;
            case ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_RUNAWAY:
                m_Motion.Play("NUM_WARFARE_UNIT_INFO_RUNAWAY");
                break;
        }
    }

    public void OnPlayServiceSound(ZVM_WARFARE_SERVICE_TYPE service)
    {
        // Only a resupply of a squad on the player's side has a voice; the deck index says whose.
        if (service == ZVM_WARFARE_SERVICE_TYPE.NWST_RESUPPLY && Data.unitType == WarfareUnitData.Type.User)
        {
            ZVCOperatorUtil.PlayVoice(Data.deckIndex, VOICE_TYPE.VT_BULLET_FILL, bStopCurrentVoice: true);
        }
    }

    /// <summary>Marks a squad that would support the battle that the player is looking at.</summary>
    public void SetBattleAssistIcon(bool bActive) => m_NUM_WARFARE_UNIT_BATTLEASSIST.SetActive(bActive);

    protected override void OnLateFrame()
    {
        // Done late in the frame, so that the plate follows the place the unit has reached in this
        // one. Local positions are copied unchanged, so the two parents have to share the same
        // space. Once the unit is destroyed, the plate stays where it was.
        if (m_UnitTransform is { IsDestroyed: false } unit)
        {
            Object.LocalPosition = unit.LocalPosition;
        }
    }

    void ShowWhose(bool isOurs)
    {
        // An enemy is given code 0, which rules out the guild and support marks below.
        var code = isOurs ? Data.friendCode : 0;
        var isMember =
            code != 0
            && ZVCGuildManager.HasGuild()
            && ZVCGuildManager.MyGuildData?.members.Exists(member => member.commonProfile.friendCode == code) == true;
        // Membership goes first: a guild member who is also a guest gets the guild mark only. A
        // lent squad that is neither gets the support mark, so it shows exactly one of the three.
        var isGuest = !isMember && ZVCWarfareManager.IsGeustSupporter(code);
        m_NUM_WARFARE_UNIT_DECKNUMBER.SetActive(isOurs && code == 0);
        m_NUM_WARFARE_UNIT_DECKNUMBER_GUILD_GUEST.SetActive(isMember);
        m_NUM_WARFARE_UNIT_DECKNUMBER_FRIEND_GUEST.SetActive(isGuest);
        m_NUM_WARFARE_UNIT_DECKNUMBER_SUPPORT.SetActive(code != 0 && !isMember && !isGuest);
        // The number takes the plate's left end.
        m_Condition.Object.OffsetMin = m_Condition.Object.OffsetMin with
        {
            X = isOurs ? 46 : 10,
        };
        // Stays null for an enemy, or when the map or the tile is not found, and the service mark
        // is then hidden.
        var tile = isOurs ? ZVMWarfareTemplet.Find(Game?.warfareTempletID ?? 0)?.MapTemplet?.GetTile(Data.tileIndex)?.m_TileType : null;
        m_NUM_WARFARE_UNIT_SPECIALTILE_REPAIR.SetActive(
            tile
                is ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_REPAIR
                    or ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_RESUPPLY
                    or ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_SERVICE
        );
        // Repair and full service share the forge. The sprite is set even while the mark is
        // hidden, which does no harm.
        m_imgService.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "kit",
            tile == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_RESUPPLY ? "ICON_BOX" : "ICON_FORGE"
        );
    }

    void ShowWay(bool isOurs)
    {
        // An enemy's plan is shown, but our squads count as having none, so a refresh clears both
        // marks for them.
        var action = isOurs ? NWEAT_NONE : Data.warfareEnemyActionType;
        m_NUM_WARFARE_UNIT_ENEMY_MOVE.SetActive(
            action is NWEAT_NEAREST_ATK or NWEAT_ONLY_FLAG_SHIP_ATK or NWEAT_FIND_WIN_TILE or NWEAT_FIND_LOSE_TILE
        );
        m_NUM_WARFARE_UNIT_ENEMY_MOVE2.Text = "1";
        // Comes on top of the general mark for movement, which the same action also turns on.
        m_NUM_WARFARE_UNIT_ENEMY_MOVE_TOLEADER.SetActive(action == NWEAT_ONLY_FLAG_SHIP_ATK);
    }

    void ShowSquad()
    {
        // ShowEnemies may have swapped the hit points for the wave count, so both are set back
        // here.
        m_NUM_WARFARE_UNIT_HP.Show();
        m_NUM_WARFARE_UNIT_ENEMY_WAVE.Object.Hide();
        if (Data.friendCode == 0)
        {
            // Decks are counted from 0 but shown from 1, so index 0 reads "1".
            m_NUM_WARFARE_UNIT_DECKNUMBER_COUNT.Text = $"{Data.deckIndex.m_iIndex + 1}";
            ShowLevel(ZVCScenManager.CurrentUserData()?.m_ArmyData.GetDeckLeaderUnitData(Data.deckIndex)?.m_UnitLevel);
            Paint(OwnBar);
            return;
        }

        // If the lender does not match, the level text stays as it was, but the bar still gets the
        // colour of a lent squad.
        if (Game?.supportUnitData is { } lender && lender.commonProfile.friendCode == Data.friendCode)
        {
            ShowLevel(lender.deckData?.GetLeader()?.UnitLevel);
        }

        Paint(LentBar);
    }

    void ShowEnemies()
    {
        // Painted before the lookup, so that an enemy whose dungeon is not found still has the
        // right colour.
        Paint(EnemyBar);
        if (ZVMDungeonManager.GetDungeonTempletBase(Data.dungeonID) is not { } dungeon)
        {
            return;
        }

        var isWave = dungeon.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE;
        // In a wave dungeon the number of waves takes the place of the hit points.
        m_NUM_WARFARE_UNIT_HP.SetActive(!isWave);
        m_NUM_WARFARE_UNIT_ENEMY_WAVE.Object.SetActive(isWave);
        ShowLevel(dungeon.m_DungeonLevel);
        // The list of waves is in the full templet, which is looked up only when it is needed.
        if (isWave && ZVMDungeonManager.GetDungeonTemplet(Data.dungeonID) is { } waves)
        {
            m_NUM_WARFARE_UNIT_ENEMY_WAVE.Text = ZVCStringTable.GetString("SI_DP_WARFARE_WAVE_ONE_PARAM", waves.m_listDungeonWave.Count);
        }
    }

    void ShowLevel(int? level)
    {
        // An unknown level leaves the old text in place instead of showing a made-up number.
        if (level is { } known)
        {
            m_NUM_WARFARE_UNIT_LV_TEXT.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", known);
        }
    }

    void Paint(Color bar)
    {
        // The health display consists of several parts, which all have to change colour together.
        foreach (var part in m_Condition.m_lstHealth)
        {
            part.Color = bar;
        }
    }
}
