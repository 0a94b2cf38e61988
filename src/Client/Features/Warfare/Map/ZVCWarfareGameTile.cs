/*
 * Turns the state of one map tile into sprites and switched objects. The three layers are set
 * independently, so a change in one leaves the others as they are. Layers 0 and 2 are also
 * remembered, so that the tile can be asked for them later, while layer 1 is only shown. SetIndex
 * has to run before SetDummyActive, because the index decides which boat may lie in a gap.
 */
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_2_TYPE;

namespace Veltrane.Client;

/// <summary>One tile in three layers: who stands there and what can be done, the tile's service, and what it means for the end.</summary>
public sealed class ZVCWarfareGameTile : Component
{
    public enum WARFARE_TILE_LAYER_0_TYPE
    {
        WTL0T_NONE,
        WTL0T_READY_NORMAL,
        WTL0T_READY_DIVE_POINT,
        WTL0T_READY_ASSULT_POINT,
        WTL0T_READY_ENEMY,
        WTL0T_PLAY_NORMAL,
        WTL0T_PLAY_ENEMY,
        WTL0T_PLAY_MOVABLE_USER_UNIT,
        WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED,
        WTL0T_PLAY_BATTLE,
        WTL0T_PLAY_USER_UNIT_TURN_FINISHED,
        WTL0T_PLAY_USER_UNIT_TURN_FINISHED_SELECTED,
        WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL,
        WTL0T_PLAY_USER_RECOVERY_POINT,
    }

    public enum WARFARE_TILE_LAYER_2_TYPE
    {
        WTL2T_NONE,
        WTL2T_WIN_ENTER,
        WTL2T_WIN_HOLD,
        WTL2T_LOSE_DEFENSE,
    }

    int index;

    /// <summary>Off for a gap in the map, where somebody may have moored.</summary>
    public SceneObject m_NUM_WARFARE_DUMMY = null!;
    public SceneObject m_Barge = null!;
    public SceneObject m_RowingBoat = null!;
    public Image m_Ground = null!;

    /// <summary>Takes clicks while the selected squad can come here.</summary>
    public ZVCUIComStateButton m_btn_M_WARFARE_TILE_B_READY_GO = null!;
    public SceneObject m_Arrow = null!;

    /// <summary>Where the enemy stands, the lamp is out.</summary>
    public SceneObject m_LampLit = null!;
    public SceneObject m_LampOut = null!;

    /// <summary>Decorations, of which each tile shows another one.</summary>
    public SceneObject[] m_lstDressing = [];
    public SceneObject m_NUM_WARFARE_TILE_A_WC_ENTER = null!;
    public SceneObject m_NUM_WARFARE_TILE_A_WC_HOLD = null!;
    public SceneObject m_NUM_WARFARE_TILE_A_WC_DEFENSE = null!;
    public SceneObject m_NUM_WARFARE_TILE_EFFECT_REPAIR = null!;
    public SceneObject m_NUM_WARFARE_TILE_EFFECT_SUPPLY = null!;
    public SceneObject m_NUM_WARFARE_TILE_EFFECT_SERVICE = null!;
    public SceneObject m_NUM_WARFARE_TILE_EFFECT_INCR = null!;

    public Sprite m_Free = null!;
    public Sprite m_Reach = null!;
    public Sprite m_Selected = null!;
    public Sprite m_Ours = null!;
    public Sprite m_Done = null!;
    public Sprite m_Theirs = null!;
    public Sprite m_Assault = null!;
    public Sprite m_Recovery = null!;
    public Sprite m_Battle = null!;

    /// <summary>
    /// The initial value is only a record: ground, arrow and lamps keep the state of the layout
    /// until SetTileLayer0Type is first called.
    /// </summary>
    public WARFARE_TILE_LAYER_0_TYPE Layer0 { get; private set; } = WTL0T_READY_NORMAL;

    public WARFARE_TILE_LAYER_2_TYPE Layer2 { get; private set; }

    public void SetIndex(int tileIndex)
    {
        index = tileIndex;
        // The divisor is one more than the number of decorations, so some tiles stay bare. With
        // three of them, tile 5 gives 5 % 4 = 1 and shows the second, while tile 3 gives 3 and
        // shows none. An empty array just skips the loop.
        foreach (var (place, piece) in m_lstDressing.Index())
        {
            piece.SetActive(place == index % (m_lstDressing.Length + 1));
        }
    }

