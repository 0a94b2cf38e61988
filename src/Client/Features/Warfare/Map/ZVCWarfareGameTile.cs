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

    public WARFARE_TILE_LAYER_0_TYPE Layer0 { get; private set; } = WARFARE_TILE_LAYER_0_TYPE.WTL0T_READY_NORMAL;

    /// <summary>A service, reinforcements, or nothing to show.</summary>
    public ZVM_WARFARE_MAP_TILE_TYPE Layer1 { get; private set; }

    public WARFARE_TILE_LAYER_2_TYPE Layer2 { get; private set; }

    public Image m_Ground = null!;
    public ZVCUIComStateButton m_btn = null!;

    /// <summary>Off for a gap in the map.</summary>
    public void SetDummyActive(bool isShown) => m_Ground.Object.SetActive(isShown);

    public void SetTileLayer0Type(WARFARE_TILE_LAYER_0_TYPE type)
    {
        Layer0 = type;
        // TODO(ZVCWarfareGameTile): its look
        m_Ground.Color = type switch
        {
            WARFARE_TILE_LAYER_0_TYPE.WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL => Palette.Good,
            WARFARE_TILE_LAYER_0_TYPE.WTL0T_PLAY_MOVABLE_USER_UNIT_SELECTED => Palette.Accent,
            WARFARE_TILE_LAYER_0_TYPE.WTL0T_PLAY_USER_RECOVERY_POINT => Palette.Info,
            _ => Palette.Line,
        };
    }

    public void SetTileLayer1Type(ZVM_WARFARE_MAP_TILE_TYPE type) => Layer1 = type; // TODO(ZVCWarfareGameTile): its look

    public void SetTileLayer2Type(WARFARE_GAME_CONDITION winType, WARFARE_GAME_CONDITION loseType) =>
        // TODO(ZVCWarfareGameTile): its look
        Layer2 = (winType, loseType) switch
        {
            (WARFARE_GAME_CONDITION.WFC_PHASE_TILE_HOLD, _) => WARFARE_TILE_LAYER_2_TYPE.WTL2T_WIN_HOLD,
            (WARFARE_GAME_CONDITION.WFC_TILE_ENTER, _) => WARFARE_TILE_LAYER_2_TYPE.WTL2T_WIN_ENTER,
            (_, WARFARE_GAME_CONDITION.WFC_TILE_ENTER) => WARFARE_TILE_LAYER_2_TYPE.WTL2T_LOSE_DEFENSE,
            _ => WARFARE_TILE_LAYER_2_TYPE.WTL2T_NONE,
        };
}
