/*
 * Keeps the anchors that the battle hangs its things on, in two groups with different lifetimes.
 * Those in the world are looked up once, at construction, and stay null if there is no world
 * object. Those in the HUD are looked up by FindHudAnchors once the prefab's instance has loaded,
 * and Init clears them.
 */
namespace Veltrane.Client;

/// <summary>The objects under which the battle's things stand: in the world, and in the HUD as long as that is loaded.</summary>
public sealed class ZVC_SCEN_GAME_UI_DATA(SceneObject? world)
{
    /// <summary>
    /// Set when loading starts, while m_Instant may still be null. Close the instance before
    /// calling Init, which drops this reference.
    /// </summary>
    public ZVCAssetInstanceData? m_NUF_GAME_PREFAB { get; set; }

    public SceneObject? m_GAME_BATTLE_MAP { get; } = world?.Find("GAME_BATTLE_MAP");

    public SceneObject? m_GAME_BATTLE_UNIT { get; } = world?.Find("GAME_BATTLE_UNIT");

    public SceneObject? m_GAME_BATTLE_UNIT_SHADOW { get; } = world?.Find("GAME_BATTLE_UNIT_SHADOW");

    public SceneObject? m_GAME_BATTLE_UNIT_MOTION_BLUR { get; } = world?.Find("GAME_BATTLE_UNIT_MOTION_BLUR");

    public SceneObject? m_GAME_BATTLE_UNIT_VIEWER { get; } = world?.Find("GAME_BATTLE_UNIT_VIEWER");

    public SceneObject? m_NUM_GAME_BATTLE_EFFECT { get; } = world?.Find("NUM_GAME_BATTLE_EFFECT");

    public SceneObject? m_NUF_GAME_HUD_MINI_MAP { get; private set; }

    public SceneObject? m_NUF_BEFORE_HUD_EFFECT { get; private set; }

    public SceneObject? m_NUF_BEFORE_HUD_CONTROL_EFFECT_ANCHOR { get; private set; }

    public SceneObject? m_NUF_BEFORE_HUD_CONTROL_EFFECT { get; private set; }

    public SceneObject? m_NUF_AFTER_HUD_EFFECT { get; private set; }

    /// <summary>Forgets the HUD.</summary>
    public void Init()
    {
        m_NUF_GAME_PREFAB = null;
        // With the prefab gone the lookup starts from null, which sets every HUD anchor to null.
        FindHudAnchors();
    }

    public void FindHudAnchors()
    {
        var hud = m_NUF_GAME_PREFAB?.m_Instant;
        m_NUF_GAME_HUD_MINI_MAP = hud?.FindDeep("NUF_GAME_HUD_MINI_MAP");
        m_NUF_BEFORE_HUD_EFFECT = hud?.Find("NUF_BEFORE_HUD_EFFECT");
        m_NUF_BEFORE_HUD_CONTROL_EFFECT_ANCHOR = hud?.Find("NUF_GAME_HUD/NUF_BEFORE_HUD_CONTROL_EFFECT_ANCHOR");
        m_NUF_BEFORE_HUD_CONTROL_EFFECT = hud?.FindDeep("NUF_BEFORE_HUD_CONTROL_EFFECT");
        m_NUF_AFTER_HUD_EFFECT = hud?.Find("NUF_AFTER_HUD_EFFECT");
    }
}