    /// <summary>
    /// Whole-number division puts seven consecutive indices into one group, and the groups repeat
    /// in threes. In a gap, tiles 0 to 6 show the barge, 7 to 13 nothing, 14 to 20 the rowing boat,
    /// and 21 starts over with the barge. Neither boat appears while the tile itself is shown.
    /// </summary>
    public void SetDummyActive(bool isShown)
    {
        m_NUM_WARFARE_DUMMY.SetActive(isShown);
        m_Barge.SetActive(!isShown && index / 7 % 3 == 0);
        m_RowingBoat.SetActive(!isShown && index / 7 % 3 == 2);
    }

    public void SetTileLayer0Type(WARFARE_TILE_LAYER_0_TYPE type)
    {
        // Kept because the tile manager checks this value before it passes a click on.
        Layer0 = type;
        m_Ground.Sprite = LookOf(type);
        // Elsewhere a click is one on the ground, and lets go of the selected squad.
        m_Ground.CatchesHits = type == WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL;
        m_Arrow.SetActive(type == WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL);
        // Both the preparation and the running game have an enemy state, and the lamp has to be
        // out in either.
        var isTheirs = type is WTL0T_READY_ENEMY or WTL0T_PLAY_ENEMY;
        m_LampLit.SetActive(!isTheirs);
        m_LampOut.SetActive(isTheirs);
    }

    /// <param name="type">A service, reinforcements, or nothing to show.</param>
    public void SetTileLayer1Type(ZVM_WARFARE_MAP_TILE_TYPE type)
    {
        // At most one effect matches, and a type without an effect turns all four off, so no
        // separate reset is needed.
        m_NUM_WARFARE_TILE_EFFECT_REPAIR.SetActive(type == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_REPAIR);
        m_NUM_WARFARE_TILE_EFFECT_SUPPLY.SetActive(type == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_RESUPPLY);
        m_NUM_WARFARE_TILE_EFFECT_SERVICE.SetActive(type == ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_SERVICE);
        m_NUM_WARFARE_TILE_EFFECT_INCR.SetActive(type == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_INCR);
    }

    public void SetTileLayer2Type(WARFARE_GAME_CONDITION winType, WARFARE_GAME_CONDITION loseType)
    {
        // The arms are tried in order, so winning goes before losing: a tile with WFC_TILE_ENTER
        // on both sides becomes WTL2T_WIN_ENTER. A hold condition counts only on the winning side;
        // as a losing one it falls through to WTL2T_NONE.
        Layer2 = (winType, loseType) switch
        {
            (WARFARE_GAME_CONDITION.WFC_PHASE_TILE_HOLD, _) => WTL2T_WIN_HOLD,
            (WARFARE_GAME_CONDITION.WFC_TILE_ENTER, _) => WTL2T_WIN_ENTER,
            (_, WARFARE_GAME_CONDITION.WFC_TILE_ENTER) => WTL2T_LOSE_DEFENSE,
            _ => WTL2T_NONE,
        };
        m_NUM_WARFARE_TILE_A_WC_ENTER.SetActive(Layer2 == WTL2T_WIN_ENTER);
        m_NUM_WARFARE_TILE_A_WC_HOLD.SetActive(Layer2 == WTL2T_WIN_HOLD);
        m_NUM_WARFARE_TILE_A_WC_DEFENSE.SetActive(Layer2 == WTL2T_LOSE_DEFENSE);
    }

    /// <summary>
    /// States without a sprite of their own, such as WTL0T_NONE and both NORMAL ones, fall back to
    /// the free look. A new state does the same until it gets an arm here.
    /// </summary>
    Sprite LookOf(WARFARE_TILE_LAYER_0_TYPE type) =>
        type switch
        {
            WTL0T_READY_DIVE_POINT or WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL => m_Reach,
            WTL0T_READY_ASSULT_POINT => m_Assault,
            WTL0T_READY_ENEMY or WTL0T_PLAY_ENEMY => m_Theirs,
            WTL0T_PLAY_MOVABLE_USER_UNIT => m_Ours,
            WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED or WTL0T_PLAY_USER_UNIT_TURN_FINISHED_SELECTED => m_Selected,
            WTL0T_PLAY_BATTLE => m_Battle,
            WTL0T_PLAY_USER_UNIT_TURN_FINISHED => m_Done,
            WTL0T_PLAY_USER_RECOVERY_POINT => m_Recovery,
            _ => m_Free,
        };
}
