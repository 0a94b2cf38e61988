namespace Veltrane.Client;

/// <summary>All that pooled visuals know of the battle: its match, its pace, and the objects that they stand under.</summary>
public static class BattleStage
{
    public static ZVCGameClient? Game => ZVCScenManager.GetScenManager()?.GetGameClient();

    public static ZVMObjectPool? Pool => Game?.GetObjectPool();

    public static bool IsPowerSaving => ZVCPowerSaveMode.IsOn;

    public static bool IsRunning =>
        ZVCScenManager.GetScenManager() is { } manager
        && manager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME
        && manager.GetNowScenState() == ZVC_SCEN_STATE.NSS_START;

    /// <summary>Null outside of battles.</summary>
    public static ZVM_GAME_SPEED_TYPE? Speed => IsRunning ? Game?.GetGameRuntimeData()?.m_ZVM_GAME_SPEED_TYPE : null;

    public static SceneObject? Map => Anchors?.m_GAME_BATTLE_MAP;

    public static SceneObject? Units => Anchors?.m_GAME_BATTLE_UNIT;

    public static SceneObject? Shadows => Anchors?.m_GAME_BATTLE_UNIT_SHADOW;

    public static SceneObject? AfterImages => Anchors?.m_GAME_BATTLE_UNIT_MOTION_BLUR;

    public static SceneObject? Viewers => Anchors?.m_GAME_BATTLE_UNIT_VIEWER;

    public static SceneObject? MiniMap => Anchors?.m_NUF_GAME_HUD_MINI_MAP;

    static ZVC_SCEN_GAME_UI_DATA? Anchors => ZVCScenManager.GetScenManager()?.Get_SCEN_GAME()?.Get_ZVC_SCEN_GAME_UI_DATA();

    public static SceneObject? EffectLayer(ZVM_EFFECT_PARENT_TYPE type) =>
        type switch
        {
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT => Anchors?.m_NUM_GAME_BATTLE_EFFECT,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_BEFORE_HUD_EFFECT => Anchors?.m_NUF_BEFORE_HUD_EFFECT,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_BEFORE_HUD_CONTROL_EFFECT => Anchors?.m_NUF_BEFORE_HUD_CONTROL_EFFECT,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_AFTER_HUD_EFFECT => Anchors?.m_NUF_AFTER_HUD_EFFECT,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_AFTER_UI_EFFECT => ZVCScenManager.GetScenManager()?.Get_NUF_AFTER_UI_EFFECT(),
            _ => null,
        };

    /// <summary>Effects keep up with a faster battle only so far: at the full pace they would be gone before they are seen.</summary>
    public static float EffectPace(ZVM_GAME_SPEED_TYPE speed) =>
        (int)speed switch
        {
            1 => 1.5f,
            3 => 0.6f,
            _ => 1.1f,
        };

    /// <summary>Keeps the object's local place. It takes the parent's render layer, so that the parent's camera sees it.</summary>
    public static void MoveUnder(SceneObject? moved, SceneObject? parent)
    {
        if (moved is not { IsDestroyed: false } || parent is not { IsDestroyed: false } || moved.Parent == parent)
        {
            return;
        }

        moved.SetParent(parent, keepWorld: false);
        if (moved.Layer != parent.Layer)
        {
            ZVCUtil.SetLayer(moved, parent.Layer);
        }
    }
}
